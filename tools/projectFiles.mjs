import { readdirSync } from 'node:fs';

const notSources = /^(\..*|android|data|dist|node_modules)$/;

/** The paths of all files in the project's source folders, sorted, with forward slashes on every system. */
export const projectFiles = () =>
  readdirSync('.', { withFileTypes: true })
    .filter((entry) => entry.isDirectory() && !notSources.test(entry.name))
    .flatMap(({ name }) => readdirSync(name, { recursive: true }).map((file) => `${name}/${file}`))
    .map((path) => path.replaceAll('\\', '/'))
    .sort();
