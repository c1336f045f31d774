import type { ImageStyle, StyleProp, TextStyle } from 'react-native';
import { composeStyles } from '@/common/helpers';

type Style = TextStyle & ImageStyle;

/** A host's overrides for a component's default style sheet. */
export type StylesOf<Sheet> = { [Name in keyof Sheet]?: StyleProp<Style> };

/** `overrides` may also hold the style sheets of child components, which are ignored here. */
export const mergeStyles = <Name extends string>(
  defaults: Record<Name, Style>,
  overrides?: StylesOf<Record<NoInfer<Name>, unknown>>,
) => composeStyles<Name, Style>(defaults, overrides);
