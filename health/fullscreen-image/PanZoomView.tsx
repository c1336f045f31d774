import { type PropsWithChildren, useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { AppColors } from '@/common/theme';
import { type Finger, followFingers, unzoomed } from './panZoom';

/** In milliseconds and points. A finger that moves further than `radius` isn't tapping. */
const doubleTap = { interval: 300, radius: 10, scale: 2.5 };

const fingersOf = ({ nativeEvent }: GestureResponderEvent) =>
  nativeEvent.touches.map(({ pageX, pageY }) => ({ pageX, pageY }));

const distance = (one: Finger, other: Finger) => Math.hypot(one.pageX - other.pageX, one.pageY - other.pageY);

/** Pinch to zoom and drag to pan. A double tap also zooms, for a single finger or a mouse. */
export function PanZoomView({ children }: PropsWithChildren) {
  const [zoom, setZoom] = useState(unzoomed);
  const [area, setArea] = useState({ width: 0, height: 0 });
  const fingers = useRef<Finger[]>([]);
  /** Where and when the finger came down, for as long as it may be tapping. */
  const tap = useRef<Finger & { time: number }>(undefined);
  const lastTap = useRef(Number.NEGATIVE_INFINITY);

  /** Also called for each further finger. */
  function start(event: GestureResponderEvent) {
    fingers.current = fingersOf(event);
    const [finger, second] = fingers.current;
    tap.current = finger && !second ? { ...finger, time: performance.now() } : undefined;
  }

  function move(event: GestureResponderEvent) {
    const before = fingers.current;
    const after = fingersOf(event);
    fingers.current = after;
    const [finger] = after;
    if (finger && tap.current && distance(finger, tap.current) > doubleTap.radius) tap.current = undefined;
    setZoom((current) => followFingers(current, before, after, area));
  }

  function release() {
    if (!tap.current) return;
    const { time } = tap.current;
    const isDoubleTap = time - lastTap.current < doubleTap.interval;
    lastTap.current = isDoubleTap ? Number.NEGATIVE_INFINITY : time;
    if (isDoubleTap) setZoom(({ scale }) => (scale > 1 ? unzoomed : { ...unzoomed, scale: doubleTap.scale }));
  }

  return (
    <View
      style={styles.area}
      onLayout={({ nativeEvent }) => setArea(nativeEvent.layout)}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderStart={start}
      onResponderMove={move}
      onResponderRelease={release}
    >
      <View
        pointerEvents="none"
        style={{ transform: [{ translateX: zoom.x }, { translateY: zoom.y }, { scale: zoom.scale }] }}
      >
        {children}
      </View>
    </View>
  );
}

/** Keeps a browser from zooming the whole page instead. React Native's types lack this style. */
const ownGestures: object = { touchAction: 'none' };

const styles = StyleSheet.create({
  area: {
    flex: 1,
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: AppColors.black,
    userSelect: 'none',
    ...ownGestures,
  },
});
