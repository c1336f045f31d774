/*
 * Shows a title and a text as a single accessible element, so that a screen reader treats them as
 * one alert, and asks through the assertive live region for the banner to be announced
 * immediately.
 */
import { StyleSheet, View } from 'react-native';
import { AppColors, H4, Margin, P1 } from '@/common/theme';

/** An error banner above a form, shown until the next attempt. */
export function FormBanner({ title, text }: { title: string; text: string }) {
  return (
    <View accessible role="alert" accessibilityLiveRegion="assertive" style={styles.banner}>
      <H4 style={styles.title}>{title}</H4>
      <P1>{text}</P1>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    backgroundColor: AppColors.tableCellGrey,
    paddingHorizontal: Margin.large,
    paddingVertical: Margin.standard,
  },
  title: { color: AppColors.ovraRed, fontWeight: '600', marginBottom: Margin.small },
});
