import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { onNativeDriver } from '@/platform/views/animation';
import { isRightToLeft } from '@/platform/views/layoutDirection';
import { useDrag } from '@/platform/views/useDrag';

/** Above the touch slop of native scroll views, so that a sideways row within a tab gets its drags first. */
const slop = 16;
/** In points per millisecond. */
const flingVelocity = 0.4;

type Pager = {
  index: number;
  count: number;
  width: number;
  onStart: () => void;
  onChange: (index: number) => void;
};

/** Slides pages of `width` sideways, when `index` changes and under the finger. */
export function useTabSwipe({ index, count, width, onStart, onChange }: Pager) {
  /** In pages. */
  const [position] = useState(() => new Animated.Value(index));
  /** The page that the running swipe uncovers. */
  const [approaching, setApproaching] = useState<number>();
  const isSwiping = approaching !== undefined;
  const forward = isRightToLeft() ? -1 : 1;
  const within = (page: number) => Math.min(Math.max(page, index - 1, 0), index + 1, count - 1);

  useEffect(() => {
    if (isSwiping) return;
    const slide = Animated.spring(position, { toValue: index, bounciness: 0, speed: 16, ...onNativeDriver });
    slide.start();
    return () => slide.stop();
  }, [position, index, isSwiping]);

  const handlers = useDrag({
    claims: ({ dx, dy }) => Math.abs(dx) > slop && Math.abs(dx) > 2 * Math.abs(dy),
    onStart,
    onMove({ dx }) {
      setApproaching(within(index - forward * Math.sign(dx)));
      position.setValue(within(index - (forward * dx) / width));
    },
    onEnd({ dx, vx }) {
      const isFling = Math.abs(vx) > flingVelocity;
      const turns = isFling ? Math.sign(vx) === Math.sign(dx) : Math.abs(dx) > width / 2;
      if (turns) onChange(within(index - forward * Math.sign(dx)));
      setApproaching(undefined);
    },
  });

  return {
    handlers,
    approaching,
    /** A translation that moves forward by `step` with each page. */
    translation: (step: number) => position.interpolate({ inputRange: [0, 1], outputRange: [0, forward * step] }),
  };
}
