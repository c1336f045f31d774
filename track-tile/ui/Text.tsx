/*
 * Gives texts their font by variant. A host supplies overrides through the provider,
 * `useFontOverrides` merges them with the theme's weights, and `Text` picks one entry. Without a
 * provider, the empty default leaves the theme as it is.
 */
import { createContext, useContext } from 'react';
import { Text as PlainText, type TextProps, type TextStyle } from 'react-native';
import { composeStyles } from '@/common/helpers';
import { fontWeights } from '@/common/theme';

type FontVariant = 'regular' | 'medium' | 'light' | 'semibold' | 'bold';
export type FontOverrides = { [variant in FontVariant]?: TextStyle };

export const FontOverridesContext = createContext<FontOverrides>({});
export const FontOverridesProvider = FontOverridesContext.Provider;

/** The text style of each font weight, merged with the host's overrides. */
export const useFontOverrides = () =>
  composeStyles<FontVariant, TextStyle>(fontWeights, useContext(FontOverridesContext));

/**
 * The caller's style comes second, so it wins over the font's.
 */
export const Text = ({ variant = 'regular', style, ...props }: TextProps & { variant?: FontVariant }) => (
  <PlainText {...props} style={[useFontOverrides()[variant], style]} />
);
