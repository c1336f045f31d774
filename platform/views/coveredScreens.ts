/** A no-op on native, where covered screens are already detached. */
export const hideCoveredScreens = (): void => undefined;
