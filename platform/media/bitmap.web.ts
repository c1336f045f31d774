import type { Bitmap, Bitmaps } from './bitmap';

export type { Bitmap, Bitmaps };

const isRecord = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null;

export const isBitmap = (source: unknown): source is Bitmap => isRecord(source) && 'width' in source;

/** Metro bundles only one density for the web: the "x.web.png" files, which are 3x. */
const density = 3;

function inPoints(tree: Record<string, unknown>): Record<string, unknown> {
  return Object.fromEntries(
    Object.entries(tree).map(([key, entry]) => {
      if (!isRecord(entry)) return [key, entry];
      const { width, height } = entry;
      const isPicture = typeof width === 'number' && typeof height === 'number';
      return [key, isPicture ? { ...entry, width: width / density, height: height / density } : inPoints(entry)];
    }),
  );
}

export const bitmaps = <Tree extends object>(tree: Tree) =>
  inPoints(Object.fromEntries(Object.entries(tree))) as Bitmaps<Tree>;

/** In points. */
export const bitmapWidth = (source: Bitmap) => {
  const { width }: { width?: unknown } = Object(source);
  return Number(width);
};
