import { createContext, useContext, useMemo } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { composeStyles } from '@/common/helpers';

/** A host may restyle any kind of element. */
type PlainStyle = TextStyle & ImageStyle;
type NamedStyles<Name extends string> = Record<Name, StyleProp<PlainStyle>>;
export type StyleOverrides = NamedStyles<string>;

const StyleOverridesContext = createContext<StyleOverrides>({});
export const StyleOverridesProvider = StyleOverridesContext.Provider;

export function useStyleOverrides<Name extends string>(defaults: NamedStyles<Name>) {
  const host = useContext(StyleOverridesContext);
  return useMemo(() => composeStyles(defaults, host), [defaults, host]);
}

/** For icons and SVG shapes, which take a colour or a size as a prop instead of a style. */
export function useFlattenedStyles<Name extends string, Picked extends Name>(
  styles: NamedStyles<Name>,
  names: readonly Picked[],
): Record<Picked, PlainStyle>;
export function useFlattenedStyles(styles: StyleOverrides, names: readonly string[]) {
  return Object.fromEntries(names.map((name) => [name, StyleSheet.flatten(styles[name])]));
}
