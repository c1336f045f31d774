/**
 * Validates a value from outside the app: a response, storage, a link or a web page. Null or a wrong type becomes
 * undefined, so one bad field doesn't invalidate the others.
 */
export type Reader<Value> = (value: unknown) => Value | undefined;

export type Fields = Record<string, unknown>;

export const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export const asRecord: Reader<Fields> = (value) => (isRecord(value) ? value : undefined);
export const asString: Reader<string> = (value) => (typeof value === 'string' ? value : undefined);
export const asNumber: Reader<number> = (value) => (typeof value === 'number' ? value : undefined);
export const asBoolean: Reader<boolean> = (value) => (typeof value === 'boolean' ? value : undefined);

export const oneOf =
  <Value>(values: readonly Value[]): Reader<Value> =>
  (value) =>
    values.find((known) => known === value);

/** Drops invalid items. */
export const listOf =
  <Item>(read: Reader<Item>): Reader<Item[]> =>
  (value) =>
    Array.isArray(value) ? value.map((item) => read(item)).filter((item) => item !== undefined) : undefined;

/** An object with known field names. Other fields are left out. */
export const objectOf =
  <Shape>(readers: { [Name in keyof Shape]: Reader<Shape[Name]> }): Reader<Partial<Shape>> =>
  (value) => {
    if (!isRecord(value)) return undefined;
    const result: Partial<Shape> = {};
    for (const name in readers) {
      const field = readers[name](value[name]);
      if (field !== undefined) result[name] = field;
    }
    return result;
  };

/** An object with any field names. */
export const recordOf =
  <Value>(read: (value: unknown, name: string) => Value | undefined): Reader<Record<string, Value>> =>
  (value) => {
    if (!isRecord(value)) return undefined;
    return Object.fromEntries(
      Object.entries(value).flatMap(([name, given]) => {
        const field = read(given, name);
        return field === undefined ? [] : [[name, field]];
      }),
    );
  };
