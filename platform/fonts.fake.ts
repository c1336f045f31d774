/**
 * Does nothing, so code that adds fonts can run in tests.
 */
export const addFonts = () => undefined;
