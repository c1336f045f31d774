/*
 * Defines the default look of an integration's card and merges a host's overrides into it. The
 * type of the overrides is derived from the sheet, so a style added there can be overridden
 * without further changes.
 */
import { StyleSheet } from 'react-native';
import { mergeStyles, type StylesOf } from './styles';
import { CORNER_RADIUS, Colors, Margin, Padding, Typography } from './tokens';

/**
 * Where a style spreads `Typography.body`, its own values must follow the spread, or the colour of
 * the body text would win. `backfillButtonLoading` has the green of `backfillButton` at an opacity
 * of 0.2.
 */
export const WearableRowDefaultStyles = StyleSheet.create({
  container: {
    marginBottom: Margin.standard,
    padding: Padding.large,
    borderRadius: CORNER_RADIUS,
    backgroundColor: Colors.rowBackground,
  },
  details: { marginTop: Padding.medium, gap: Padding.medium },
  divider: { height: StyleSheet.hairlineWidth, backgroundColor: Colors.text.light, opacity: 0.5 },
  introDescription: Typography.body,
  moreInfoDescription: Typography.body,
  backgroundSyncDescription: Typography.body,
  learnMoreButton: { ...Typography.body, marginTop: Padding.small, color: Colors.link, fontWeight: 'bold' },
  errorText: Typography.body,
  backfillDescription: Typography.body,
  backfillError: { ...Typography.body, color: Colors.disconnectBackground },
  backfillButton: { borderWidth: 0, backgroundColor: Colors.backfillBackground },
  backfillButtonLoading: { backgroundColor: Colors.backfillInactiveBackground },
  backfillButtonText: { color: Colors.text.onColor },
});

export type WearableRowStyles = StylesOf<typeof WearableRowDefaultStyles>;

export const wearableRowStyles = (overrides?: WearableRowStyles) => mergeStyles(WearableRowDefaultStyles, overrides);
