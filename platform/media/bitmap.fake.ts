import type { Bitmap } from './bitmap.ts';

export { type Bitmap, type Bitmaps, bitmaps } from './bitmap.ts';

/** Tests get the name of the file in place of a picture. */
export const isBitmap = (source: unknown): source is Bitmap =>
  typeof source === 'object' && source !== null && 'testUri' in source;

export const bitmapWidth = () => 24;
