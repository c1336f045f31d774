import { use, useMemo } from 'react';
import { BrandConfigContext } from './BrandConfigProvider';
import type { StyleOverrides, StyleSet } from './createStyles';
import { useTheme } from './useTheme';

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
