import type { ReactNode } from 'react';
import type { PictureSource } from './picture';

/** Gives its surroundings the natural size of a picture, unseen. A phone's pictures always have a size of their own. */
export const PictureSpace = (_: { source: PictureSource }): ReactNode => null;
