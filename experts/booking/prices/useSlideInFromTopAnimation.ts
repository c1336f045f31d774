import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { useStableCallback } from '@/common/helpers';
import { onNativeDriver } from '@/platform/views/animation';

type Options = {
  /** How far above its final position the view starts, in points. */
  offset?: number;
  /** Called with true while at least a part of the view is visible. */
  setShouldShow: (shouldShow: boolean) => void;
};

/** Returns the animation that shows a view, the one that hides it, and the view's style. */
export function useSlideInFromTopAnimation({ offset = 20, setShouldShow }: Options) {
  const [animation] = useState(() => {
    const progress = new Animated.Value(0);
    const runTo = (toValue: number) =>
      Animated.timing(progress, { toValue, duration: 150, easing: Easing.bezier(0.42, 0, 1, 1), ...onNativeDriver });
    return { progress, show: runTo(1), hide: runTo(0) };
  });
  const report = useStableCallback(setShouldShow);
  useEffect(() => {
    const { progress } = animation;
    const listener = progress.addListener(({ value }) => report(value !== 0));
    return () => progress.removeListener(listener);
  }, [animation, report]);

  const { progress, show, hide } = animation;
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [-offset, 0] });
  return [show, hide, { opacity: progress, transform: [{ translateY }] }] as const;
}
