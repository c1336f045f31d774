/** Memoizes `make` by key. */
export function remember<Key, Value>(make: (key: Key) => Value) {
  const made = new Map<Key, Value>();
  return (key: Key) => {
    const value = made.get(key) ?? make(key);
    made.set(key, value);
    return value;
  };
}

/** Memoizes `make` by the options' JSON, because callers write their options inline. */
export function byOptions<Options extends object, Formatter>(make: (options?: Options) => Formatter) {
  const formatter = remember((json: string) => make(JSON.parse(json)));
  return (options: Partial<Options> = {}) => formatter(JSON.stringify(options));
}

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
