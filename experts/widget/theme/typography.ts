/*
 * Builds the text styles of the theme in two steps: `font` chooses a family and weight for the
 * platform, and `text` adds the measures to it.
 */
import { Platform, type TextStyle } from 'react-native';

/** Browsers lack Android's font families, so web uses the system font with the same weight as iOS. */
const font = (weight: TextStyle['fontWeight'], android: TextStyle): TextStyle =>
  Platform.OS === 'android' ? android : { fontFamily: 'System', ...(weight && { fontWeight: weight }) };

const fontFamily = Platform.OS === 'android' ? 'sans-serif' : 'System';

/**
 * On Android the light and medium weights are font families of their own, so they carry no
 * `fontWeight`. Semi-bold shares the medium family there, which makes the two look the same, while
 * on other platforms they differ as 500 and 600.
 */
const weights = {
  fontWeightLight: font('300', { fontFamily: 'sans-serif-light' }),
  fontWeightRegular: font(undefined, { fontFamily }),
  fontWeightMedium: font('500', { fontFamily: 'sans-serif-medium' }),
  fontWeightSemiBold: font('600', { fontFamily: 'sans-serif-medium' }),
  fontWeightBold: font('bold', { fontFamily, fontWeight: 'bold' }),
};

/**
 * The checks are for `undefined` because 0 is a real value: the letter spacing of 0 in `h4` must
 * be kept. Without a line height, as in `input`, the property is left out altogether.
 */
const text = (weight: TextStyle, fontSize: number, lineHeight?: number, letterSpacing?: number): TextStyle => ({
  ...weight,
  fontSize,
  ...(lineHeight !== undefined && { lineHeight }),
  ...(letterSpacing !== undefined && { letterSpacing }),
});

export const typography = {
  fontFamily,
  ...weights,
  h1: text(weights.fontWeightRegular, 48, 57.6, 1),
  h2: text(weights.fontWeightBold, 34, 40.8, -0.54),
  h3: text(weights.fontWeightSemiBold, 24, 28.8, 1),
  h4: text(weights.fontWeightRegular, 18, 21.6, 0),
  h5: text(weights.fontWeightSemiBold, 16, 19.2, 0.23),
  h6: text(weights.fontWeightSemiBold, 14, 21, 0.77),
  button: text(weights.fontWeightSemiBold, 12, 18, 0.25),
  button2: text(weights.fontWeightSemiBold, 16, 19.2, 0.23),
  input: text(weights.fontWeightRegular, 17),
  body: text(weights.fontWeightRegular, 14, 21, 0.2),
  body2: text(weights.fontWeightRegular, 16, 24, 0.2),
  subtitle: text(weights.fontWeightBold, 14, 16.8, 0.9),
  caption: text(weights.fontWeightLight, 12, 14.4),
  tooltip: text(weights.fontWeightLight, 12, 14.4),
};
