/**
 * Takes no arguments and gives the same constant string on each call.
 */
export const testIdPrefix = () => '';
