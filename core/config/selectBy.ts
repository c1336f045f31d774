/** Reads the entry of one key from tables that may lack it. */
export function selectBy<Key extends string>(key: Key) {
  function select<Value>(table: Record<Key, Value>): Value;
  function select<Value>(table: Partial<Record<Key, Value>>): Value | undefined;
  function select<Value>(table: Partial<Record<Key, Value>>) {
    return table[key];
  }
  return select;
}
