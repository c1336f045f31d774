import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { onNativeDriver } from './animation';
import { isRightToLeft } from './layoutDirection';
import { useDrag } from './useDrag';

export type SwipeableContainerHandle = {
  open(): void;
  close(): void;
};

type Props = {
  ref?: Ref<SwipeableContainerHandle>;
  /** What a swipe reveals at the end of the row. */
  actions: ReactNode;
  /** How much slower than the finger the content moves. */
  friction: number;
  /** How far the content must have moved for the row to stay open. */
  threshold: number;
  children: ReactNode;
};

/** Milliseconds of momentum added to a released swipe before it is compared with the threshold. */
const toss = 50;

export function SwipeableContainer({ ref, actions, friction, threshold, children }: Props) {
  const [offset] = useState(() => new Animated.Value(0));
  const [isDragged, setIsDragged] = useState(false);
  const row = useRef({ width: 0, start: 0 });
  // The actions are on the trailing side.
  const side = isRightToLeft() ? 1 : -1;

  function moveTo(distance: number) {
    row.current.start = distance;
    Animated.spring(offset, { toValue: side * distance, bounciness: 0, ...onNativeDriver }).start();
  }
  const open = () => moveTo(row.current.width);
  const close = () => moveTo(0);
  useImperativeHandle(ref, () => ({ open, close }));

  const moved = (distance: number) => row.current.start + (side * distance) / friction;
  const drag = useDrag({
    // Anything steeper is a scroll of the list.
    claims: ({ dx, dy }) => Math.abs(dx) > 10 && Math.abs(dx) > 2 * Math.abs(dy),
    onStart: () => setIsDragged(true),
    onMove: ({ dx }) => offset.setValue(side * Math.min(Math.max(moved(dx), 0), row.current.width)),
    onEnd({ dx, vx }) {
      setIsDragged(false);
      if (moved(dx + toss * vx) > threshold) open();
      else close();
    },
  });

  return (
    <View style={styles.row} {...drag}>
      <View
        style={styles.actions}
        onLayout={({ nativeEvent }) => {
          row.current.width = nativeEvent.layout.width;
        }}
      >
        {actions}
      </View>
      {/* Otherwise the browser treats a drag that ends on the content as a click on it. */}
      <Animated.View pointerEvents={isDragged ? 'none' : 'auto'} style={{ transform: [{ translateX: offset }] }}>
        {children}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { overflow: 'hidden' },
  // Inset by one pixel, or the actions' colours bleed through when the row has a fractional height.
  actions: { position: 'absolute', top: 1, bottom: 1, end: 0, flexDirection: 'row' },
});
