import { createContext, useContext, useMemo } from 'react';
import type { ImageStyle, TextStyle } from 'react-native';

/** A host may restyle any kind of element. */
type OverridableStyle = TextStyle & ImageStyle;
export type StyleOverrides = { [name: string]: OverridableStyle | undefined };

/** For each name the default, with the host's properties over it. */
const composeStyles = <Name extends string>(defaults: Record<Name, OverridableStyle>, host: StyleOverrides) => {
  const composed = { ...defaults };
  for (const name in defaults) composed[name] = { ...defaults[name], ...host[name] };
  return composed;
};

const StyleOverridesContext = createContext<StyleOverrides>({});
export const StyleOverridesProvider = StyleOverridesContext.Provider;

export function useStyleOverrides<Name extends string>(defaults: Record<Name, OverridableStyle>) {
  const host = useContext(StyleOverridesContext);
  return useMemo(() => composeStyles(defaults, host), [defaults, host]);
}
