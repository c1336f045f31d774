/** Memoizes `make` by its argument. */
export const remember = <Key, Value>(make: (key: Key) => Value) => memoize(make, (key) => key);

/** Memoizes `make` by the JSON of its arguments, because callers write their options inline. */
export const byOptions = <Options extends unknown[], Value>(make: (...options: Options) => Value) =>
  memoize(make, (...options) => JSON.stringify(options));

function memoize<Args extends unknown[], Value>(make: (...args: Args) => Value, keyOf: (...args: Args) => unknown) {
  const made = new Map<unknown, Value>();
  return (...args: Args) => {
    const key = keyOf(...args);
    const value = made.get(key) ?? make(...args);
    made.set(key, value);
    return value;
  };
}
