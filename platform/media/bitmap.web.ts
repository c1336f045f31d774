/*
 * Recognises and measures images that are objects in the browser, not numbers as on native.
 */
import type { Bitmap } from './bitmap.ts';

export { type Bitmap, type Bitmaps, bitmaps } from './bitmap.ts';

export const isBitmap = (source: unknown): source is Bitmap =>
  typeof source === 'object' && source !== null && 'width' in source;

/** In points. */
export const bitmapWidth = (source: Bitmap) => {
  // The type says number, so `Object` is needed to read `width` without a cast.
  const { width }: { width?: unknown } = Object(source);
  return Number(width);
};
