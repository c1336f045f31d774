/** A no-op on native, where the fonts listed in app.json are bundled with the app. */
export const addFonts = (): void => undefined;
