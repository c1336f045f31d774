/*
 * Shared header and back button styles, plus the two screen paddings. ScreenPadding is a numeric
 * enum, so its members can be used directly as style values.
 */
import { StyleSheet } from 'react-native';
import { BrandColors } from './BrandColors';

export const headerStyles = StyleSheet.create({
  header: { marginTop: 60, marginBottom: 14 },
  headerWithNavButtons: { marginTop: 30, marginBottom: 14 },
  headerText: { color: BrandColors.text.dark, fontSize: 28, fontWeight: '500' },
});

export const backButtonStyles = StyleSheet.create({
  backButton: { marginTop: 10 },
  backText: { textAlign: 'left', fontSize: 16, color: BrandColors.palette.blue },
});

export enum ScreenPadding {
  small = 10,
  standard = 28,
}
