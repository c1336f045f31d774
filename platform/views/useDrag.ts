import { useLayoutEffect, useRef, useState } from 'react';
import { PanResponder, type PanResponderGestureState } from 'react-native';

type Drag = {
  /** Whether a touch that starts or moves on the view is a drag of it. */
  claims(gesture: PanResponderGestureState): boolean;
  /** Asked before what lies in the view, it takes the finger from that as a scroll does. */
  isFirst?: boolean;
  onStart?(): void;
  onMove(gesture: PanResponderGestureState): void;
  /** Also when the system takes the finger away. */
  onEnd(gesture: PanResponderGestureState): void;
};

/** The handlers for a view that can be dragged. They outlast a drawing: new ones would forget how far the finger came. */
export function useDrag(drag: Drag) {
  const latest = useRef(drag);
  useLayoutEffect(() => {
    latest.current = drag;
  });
  const [pan] = useState(() => {
    const claims = (_: unknown, gesture: PanResponderGestureState) => latest.current.claims(gesture);
    return PanResponder.create({
      ...(drag.isFirst
        ? { onStartShouldSetPanResponderCapture: claims, onMoveShouldSetPanResponderCapture: claims }
        : { onStartShouldSetPanResponder: claims, onMoveShouldSetPanResponder: claims }),
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => latest.current.onStart?.(),
      onPanResponderMove: (_, gesture) => latest.current.onMove(gesture),
      onPanResponderRelease: (_, gesture) => latest.current.onEnd(gesture),
      onPanResponderTerminate: (_, gesture) => latest.current.onEnd(gesture),
    });
  });
  return pan.panHandlers;
}
