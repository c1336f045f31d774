/*
 * Draws a single bar that fills a share of its parent's height, so the parent needs a height of
 * its own. An animated bar grows from 0 when it mounts and then moves to each new share; other
 * bars take their share at once.
 */
import { useEffect, useRef } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '../ui/colors';
import { exponentialEasing } from '../ui/easing';

export type ChartVariant = 'default' | 'flat';

type Props = {
  /** From 0 to 1. */
  percentComplete: number;
  animated?: boolean;
  color?: string;
  variant?: ChartVariant;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export function ChartBar({
  percentComplete,
  animated = false,
  color = colors.emptyBar,
  variant = 'default',
  style,
  testID,
}: Props) {
  // The ref keeps the first Animated.Value across renders, so a new share starts from the current
  // height.
  const height = useRef(new Animated.Value(animated ? 0 : percentComplete)).current;
  useEffect(() => {
    if (!animated) return height.setValue(percentComplete);
    // The native driver can't animate height, which is a layout property, so this runs in
    // JavaScript.
    const animation = Animated.timing(height, {
      toValue: percentComplete,
      duration: 500,
      easing: exponentialEasing,
      useNativeDriver: false,
    });
    animation.start();
    return () => animation.stop();
  }, [animated, height, percentComplete]);
  return (
    <Animated.View
      testID={testID}
      style={[
        variant === 'flat' ? { width: 23.33 } : { width: 14, borderRadius: 7 },
        { backgroundColor: color, height: height.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] }) },
        style,
      ]}
    />
  );
}
