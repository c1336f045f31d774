import type { Bitmap } from './bitmap.ts';

export { type Bitmap, type Bitmaps, bitmaps } from './bitmap.ts';

/** In Jest, requiring an image returns an object with its file name. */
export const isBitmap = (source: unknown): source is Bitmap =>
  typeof source === 'object' && source !== null && 'testUri' in source;

export const bitmapWidth = () => 24;
