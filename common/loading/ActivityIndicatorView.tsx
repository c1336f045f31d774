/*
 * Shows a centred spinner at once and adds the message below it only if the wait outlasts the
 * timeout, 5 seconds by default. Screen readers can get the message from the start, as the
 * spinner's label.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { BrandColors } from '@/common/brand/BrandColors';
import { tID } from '@/common/brand/tID';
import { AppColors } from '@/common/theme/AppColors';

type Props = {
  message: string;
  /** How long to wait before showing the message. */
  timeOutMilliseconds?: number;
};

export function ActivityIndicatorView({ message, timeOutMilliseconds = 5000 }: Props) {
  const [late, setLate] = useState(false);
  useEffect(() => {
    // Nothing sets `late` back to false: a new timeout restarts the timer, but a message already
    // shown stays. The cleanup keeps the timer from firing after unmount.
    const timer = setTimeout(() => setLate(true), timeOutMilliseconds);
    return () => clearTimeout(timer);
  }, [timeOutMilliseconds]);
  return (
    <View style={styles.container} testID={tID('activity-indicator-view')}>
      <ActivityIndicator size="large" color={AppColors.backgroundMediumGray} accessibilityLabel={message} />
      <Text style={styles.message} accessibilityLiveRegion="polite">
        {late ? message : ''}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 28 },
  message: { marginTop: 16, minHeight: 20, fontSize: 16, textAlign: 'center', color: BrandColors.text.main },
});
