import type { ReactNode } from 'react';

export type ScreenFocusProps = { isFocused: boolean };

/** Rendered first in a screen, it brings the keyboard's and the screen reader's focus there. Phones do that by themselves. */
export const ScreenFocus = (_props: ScreenFocusProps): ReactNode => null;
