import { useState } from 'react';
import { Animated } from 'react-native';

const fadeTime = 300;
const idleTime = 3000;

/** The video controls' visibility: they fade in on a tap, and fade out after a delay while the video plays. */
export function useOverlay() {
  const [opacity] = useState(() => new Animated.Value(0));
  const [isVisible, setIsVisible] = useState(false);

  // An interrupted animation doesn't call `then`.
  const fade = (toValue: number, delay: number, then: () => void) =>
    Animated.timing(opacity, { toValue, delay, duration: fadeTime, useNativeDriver: false }).start(
      ({ finished }) => finished && then(),
    );
  const hide = (delay = 0) => fade(0, delay, () => setIsVisible(false));
  const show = (autoHide: boolean) => {
    setIsVisible(true);
    fade(1, 0, () => autoHide && hide(idleTime));
  };
  const keep = () => {
    opacity.setValue(1);
    setIsVisible(true);
  };
  return {
    opacity,
    isVisible,
    show,
    keep,
    hideLater: () => hide(idleTime),
    toggle: (autoHide: boolean) => opacity.stopAnimation((reached) => (reached === 0 ? show(autoHide) : hide())),
  };
}
