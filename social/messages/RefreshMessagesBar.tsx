/*
 * Draws the bar for refreshing messages: a spinner while loading, otherwise a button with the age
 * of the last update. The age comes from a clock value that ticks once a minute and is reduced to
 * its largest unit before it is formatted. Both states share one bar style, so the height stays at
 * 44 when they swap.
 */
import { intervalToDuration } from 'date-fns/intervalToDuration';
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import { useEffect, useReducer } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/common/buttons';
import { useIntl } from '@/common/social-ui/intl';
import { colors, fontSize, spacing } from '@/common/theme/socialTokens';
import { maxUnitForDuration } from './maxUnitForDuration';

function LastUpdated({ lastUpdatedAt }: { lastUpdatedAt: Date }) {
  const { formatMessage, formatRelativeTime } = useIntl();
  // The reducer ignores its state and action and just reads the clock, so tick can go to
  // setInterval as it is.
  const [now, tick] = useReducer(() => Date.now(), undefined, Date.now);
  useEffect(() => {
    const timer = setInterval(tick, 60_000);
    return () => clearInterval(timer);
  }, []);

  // The messages may have been updated since the last tick. Without the maximum, the duration would be negative.
  const end = Math.max(now, lastUpdatedAt.getTime());
  // With an update at 10:00 and a clock at 11:30, the duration is 1 hour 30 minutes, which becomes
  // hour and 1, then "1 hour ago" in English.
  const { value, unit } = maxUnitForDuration(intervalToDuration({ start: lastUpdatedAt, end }));
  // The value is negated because negative numbers mean the past. With numeric 'auto', one day ago
  // can read "yesterday". Under a minute the value is dropped.
  const relativeTime =
    unit === 'second'
      ? formatMessage({ id: 'I90sbW', defaultMessage: 'just now' })
      : formatRelativeTime(-value, unit, { numeric: 'auto' });
  return (
    <Text style={styles.text}>
      {formatMessage({ id: 'ZmhGjy', defaultMessage: 'Last updated {relativeTime}' }, { relativeTime })}
    </Text>
  );
}

type Props = { onRefresh: () => void; isLoading: boolean; lastUpdateDate: Date };

export function RefreshMessagesBar({ onRefresh, isLoading, lastUpdateDate }: Props) {
  const { formatMessage } = useIntl();
  // The button is unmounted while loading, so a second press can't start another refresh from
  // here.
  return isLoading ? (
    <View style={styles.bar}>
      <ActivityIndicator
        color={colors.text3}
        accessibilityLabel={formatMessage({ id: 'DGRSGr', defaultMessage: 'Checking for new messages' })}
      />
    </View>
  ) : (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={formatMessage({ id: '34qwsS', defaultMessage: 'Check for new messages' })}
      onPress={() => onRefresh()}
      style={styles.bar}
    >
      <RefreshCw size={16} color={colors.text3} />
      <LastUpdated lastUpdatedAt={lastUpdateDate} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  bar: { height: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: spacing._2 },
  text: { fontSize: fontSize.sm, color: colors.text2 },
});
