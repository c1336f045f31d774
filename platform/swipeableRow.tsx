import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Animated, PanResponder, StyleSheet, View } from 'react-native';
import { onNativeDriver } from './animation';
import { isRightToLeft } from './layoutDirection';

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

/** Seconds for which a released row would go on moving; counts towards the threshold. */
const toss = 0.05;

export function SwipeableContainer({ ref, actions, friction, threshold, children }: Props) {
  const [offset] = useState(() => new Animated.Value(0));
  const row = useRef({ width: 0, start: 0 });
  // The actions lie on the side where the text ends.
  const side = isRightToLeft() ? 1 : -1;

  function moveTo(distance: number) {
    row.current.start = distance;
    Animated.spring(offset, { toValue: side * distance, bounciness: 0, ...onNativeDriver }).start();
  }
  const open = () => moveTo(row.current.width);
  const close = () => moveTo(0);
  useImperativeHandle(ref, () => ({ open, close }));

  const moved = (distance: number) => row.current.start + (side * distance) / friction;
  const pan = PanResponder.create({
    // Anything steeper is a scroll of the list.
    onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > 10 && Math.abs(dx) > 2 * Math.abs(dy),
    onPanResponderTerminationRequest: () => false,
    onPanResponderMove: (_, { dx }) => offset.setValue(side * Math.min(Math.max(moved(dx), 0), row.current.width)),
    onPanResponderRelease: (_, { dx, vx }) => (moved(dx + toss * 1000 * vx) > threshold ? open() : close()),
  });

  return (
    <View style={styles.row} {...pan.panHandlers}>
      <View
        style={styles.actions}
        onLayout={({ nativeEvent }) => {
          row.current.width = nativeEvent.layout.width;
        }}
      >
        {actions}
      </View>
      <Animated.View style={{ transform: [{ translateX: offset }] }}>{children}</Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { overflow: 'hidden' },
  // A hair inside the row: else their colours shine through where it ends between two pixels.
  actions: { position: 'absolute', top: 1, bottom: 1, end: 0, flexDirection: 'row' },
});
