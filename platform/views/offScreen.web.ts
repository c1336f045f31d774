import type { ViewProps } from 'react-native';

/** `aria-hidden` alone would let the Tab key in. React Native's types lack `inert`. */
export const inert = (isInert: boolean): ViewProps => ({ 'aria-hidden': isInert, ...{ inert: isInert } });

/** With "hidden", the browser would still scroll the frame to reveal a focused or selected element. */
export const clipped: object = { overflow: 'clip' };
