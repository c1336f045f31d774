import type { ReactNode } from 'react';
import type { PictureSource } from './picture';

/** An invisible spacer that gives its parent an image's natural size. Not needed on native, where images are sized. */
export const PictureSpace = (_: { source: PictureSource }): ReactNode => null;
