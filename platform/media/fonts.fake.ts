/**
 * Registers no fonts, so tests need no `document.fonts`.
 */
export const addFonts = () => undefined;
