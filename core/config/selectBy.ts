/** Creates a function that picks this key's entry from a table. The table may lack the key. */
export function selectBy<Key extends string>(key: Key) {
  function select<Value>(table: Record<Key, Value>): Value;
  function select<Value>(table: Partial<Record<Key, Value>>): Value | undefined;
  function select<Value>(table: Partial<Record<Key, Value>>) {
    return table[key];
  }
  return select;
}
