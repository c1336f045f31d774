import type { ReactElement } from 'react';

/** What a file `X.kit.tsx` exports: the states of the component X, by name. */
type KitStates = Readonly<Record<string, ReactElement>>;

type KitModule = {
  default: KitStates;
};

/** Metro's `require.context`, which bundles all matching files. */
declare const require: {
  context(folder: string, deep: boolean, names: RegExp): { (file: string): KitModule; keys(): string[] };
};

const files = require.context('../../common', true, /\.kit\.tsx$/);

function pageOf(file: string) {
  const [name = '', folder = ''] = file.replace('.kit.tsx', '').split('/').reverse();
  // If two components share a name, prefix each with its folder.
  const isShared = files.keys().filter((other) => other.endsWith(`/${name}.kit.tsx`)).length > 1;
  return { name: isShared ? `${folder} ${name}` : name, folder, states: () => files(file).default };
}

export type Page = ReturnType<typeof pageOf>;

export const pages = files.keys().map(pageOf);
