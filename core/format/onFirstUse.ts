import { remember } from '../remember';

/**
 * Builds a table of format functions that each create their formatter on the first call. Intl formatters are slow to
 * create, and a screen uses only a few.
 */
export function onFirstUse<Name extends string, Options, Value>(
  table: Record<Name, Options>,
  make: (options: Options) => { format(value: Value): string },
) {
  const formatter = remember((name: Name) => make(table[name]));
  const formats: Partial<Record<Name, (value: Value) => string>> = {};
  for (const name in table) formats[name] = (value) => formatter(name).format(value);
  return formats as Record<Name, (value: Value) => string>;
}
