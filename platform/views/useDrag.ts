import { useLayoutEffect, useRef, useState } from 'react';
import { PanResponder, type PanResponderGestureState } from 'react-native';

type Drag = {
  /** Returns whether a touch that starts or moves on the view should become a drag. */
  claims(gesture: PanResponderGestureState): boolean;
  /** Claims the gesture in the capture phase, taking it from the children as a ScrollView does. */
  isFirst?: boolean;
  onStart?(): void;
  onMove(gesture: PanResponderGestureState): void;
  /** Also called when the system cancels the gesture. */
  onEnd(gesture: PanResponderGestureState): void;
};

/** Returns pan handlers for a draggable view. They are stable across renders, as new ones would lose the gesture. */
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
