/*
 * Draws a small red badge with the number of unread notifications. One animated value between 0
 * and 1 drives both its size and the opacity of the number. Without unread notifications, it
 * shrinks to nothing and is hidden from screen readers.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useNumberFormatter } from '@/common/helpers/formatters';
import { BrandColors } from './BrandColors';

/**
 * The highest number shown as it is: 9 stays "9", and 10 becomes "9+".
 */
const highest = 9;

type Props = { unreadCount?: number; accessibilityLabel: string };

/** Scales up from zero when there are unread notifications. */
export function NotificationsBadge({ unreadCount = 0, accessibilityLabel }: Props) {
  const { format } = useNumberFormatter();
  // Kept in state so that renders share one value. A new one each time would lose the progress of
  // the animation.
  const [growth] = useState(() => new Animated.Value(0));
  // At zero the number disappears at once, while the box takes 300 ms to shrink.
  const isShown = unreadCount > 0;
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new count restarts the animation
  useEffect(() => {
    // The native driver can't animate width, height or border radius.
    Animated.timing(growth, { toValue: isShown ? 1 : 0, duration: 300, useNativeDriver: false }).start();
  }, [growth, isShown, unreadCount]);

  const between = (from: number, to: number) => growth.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  const isMore = unreadCount > highest;
  // The plus sign needs the wider box. The corners go from round to nearly square as it grows.
  const size = { width: between(0, isMore ? 18 : 14), height: between(0, 14), borderRadius: between(7, 2) };
  return (
    <Animated.View
      accessible={isShown}
      role={isShown ? 'img' : undefined}
      accessibilityLabel={isShown ? accessibilityLabel : undefined}
      style={[styles.badge, size]}
    >
      {isShown && (
        <Animated.Text
          testID="unread-count"
          allowFontScaling={false}
          numberOfLines={1}
          style={[styles.count, { opacity: growth }]}
        >
          {`${format(Math.min(unreadCount, highest))}${isMore ? '+' : ''}`}
        </Animated.Text>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  badge: { backgroundColor: '#C50000', alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  count: { color: BrandColors.white, fontSize: 10, lineHeight: 14, fontWeight: 'bold' },
});
