import { createContext, type ReactNode, use, useMemo } from 'react';
import type { TextStyle } from 'react-native';
import type { MD3Theme } from 'react-native-paper';
import { useTheme } from './ThemeProvider';

/** `TextStyle` includes the properties of `ViewStyle`. */
type NamedStyles<Name extends string> = Record<Name, TextStyle>;

export type StyleOverrides<Name extends string> = Partial<NamedStyles<Name>>;

export type StyleSet<Name extends string> = {
  /** The key of this set's overrides in the brand's configuration. */
  name: string;
  build: (theme: MD3Theme) => NamedStyles<Name>;
};

/** Declares a component's styles, which `useStyles` resolves for the current theme. */
export const createStyles = <Name extends string>(
  name: string,
  build: (theme: MD3Theme) => NamedStyles<Name>,
): StyleSet<Name> => ({ name, build });

type BrandConfig = {
  /** Overrides by the name of the style set, such as `{ Tile: { tileColor: { borderRadius: 12 } } }`. */
  styles?: Partial<Record<string, StyleOverrides<string>>>;
};

const BrandConfigContext = createContext<BrandConfig>({});

/** Restyles the kit's components wherever they are used. */
export const BrandConfigProvider = ({ config, children }: { config: BrandConfig; children: ReactNode }) => (
  <BrandConfigContext value={config}>{children}</BrandConfigContext>
);

/** A set's styles for the current theme. The brand's overrides apply first, then those of the caller. */
export function useStyles<Name extends string>({ name, build }: StyleSet<Name>, overrides?: StyleOverrides<Name>) {
  const theme = useTheme();
  const brand: StyleOverrides<string> | undefined = use(BrandConfigContext).styles?.[name];
  const styles = useMemo(() => {
    const merged = build(theme);
    for (const style in merged) merged[style] = { ...merged[style], ...brand?.[style], ...overrides?.[style] };
    return merged;
  }, [build, theme, brand, overrides]);
  return { styles };
}
