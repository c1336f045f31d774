/*
 * Supplies the theme and the styles made from it. `ThemeProvider` puts a theme in the context, and
 * the hooks that `makeStyles` returns read it there and build their styles again when it changes.
 */
import { createContext, type ReactNode, useContext, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { generateCustomPalette } from './palette';
import { type StyleOverrides, type Theme, theme } from './theme';

const ThemeContext = createContext<Theme>({ ...theme });

type ThemeOptions = { primaryColor?: string; overrides?: StyleOverrides };

/**
 * Starts from the default theme, so a nested provider takes nothing over from the one around it.
 */
const getTheme = ({ primaryColor, overrides }: ThemeOptions): Theme => ({
  ...theme,
  overrides,
  palette: primaryColor ? { ...theme.palette, primary: generateCustomPalette(primaryColor) } : theme.palette,
});

export function ThemeProvider({ primaryColor, overrides, children }: ThemeOptions & { children: ReactNode }) {
  // The style hooks compare themes by identity. An `overrides` object created anew on each render
  // would therefore make all of them rebuild their styles.
  const value = useMemo(() => getTheme({ primaryColor, overrides }), [primaryColor, overrides]);
  return <ThemeContext value={value}>{children}</ThemeContext>;
}

export const useTheme = () => useContext(ThemeContext);

/** Returns a hook for the styles. A named style sheet can be restyled through the theme's `overrides`. */
export function makeStyles<Styles extends StyleSheet.NamedStyles<Styles>>(
  styles: (Styles & StyleSheet.NamedStyles<unknown>) | ((theme: Theme) => Styles & StyleSheet.NamedStyles<unknown>),
  name?: string,
) {
  return (): Styles => {
    const current = useTheme();
    return useMemo(() => {
      const base: Styles = StyleSheet.create<Styles>(typeof styles === 'function' ? styles(current) : styles);
      const overrides = name === undefined ? undefined : current.overrides?.[name];
      if (!overrides) return base;
      const composed = { ...base };
      // Only styles that the sheet already has are visited, so an override under another key has
      // no effect. Properties that an override doesn't name keep their base value.
      for (const key in base) {
        const override = overrides[key];
        if (override) composed[key] = { ...base[key], ...override };
      }
      return composed;
    }, [current]);
  };
}
