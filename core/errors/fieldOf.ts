/** Reads a field of an unknown value without throwing: anything can be thrown as an error. */
export const fieldOf = (value: unknown, key: string): unknown => Object(value)[key];
