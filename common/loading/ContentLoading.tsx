/*
 * Draws a grey box that takes the size of its invisible children and pulses until it is unmounted
 * or `animate` turns false. One animated value, kept in state so that it survives renders, drives
 * the outer view, while the effect starts and stops the loop.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native';
import { AppColors } from '@/common/theme';
import { onNativeDriver } from '@/platform/views/animation';

type Props = {
  animate?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Invisible. They only give the placeholder its size. */
  children?: ReactNode;
};

/** A skeleton placeholder for content that is loading. */
export function ContentLoading({ animate = true, style, children }: Props) {
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    if (!animate) return;
    const fade = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: 800, easing: Easing.inOut(Easing.ease), ...onNativeDriver });
    // One round takes 1.6 seconds, 800 ms down to 0.5 and 800 ms back to 1, so the next round
    // starts without a jump.
    const pulse = Animated.loop(Animated.sequence([fade(0.5), fade(1)]));
    pulse.start();
    return () => {
      pulse.stop();
      // Stopping leaves the value wherever the fade was, so without this a still box could stay
      // half transparent.
      opacity.setValue(1);
    };
  }, [animate, opacity]);
  return (
    <Animated.View style={[{ backgroundColor: AppColors.backgroundLightGray, overflow: 'hidden' }, style, { opacity }]}>
      <Animated.View style={{ opacity: 0 }}>{children}</Animated.View>
    </Animated.View>
  );
}
