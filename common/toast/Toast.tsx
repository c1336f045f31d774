import { type ReactNode, type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { iPhoneXStatusBarHeight } from '@/common/helpers/screen';
import type { HostedToastProps, ToastOptions } from '@/platform/views/toastHost';
import { useDrag } from '@/platform/views/useDrag';
import {
  fadeOut,
  handleDeltaY,
  handlePanRelease,
  type Origin,
  offScreen,
  SWIPE_THRESHOLD,
  testableFadeEffect,
  testableSlideEffect,
  trueStub,
} from './motion';

export type ToastHandle = {
  /** Fades a fading toast out. A sliding toast stays. */
  hide(callback: () => void): void;
};

type FrameProps = {
  origin?: Origin;
  containerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export interface ToastProps extends HostedToastProps, FrameProps {
  ref?: Ref<ToastHandle>;
  animationType?: 'slide' | 'fade';
  /** How far a sliding toast must be dragged to leave. */
  swipeThreshold?: number;
}

export const Toast = ({ animationType = 'slide', ...props }: ToastProps) =>
  animationType === 'slide' ? <SlidingToast {...props} /> : <FadingToast {...props} />;

/** An animation that its component doesn't outlive. */
function useAnimatedValue(start: number) {
  const [value] = useState(() => new Animated.Value(start));
  useEffect(() => () => value.stopAnimation(), [value]);
  return value;
}

/** Starts anew when one of the options differs, not when an equal record comes. Gives the function that stops it. */
function useCourse(options: ToastOptions = {}, start: () => () => void) {
  const begin = useEffectEvent(start);
  const stop = useRef<() => void>(undefined);
  const { delayBeforeShowing, moveInDuration, autoClose, delayBeforeClose, moveOutDuration } = options;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the options are what restarts it
  useEffect(() => {
    stop.current = begin();
    return stop.current;
  }, [delayBeforeShowing, moveInDuration, autoClose, delayBeforeClose, moveOutDuration]);
  return () => stop.current?.();
}

function SlidingToast({
  ref,
  id,
  toastOptions,
  origin = 'top',
  swipeThreshold = SWIPE_THRESHOLD,
  onSwipe,
  ...frame
}: ToastProps) {
  const offset = useAnimatedValue(offScreen(origin));
  const drag = useAnimatedValue(0);
  const [hasArrived, setHasArrived] = useState(false);
  useImperativeHandle(ref, () => ({ hide() {} }), []);

  useCourse(toastOptions, () =>
    testableSlideEffect(offset, origin, {
      options: toastOptions,
      onArrived: () => setHasArrived(true),
      onClosed: () => onSwipe?.(id ?? ''),
    }),
  );

  const dragging = useDrag({
    claims: trueStub,
    onMove: ({ dy }) => handleDeltaY(drag, dy, origin),
    onEnd: ({ dy, vy }) =>
      handlePanRelease(drag, { dy, vy, origin, threshold: swipeThreshold, onGone: () => id && onSwipe?.(id) }),
  });

  // Until it has arrived, and when it will leave by itself, a toast is where its course has brought it.
  const translateY = hasArrived && !toastOptions?.autoClose ? drag : offset;
  // 0.1 at 200 points.
  const opacity = drag.interpolate({ inputRange: [-222, 0, 222], outputRange: [0, 1, 0], extrapolate: 'clamp' });
  return (
    <Frame {...frame} origin={origin}>
      <Animated.View {...dragging} style={[styles.toast, { opacity, transform: [{ translateY }] }]}>
        {frame.children}
      </Animated.View>
    </Frame>
  );
}

function FadingToast({ ref, id, toastOptions, removeToast, ...frame }: ToastProps) {
  const opacity = useAnimatedValue(0);
  const stopCourse = useCourse(toastOptions, () =>
    testableFadeEffect(opacity, { options: toastOptions, onClosed: () => removeToast?.(id ?? '') }),
  );
  useImperativeHandle(ref, () => ({
    hide(callback) {
      // Else its next step would take over the opacity.
      stopCourse();
      fadeOut(opacity, toastOptions, callback);
    },
  }));
  return (
    <Frame {...frame}>
      <Animated.View style={[styles.toast, { opacity }]}>{frame.children}</Animated.View>
    </Frame>
  );
}

/** Lies over the screen, below the status bar. Only the toast itself takes touches. */
function Frame({ origin = 'top', containerStyle, children }: FrameProps) {
  const { width, height } = useWindowDimensions();
  return (
    <View
      pointerEvents="box-none"
      style={[styles.layer, styles[origin], { width, height: height - iPhoneXStatusBarHeight }, containerStyle]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: iPhoneXStatusBarHeight, zIndex: 1000, alignItems: 'center' },
  top: { justifyContent: 'flex-start' },
  bottom: { justifyContent: 'flex-end', paddingBottom: 20 },
  // A mouse drags the toast and not over its words.
  toast: { flexDirection: 'row', padding: 10, userSelect: 'none' },
});
