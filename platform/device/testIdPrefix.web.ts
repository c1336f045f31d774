/**
 * Adds nothing to test ids, since browsers have no Android resource ids.
 */
export const testIdPrefix = () => '';
