/** A field of something that may be anything: failures come from many makers. */
export const fieldOf = (value: unknown, key: string): unknown => Object(value)[key];
