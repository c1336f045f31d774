/** A phone finds the app's own fonts in its package: app.json names their files. */
export const addFonts = (): void => undefined;
