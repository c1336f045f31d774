import { Animated, Easing } from 'react-native';
import { onNativeDriver } from '@/platform/views/animation';
import type { ToastOptions } from '@/platform/views/toastHost';

export const SWIPE_THRESHOLD = 120;

/** The screen edge from which a toast slides in. */
export type Origin = 'top' | 'bottom';

/** How far off screen a hidden toast is, in points. */
const away = 500;
const towards = { top: -1, bottom: 1 };

export const offScreen = (origin: Origin) => towards[origin] * away;

export const trueStub = () => true;

/** The toast follows a drag towards its edge and ignores a drag the other way. */
export function handleDeltaY(drag: Animated.Value, dy: number, origin: Origin = 'top') {
  if (dy * towards[origin] > 0) drag.setValue(dy);
}

type Release = {
  dy: number;
  vy: number;
  origin?: Origin;
  threshold?: number;
  onGone: () => void;
};

export function handlePanRelease(
  drag: Animated.Value,
  { dy, vy, origin = 'top', threshold = SWIPE_THRESHOLD, onGone }: Release,
) {
  const direction = towards[origin];
  if (dy * direction < 0 || vy * direction < 0) return;
  if (Math.abs(dy) <= threshold) {
    Animated.spring(drag, { toValue: 0, friction: 4, ...onNativeDriver }).start();
    return;
  }
  const velocity = direction * Math.min(Math.max(Math.abs(vy), 3), 5);
  Animated.decay(drag, { velocity, deceleration: 0.98, ...onNativeDriver }).start(({ finished }) => {
    if (finished) onGone();
  });
}

/** The default duration of each phase (in, visible, out), in milliseconds. */
const usualTime = 1500;

type ToastAnimation = {
  options?: ToastOptions;
  onArrived?: () => void;
  onClosed: () => void;
};

/** Animates to `shown` and, with `autoClose`, back to `hidden`. Returns a function that stops the animation. */
function runAnimation(
  value: Animated.Value,
  { hidden, shown, easing }: { hidden: number; shown: number; easing?: (value: number) => number },
  { options = {}, onArrived, onClosed }: ToastAnimation,
) {
  const {
    delayBeforeShowing = 0,
    moveInDuration = usualTime,
    autoClose = false,
    delayBeforeClose = usualTime,
    moveOutDuration = usualTime,
  } = options;
  const move = (delay: number, toValue: number, duration: number) =>
    Animated.sequence([
      Animated.delay(delay),
      Animated.timing(value, { toValue, duration, easing, ...onNativeDriver }),
    ]);
  const comeIn = move(delayBeforeShowing, shown, moveInDuration);
  const leave = move(delayBeforeClose, hidden, moveOutDuration);
  comeIn.start(({ finished }) => {
    if (!finished) return;
    onArrived?.();
    if (autoClose) leave.start((end) => end.finished && onClosed());
  });
  return () => {
    comeIn.stop();
    leave.stop();
  };
}

export const testableSlideEffect = (offset: Animated.Value, origin: Origin, animation: ToastAnimation) =>
  runAnimation(offset, { hidden: offScreen(origin), shown: 0 }, animation);

export const testableFadeEffect = (opacity: Animated.Value, animation: ToastAnimation) =>
  runAnimation(opacity, { hidden: 0, shown: 1, easing: Easing.ease }, animation);

export function fadeOut(opacity: Animated.Value, options: ToastOptions | undefined, onHidden: () => void) {
  const duration = options?.moveOutDuration ?? usualTime;
  Animated.timing(opacity, { toValue: 0, duration, easing: Easing.ease, ...onNativeDriver }).start(
    ({ finished }) => finished && onHidden(),
  );
}
