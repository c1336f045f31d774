/** What `make` gives for a key, made when it is first asked for. */
export function remember<Key, Value>(make: (key: Key) => Value) {
  const made = new Map<Key, Value>();
  return (key: Key) => {
    const value = made.get(key) ?? make(key);
    made.set(key, value);
    return value;
  };
}

/**
 * Formatting functions by name. Each makes its formatter when it is first called: they are slow to make, and a screen
 * shows few of them.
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
