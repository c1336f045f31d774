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
} from './toastAnimation';

export type ToastHandle = {
  /** Fades out a fading toast. Does nothing for a sliding toast. */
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
  /** How far a sliding toast must be dragged to dismiss it. */
  swipeThreshold?: number;
}

export const Toast = ({ animationType = 'slide', ...props }: ToastProps) =>
  animationType === 'slide' ? <SlidingToast {...props} /> : <FadingToast {...props} />;

/** An animated value that stops animating on unmount. */
function useAnimatedValue(start: number) {
  const [value] = useState(() => new Animated.Value(start));
  useEffect(() => () => value.stopAnimation(), [value]);
  return value;
}

/** Runs the animation, and restarts it when an option's value changes. Returns a function that stops it. */
function useToastAnimation(options: ToastOptions = {}, start: () => () => void) {
  const begin = useEffectEvent(start);
  const stop = useRef<() => void>(undefined);
  const { delayBeforeShowing, moveInDuration, autoClose, delayBeforeClose, moveOutDuration } = options;
  // biome-ignore lint/correctness/useExhaustiveDependencies: a changed option restarts the animation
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

  useToastAnimation(toastOptions, () =>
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

  // The toast follows the drag only after it has slid in, and only if it doesn't close automatically.
  const translateY = hasArrived && !toastOptions?.autoClose ? drag : offset;
  // This range gives an opacity of 0.1 at a drag of 200 points.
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
  const stopAnimation = useToastAnimation(toastOptions, () =>
    testableFadeEffect(opacity, { options: toastOptions, onClosed: () => removeToast?.(id ?? '') }),
  );
  useImperativeHandle(ref, () => ({
    hide(callback) {
      // Otherwise the next step of the running animation would override the fade-out.
      stopAnimation();
      fadeOut(opacity, toastOptions, callback);
    },
  }));
  return (
    <Frame {...frame}>
      <Animated.View style={[styles.toast, { opacity }]}>{frame.children}</Animated.View>
    </Frame>
  );
}

/** Overlays the screen below the status bar. Only the toast itself receives touches. */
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
  // Dragging with a mouse should move the toast, not select its text.
  toast: { flexDirection: 'row', padding: 10, userSelect: 'none' },
});
