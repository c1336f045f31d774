/*
 * Builds the app's text components from shared weights, sizes and colours. `plainText` combines
 * entries of `textStyles` and lets the caller's style win, while `designText` adds a line height
 * and a colour for light or dark backgrounds. `H2` is written out because it holds state: it can
 * shrink its font until a title fits on one line.
 */
import { memo, type Ref, useState } from 'react';
import {
  type LayoutChangeEvent,
  PixelRatio,
  Platform,
  StyleSheet,
  Text,
  type TextProps,
  type TextStyle,
} from 'react-native';
import { AppColors } from './AppColors';

type Weight = '300' | '500' | '600' | '700';

/** Browsers lack Android's font families, so web uses the system font with the same weight as iOS. */
const font = (weight: Weight | undefined, androidFamily: string): TextStyle =>
  Platform.OS === 'android'
    ? { fontFamily: androidFamily }
    : { fontFamily: 'System', ...(weight && { fontWeight: weight }) };

/**
 * On Android the family alone carries the weight, so `medium` and `semibold` look the same there.
 * `bold` also sets `fontWeight`, since its family is the regular one.
 */
export const fontWeights = StyleSheet.create({
  regular: font(undefined, 'sans-serif'),
  medium: font('500', 'sans-serif-medium'),
  light: font('300', 'sans-serif-light'),
  semibold: font('600', 'sans-serif-medium'),
  bold: { ...font('700', 'sans-serif'), fontWeight: 'bold' },
});

export const textStyles = StyleSheet.create({
  regular: fontWeights.regular,
  medium: fontWeights.medium,
  lightWeight: fontWeights.light,
  semibold: fontWeights.semibold,
  bold: fontWeights.bold,
  monospace: Platform.OS === 'ios' ? font('700', '') : { fontFamily: 'RobotoMono-Bold' },

  body: { fontSize: 17 },
  caption: { fontSize: 15 },
  subHeader: { fontSize: 13 },
  header: { fontSize: 34 },
  title: { fontSize: 22 },
  tileCaption: { fontSize: 11 },
  twentyFour: { fontSize: 24 },
  twelve: { fontSize: 12 },
  ten: { fontSize: 10 },

  dark: { color: AppColors.text.dark },
  light: { color: AppColors.text.light },
  accent: { color: AppColors.text.accent },

  leftAlign: { textAlign: 'left' },
  rightAlign: { textAlign: 'right' },
  centerAlign: { textAlign: 'center' },
});

export const fontSizes = {
  jumbo: 48,
  xxxLarge: 34,
  xxLarge: 24,
  xLarge: 18,
  large: 16,
  regular: 14,
  small: 12,
  xSmall: 11,
} as const;

/** Keeps its rendered size whatever text size the user has chosen. */
export const nonScaledFontSizes = { xxLarge: fontSizes.xxLarge / PixelRatio.getFontScale() };

interface KitTextProps extends TextProps {
  ref?: Ref<Text>;
}

/**
 * Covers every key of `textStyles`, so the compiler won't notice a colour passed where a size
 * belongs.
 */
type Entry = keyof typeof textStyles;

function plainText(name: string, size: Entry, color: Entry, weight: Entry) {
  // Built once per component, not on each render. The caller's style comes after it and can
  // override any part.
  const look = [textStyles[weight], textStyles[size], textStyles[color]];
  const render = ({ style, ...props }: KitTextProps) => <Text {...props} style={[look, style]} />;
  // `memo` compares props shallowly, so a style object created inline still causes a render each
  // time.
  return memo(Object.assign(render, { displayName: name }));
}

export const Body = plainText('Body', 'body', 'dark', 'regular');
export const Caption = plainText('Caption', 'caption', 'light', 'regular');
export const Title = plainText('Title', 'title', 'dark', 'bold');
export const NumberTitle = plainText('NumberTitle', 'header', 'accent', 'regular');
export const SectionSubHeader = plainText('SectionSubHeader', 'subHeader', 'light', 'bold');
export const SectionHeader = plainText('SectionHeader', 'header', 'dark', 'bold');
export const TileSubHeading = plainText('TileSubHeading', 'tileCaption', 'light', 'bold');
export const TileCaption = plainText('TileCaption', 'tileCaption', 'dark', 'bold');

interface DesignTextProps extends KitTextProps {
  /** White, for a dark background. */
  onDark?: boolean;
}

const colorOn = (onDark?: boolean) => ({ color: onDark ? AppColors.white : AppColors.text.dark });

/** The line height and `transform` override the caller's style, unless `callerWins` is set. */
function designText(
  name: string,
  weight: keyof typeof fontWeights,
  size: keyof typeof fontSizes,
  lineHeight: number,
  callerWins = false,
  transform?: TextStyle,
) {
  // `lineHeight` is a multiple of the font size: `H6` has 14 * 1.5 = 21 points. It is based on the
  // size given here, so a caller's own `fontSize` doesn't change it.
  const fontSize = fontSizes[size];
  const look = [fontWeights[weight], { fontSize }];
  const after = [{ lineHeight: fontSize * lineHeight }, transform];
  const render = ({ style, onDark, ...props }: DesignTextProps) => (
    <Text {...props} style={[look, colorOn(onDark), callerWins ? [after, style] : [style, after]]} />
  );
  return Object.assign(render, { displayName: name });
}

export const H1 = designText('H1', 'regular', 'jumbo', 1.2);
export const H3 = designText('H3', 'semibold', 'xxLarge', 1.2);
export const H4 = designText('H4', 'regular', 'xLarge', 1.2);
export const H5 = designText('H5', 'semibold', 'large', 1.2);
export const H6 = designText('H6', 'semibold', 'regular', 1.5);
export const H7 = designText('H7', 'regular', 'regular', 1.5);
export const B1 = designText('B1', 'semibold', 'large', 1.2);
export const B2 = designText('B2', 'semibold', 'small', 1.5);
export const B3 = designText('B3', 'regular', 'small', 1.2);
/**
 * The capitals are applied after the caller's style, which therefore can't undo them.
 */
export const Subtitle1 = designText('Subtitle1', 'bold', 'small', 1.2, false, { textTransform: 'uppercase' });
/**
 * The one design text whose line height a caller can override.
 */
export const Subtitle2 = designText('Subtitle2', 'light', 'small', 1.2, true);
export const P1 = designText('P1', 'regular', 'regular', 1.5);

export interface H2Props extends DesignTextProps {
  /** Shrinks a plain text until it fits on one line. */
  autoscaling?: boolean;
}

export function H2({ style, onDark, autoscaling, onLayout, ...props }: H2Props) {
  const [fontSize, setFontSize] = useState<number>(fontSizes.xxxLarge);
  // Only a single string counts. Text mixed with expressions in JSX arrives as an array and keeps
  // its full size.
  const scales = autoscaling && typeof props.children === 'string';
  const lineHeight = fontSize * 1.2;

  function shrink(event: LayoutChangeEvent) {
    // `shrink` takes the place of the caller's `onLayout`, so it has to pass the event on.
    onLayout?.(event);
    const lines = Math.round(event.nativeEvent.layout.height / lineHeight);
    // Takes off one point per layout, and the smaller text triggers the next one. At 34 points a
    // line is 40.8 high, so a height of 82 rounds to 2 lines and the size becomes 33. The last
    // step is from 14 to 13, since 12 isn't greater than `fontSizes.small`. The size never grows
    // back while the component stays mounted.
    if (scales && Platform.OS !== 'ios' && lines >= 2 && fontSize - 1 > fontSizes.small) setFontSize(fontSize - 1);
  }

  // iOS fits the text natively, so there the state stays at 34. The line height comes last because
  // `shrink` divides by it: a caller's value would make the line count wrong.
  return (
    <Text
      {...props}
      {...(scales && Platform.OS === 'ios' && { numberOfLines: 1, adjustsFontSizeToFit: true })}
      onLayout={scales ? shrink : onLayout}
      style={[fontWeights.bold, { fontSize }, colorOn(onDark), style, { lineHeight }]}
    />
  );
}
