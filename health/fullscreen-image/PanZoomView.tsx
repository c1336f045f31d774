import { type PropsWithChildren, useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { AppColors } from '@/common/theme';
import { type Finger, followFingers, unzoomed } from './panZoom';

const doubleTap = { interval: 300, scale: 2.5 };

const fingersOf = ({ nativeEvent }: GestureResponderEvent) =>
  nativeEvent.touches.map(({ pageX, pageY }) => ({ pageX, pageY }));

/** Pinch to zoom and drag to pan. A double tap also zooms, for a single finger or a mouse. */
export function PanZoomView({ children }: PropsWithChildren) {
  const [zoom, setZoom] = useState(unzoomed);
  const [area, setArea] = useState({ width: 0, height: 0 });
  const fingers = useRef<Finger[]>([]);
  const lastTouch = useRef(Number.NEGATIVE_INFINITY);

  function start(event: GestureResponderEvent) {
    fingers.current = fingersOf(event);
    const now = performance.now();
    const isDoubleTap = now - lastTouch.current < doubleTap.interval;
    lastTouch.current = isDoubleTap ? Number.NEGATIVE_INFINITY : now;
    if (isDoubleTap) setZoom(({ scale }) => (scale > 1 ? unzoomed : { ...unzoomed, scale: doubleTap.scale }));
  }

  function move(event: GestureResponderEvent) {
    const before = fingers.current;
    const after = fingersOf(event);
    fingers.current = after;
    setZoom((current) => followFingers(current, before, after, area));
  }

  return (
    <View
      style={styles.area}
      onLayout={({ nativeEvent }) => setArea(nativeEvent.layout)}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={start}
      onResponderMove={move}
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
