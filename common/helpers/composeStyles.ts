import type { StyleProp } from 'react-native';

/** Merges the host's overrides over each named default style. */
export function composeStyles<Name extends string, Style>(
  defaults: Record<Name, StyleProp<Style>>,
  host: Partial<Record<string, StyleProp<Style>>> = {},
) {
  const composed = { ...defaults };
  for (const name in defaults) composed[name] = [defaults[name], host[name]];
  return composed;
}
