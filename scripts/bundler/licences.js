// Writes the licences of what others made to "licences.txt" beside each exported bundle. In an Android build, that folder
// is packed as the app's assets.
const { existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync } = require('node:fs');
const { dirname, join, resolve } = require('node:path');
const { parseArgs } = require('node:util');

const inPackage = /^.*[\\/]node_modules[\\/](?:@[^\\/]+[\\/])?[^\\/]+/;

function licenceOf(folder, { license, repository }) {
  const files = readdirSync(folder).filter((file) => /^(licen[cs]e|notice)/i.test(file));
  // Some packages only name their licence.
  if (files.length === 0) return `${license} (${repository?.url ?? repository})`;
  return files.map((file) => readFileSync(join(folder, file), 'utf8').trim()).join('\n\n');
}

/** The licences of the packages that contain these files. Packages with the same text share one entry. */
function licencesOf(paths) {
  const folders = new Set(paths.flatMap((path) => inPackage.exec(path)?.[0] ?? []));
  const namesByLicence = new Map();
  for (const folder of [...folders].sort()) {
    const manifest = JSON.parse(readFileSync(join(folder, 'package.json'), 'utf8'));
    const licence = licenceOf(folder, manifest);
    namesByLicence.set(licence, (namesByLicence.get(licence) ?? new Set()).add(manifest.name));
  }
  return [...namesByLicence].map(([licence, names]) => `## ${[...names].join(', ')}\n\n${licence}`);
}

/** The packages with native code. An Android build holds them all, even if the bundle uses none of their JavaScript. */
function nativePackages() {
  const { packages } = JSON.parse(readFileSync('package-lock.json', 'utf8'));
  return Object.keys(packages)
    .filter((path) => !packages[path].dev && existsSync(join(path, 'android/build.gradle')))
    .map((path) => resolve(path));
}

/** Metro's configuration isn't told where the bundle goes. Undefined on the development server. */
function outputFolder() {
  const options = { 'output-dir': { type: 'string' }, 'bundle-output': { type: 'string' } };
  const { values } = parseArgs({ options, strict: false });
  return values['output-dir'] ?? (values['bundle-output'] && dirname(values['bundle-output']));
}

/** Wraps Expo's serializer, after which the graph lacks what tree shaking has removed. */
const withLicences = (serialize) => async (entryPath, preModules, graph, options) => {
  const result = await serialize(entryPath, preModules, graph, options);
  const folder = outputFolder();
  if (folder) {
    const own = ['NOTICES.md', 'assets/fonts/RobotoMono-LICENSE.txt'].map((file) => readFileSync(file, 'utf8').trim());
    const paths = [...preModules.map(({ path }) => path), ...graph.dependencies.keys()];
    if (graph.transformOptions.platform === 'android') paths.push(...nativePackages());
    mkdirSync(folder, { recursive: true });
    writeFileSync(join(folder, 'licences.txt'), `${[...own, '# Packages', ...licencesOf(paths)].join('\n\n')}\n`);
  }
  return result;
};

module.exports = { licencesOf, withLicences };
