/** A phone takes covered screens out of the view by itself. */
export const hideCoveredScreens = (): void => undefined;
