import { readdirSync } from 'node:fs';

const notSources = /^(\..*|android|data|dist|node_modules)$/;

/** The paths of all files in a folder, with forward slashes on every system. */
export const filesIn = (folder: string) =>
  readdirSync(folder, { recursive: true }).map((file) => `${folder}/${file}`.replaceAll('\\', '/'));

/** The paths of all files in the project's source folders, sorted. */
export const projectFiles = () =>
  readdirSync('.', { withFileTypes: true })
    .filter((entry) => entry.isDirectory() && !notSources.test(entry.name))
    .flatMap(({ name }) => filesIn(name))
    .sort();
