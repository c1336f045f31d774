import type { ReactNode } from 'react';

export type ScreenFocusProps = { isFocused: boolean };

/** Render it first in a screen to move the keyboard and screen reader focus there. Native does that by itself. */
export const ScreenFocus = (_props: ScreenFocusProps): ReactNode => null;
