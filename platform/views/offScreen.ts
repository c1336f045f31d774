import type { ViewProps, ViewStyle } from 'react-native';

/** Props for a view that stays laid out off screen, where screen readers and the keyboard must skip it. */
export const inert = (isInert: boolean): ViewProps => ({ 'aria-hidden': isInert });

/** The style of the frame that hides such views. */
export const clipped: ViewStyle = { overflow: 'hidden' };
