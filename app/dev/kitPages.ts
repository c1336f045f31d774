import type { ReactElement } from 'react';

/** What a file `X.kit.tsx` exports: the states of the component X, by name. */
type KitStates = Readonly<Record<string, ReactElement>>;

type KitModule = {
  default: KitStates;
};

const files = require.context<KitModule>('../..', true, /^\.\/(?!node_modules).*\.kit\.tsx$/);

function pageOf(file: string) {
  const [name = '', folder = ''] = file.replace('.kit.tsx', '').split('/').reverse();
  const [, layer] = file.split('/');
  const group = layer === 'common' || layer === folder ? folder : `${layer} / ${folder}`;
  // If two components share a name, prefix each with its folder.
  const isShared = files.keys().filter((other) => other.endsWith(`/${name}.kit.tsx`)).length > 1;
  return { name: isShared ? `${folder} ${name}` : name, group, states: () => files(file).default };
}

export type Page = ReturnType<typeof pageOf>;

export const pages = files.keys().map(pageOf);
