import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { colors } from '@/common/social-ui';

/** A background colour that flashes once per mount, the first time that `shouldHighlight` is true. */
export function useHighlight(shouldHighlight: boolean) {
  const [progress, setProgress] = useState<Animated.Value>();
  if (shouldHighlight && !progress) setProgress(new Animated.Value(0));
  useEffect(() => {
    if (!progress) return;
    const flash = Animated.timing(progress, { toValue: 1, delay: 300, duration: 850, useNativeDriver: false });
    flash.start();
    return flash.stop;
  }, [progress]);
  return (
    progress?.interpolate({ inputRange: [0, 0.3, 1], outputRange: [colors.base, colors.highlight, colors.base] }) ??
    colors.base
  );
}
