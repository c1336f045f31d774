import { useLayoutEffect, useRef, useState } from 'react';
import { PanResponder, type PanResponderGestureState } from 'react-native';

type Drag = {
  /** Whether a touch that starts or moves on the view is a drag of it. */
  claims(gesture: PanResponderGestureState): boolean;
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
  const [pan] = useState(() =>
    PanResponder.create({
      onStartShouldSetPanResponder: (_, gesture) => latest.current.claims(gesture),
      onMoveShouldSetPanResponder: (_, gesture) => latest.current.claims(gesture),
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => latest.current.onStart?.(),
      onPanResponderMove: (_, gesture) => latest.current.onMove(gesture),
      onPanResponderRelease: (_, gesture) => latest.current.onEnd(gesture),
      onPanResponderTerminate: (_, gesture) => latest.current.onEnd(gesture),
    }),
  );
  return pan.panHandlers;
}
