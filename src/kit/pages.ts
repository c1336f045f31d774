import type { ReactElement } from 'react';

/** What a file `X.kit.tsx` exports: the states of the component X, by name. */
type KitStates = Readonly<Record<string, ReactElement>>;

type KitModule = {
  default: KitStates;
};

/** The bundler's way to name all files that fit. */
declare const require: {
  context(folder: string, deep: boolean, names: RegExp): { (file: string): KitModule; keys(): string[] };
};

const files = require.context('../../common', true, /\.kit\.tsx$/);

/** Two components may share a name: then each is told with its folder. */
function pageName(file: string) {
  const [name = '', folder] = file.replace('.kit.tsx', '').split('/').reverse();
  const isShared = files.keys().filter((other) => other.endsWith(`/${name}.kit.tsx`)).length > 1;
  return isShared ? `${folder} ${name}` : name;
}

export const pages = new Map(
  files
    .keys()
    .map((file) => [pageName(file), () => files(file).default] as const)
    .sort(([one], [other]) => one.localeCompare(other)),
);
