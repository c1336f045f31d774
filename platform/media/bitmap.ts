import { Image, type ImageRequireSource } from 'react-native';

/** A bundled image as Metro's `require` returns it: a number on native, an object on the web. */
export type Bitmap = ImageRequireSource;

/** Types the leaves of a tree of required images, which would otherwise be `any`. */
export type Bitmaps<Tree> = {
  readonly [Key in keyof Tree]: 0 extends 1 & Tree[Key] ? Bitmap : Bitmaps<Tree[Key]>;
};

export const bitmaps = <Tree extends object>(tree: Tree) => tree as Bitmaps<Tree>;

export const isBitmap = (source: unknown): source is Bitmap => typeof source === 'number';

/** In points. */
export const bitmapWidth = (source: Bitmap) => Image.resolveAssetSource(source).width;
