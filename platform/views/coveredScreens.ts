import type { ScrollViewProps } from 'react-native';

/** A no-op on native, where covered screens are already detached. */
export const hideCoveredScreens = (): void => undefined;

/** On native, a covered screen sends no scroll events. The handler is returned as is, so it can be a native one. */
export const unlessCovered = (onScroll: ScrollViewProps['onScroll']) => onScroll;
