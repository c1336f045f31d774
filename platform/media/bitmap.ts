import { Image, type ImageRequireSource } from 'react-native';

/** A picture from the app's package, as the bundler names it: a number on phones, a record in browsers. */
export type Bitmap = ImageRequireSource;

/** What `require` gives for a picture has no type of its own. */
export type Bitmaps<Tree> = {
  readonly [Key in keyof Tree]: 0 extends 1 & Tree[Key] ? Bitmap : Bitmaps<Tree[Key]>;
};

export const bitmaps = <Tree extends object>(tree: Tree) => tree as Bitmaps<Tree>;

export const isBitmap = (source: unknown): source is Bitmap => typeof source === 'number';

/** In points. */
export const bitmapWidth = (source: Bitmap) => Image.resolveAssetSource(source).width;
