/*
 * Defines the spacing, border, font and badge tokens, and passes on the colours so that callers
 * can import them all from one place.
 */
import { Platform, StyleSheet } from 'react-native';
import { colors } from './socialColors';

export { colors };

/** A grid of 4 points. */
export const spacing = {
  minux_px: -1,
  minus_1: -4,
  minus_2: -8,
  minus_3: -12,
  _0: 0,
  px: 1,
  _1: 4,
  _2: 8,
  _3: 12,
  _4: 16,
  _5: 20,
  _6: 24,
  _8: 32,
  _10: 40,
  _12: 48,
  _16: 64,
  _20: 80,
  _22: 88,
  _24: 96,
  _32: 128,
  _40: 160,
  _48: 192,
  _56: 224,
  _64: 256,
} as const;

export const borderRadius = { none: 0, sm: 2, default: 4, md: 6, lg: 8, xl: 12, xxl: 16, xxxl: 24 } as const;

/**
 * `hairline` is the thinnest line the device can draw, so unlike the other widths it varies
 * between screens.
 */
export const borderWidth = { none: 0, hairline: StyleSheet.hairlineWidth, sm: 1, md: 2, lg: 4, xl: 8 } as const;

export const fontSize = { xl: 24, lg: 16, med: 14, sm: 12, xs: 10 } as const;

export const fontWeight = {
  thin: '100',
  extralight: '200',
  light: '300',
  normal: '400',
  medium: '500',
  semibold: '600',
  bold: '700',
  extrabold: '800',
  black: '900',
} as const;

export const fontFamily = Platform.OS === 'ios' ? 'System' : 'sans-serif';

/**
 * Keyed by the numbers 1 to 3, so any other number needs a fallback at the caller.
 */
export const DEFAULT_BADGE_COLORS = { 1: colors.rankGold, 2: colors.rankSilver, 3: colors.rankBronze } as const;
