/** A browser's own back button leaves the page; the app never hears of it. */
export const onBackButton = (_listener: () => boolean) => () => {};
