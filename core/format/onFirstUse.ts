/** Memoizes `make` by key. */
export function remember<Key, Value>(make: (key: Key) => Value) {
  const made = new Map<Key, Value>();
  return (key: Key) => {
    const value = made.get(key) ?? make(key);
    made.set(key, value);
    return value;
  };
}

/** Memoizes `make` by the JSON of its options, because callers write them inline. */
export function byOptions<Options extends unknown[], Value>(make: (...options: Options) => Value) {
  const made = new Map<string, Value>();
  return (...options: Options) => {
    const key = JSON.stringify(options);
    const value = made.get(key) ?? make(...options);
    made.set(key, value);
    return value;
  };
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
