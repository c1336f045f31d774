import { posix } from 'node:path';
import { parse } from '@babel/parser';
import { importedBySubpath, layers, nativePackages, navigationExports, platformExports, tooling } from './layers.mjs';
import { variantsModule } from './platformVariants.mjs';

const layerOf = (path) => layers.find(({ folder }) => folder === path.split('/')[0]);
const isTooling = (path) => tooling.includes(path.split('/')[0]);
const isTestCode = (path) => /\.(test|fake)(\.tsx?)?$|\/testing(\/|$)/.test(path);
const isWebVariant = (path) => /\.web(\.tsx?)?$/.test(path);
const isGenerated = (path) => /\.generated(\.ts)?$/.test(path);
const lineAt = (source, index) => source.slice(0, index).split('\n').length;

/** Every import, re-export, `import()`, `require()` and `import('…').Type` of a module. */
function importsOf(file, source) {
  const plugins = [['typescript', { dts: file.endsWith('.d.ts') }], ...(/\.m?ts$/.test(file) ? [] : ['jsx'])];
  const { program, comments } = parse(source, { sourceType: 'module', plugins });
  const declarations = program.body
    .filter((node) => node.source)
    .map(({ source, specifiers, importKind, exportKind, loc }) => {
      const values = specifiers?.filter((specifier) => (specifier.importKind ?? specifier.exportKind) !== 'type');
      const nameOf = ({ type, imported, local }) => (/Namespace|Default/.test(type) ? '*' : (imported ?? local).name);
      const names = (importKind ?? exportKind) === 'type' ? [] : (values?.map(nameOf) ?? ['*']);
      return { specifier: source.value, names, line: loc.start.line };
    });
  const code = comments.reduce(
    (text, { start, end }) => text.slice(0, start) + text.slice(start, end).replace(/./g, ' ') + text.slice(end),
    source,
  );
  const calls = [...code.matchAll(/\b(?:import|require)\(\s*['"`]([^'"`]+)/g)].map(({ 1: specifier, index }) => ({
    specifier,
    names: ['*'],
    line: lineAt(source, index),
  }));
  return [...declarations, ...calls];
}

function packageProblem(file, { specifier, names }) {
  if (names.length > 0 && Object.hasOwn(importedBySubpath, specifier))
    return `this bundles the whole package. Import by subpath, as in '${importedBySubpath[specifier]}'.`;
  const wrapped = names.find((imported) => Object.hasOwn(navigationExports, imported));
  if (wrapped && !file.startsWith('common/navigation/'))
    return `instead of ${wrapped}, use ${navigationExports[wrapped]} from '@/common/navigation'.`;
  if (file.startsWith('platform/')) return undefined;
  if (nativePackages.test(specifier)) return 'only platform/ imports native packages. Use or add a module there.';
  if (specifier.startsWith('react-native/')) return "this is internal to React Native. Import from 'react-native'.";
  if (specifier === 'react' && names.includes('*')) return 'import the names that you use.';
  if (specifier !== 'react-native') return undefined;
  if (names.includes('*')) return 'this bundles all of React Native. Import the names that you use.';
  const name = names.find((imported) => Object.hasOwn(platformExports, imported));
  return name && `${name} doesn't work alike on every platform. Use ${platformExports[name]}.`;
}

function moduleProblem(file, target) {
  if (isTooling(target) || isTestCode(target)) return 'only tests import test code and tooling.';
  if (isWebVariant(target) && !isWebVariant(file))
    return "this would run on phones too. Import the module without '.web', and the bundler picks the variant.";
  const [from, to] = [layerOf(file), layerOf(target)];
  if (from === to) return undefined;
  if (target === 'app.json') return undefined;
  if (!to) return 'this is in no layer. Import from a folder that tools/layers.mjs lists.';
  if ((to.standsAlone && !file.startsWith(to.openedBy)) || (from.standsAlone && to.isFeature))
    return `${from.folder}/ and ${to.folder}/ don't import each other. Move what they share to core/ or common/.`;

  const module = target.slice(to.folder.length + 1).replace(/\.tsx?$/, '') || 'index';
  if (from.isFeature && to.isFeature && module === 'routes') return undefined;
  if (layers.indexOf(to) > layers.indexOf(from)) {
    const remedy = isGenerated(file) ? 'Move the fragment to a .graphql file in' : 'Pass it in, or move it to';
    return `${to.folder}/ is a higher layer than ${from.folder}/ (tools/layers.mjs). ${remedy} ${from.folder}/ or lower.`;
  }
  const entries = ['index', 'routes', 'routeMaps', ...(to.entries ?? [])];
  // The generator imports a fragment from the module that declares it.
  if (!to.isFeature || entries.includes(module) || isGenerated(file)) return undefined;
  return `this file is private to ${to.folder}/. Export what you need from ${to.folder}/index.ts and import '@/${to.folder}'.`;
}

function problemOf(file, imported) {
  const { specifier } = imported;
  if (specifier.startsWith('@/')) return moduleProblem(file, posix.normalize(specifier.slice(2)));
  if (!specifier.startsWith('.')) return packageProblem(file, imported);
  const target = posix.join(posix.dirname(file), specifier);
  const leavesLayer = layerOf(target) !== layerOf(file) && !isGenerated(file);
  return (
    moduleProblem(file, target) ?? (leavesLayer ? `import another layer from the root: '@/${target}'.` : undefined)
  );
}

/** These lists work in Jest and on Android, but metro.config.js leaves them out of the web bundle. */
const animatedListProblems = (file, source) =>
  [...source.matchAll(/\bAnimated\.(FlatList|SectionList)\b/g)].map(
    ({ 1: list, index }) =>
      `${file}:${lineAt(source, index)} uses Animated.${list}, which is undefined on web. ` +
      `Use Animated.createAnimatedComponent(${list}) with scrollEventThrottle={16}.`,
  );

/** A file's violations of the rules in tools/layers.mjs, each with a hint on how to fix it. */
export function importProblems(file, source) {
  if (isTooling(file) || isTestCode(file) || file === `${variantsModule}.ts`) return [];
  if (!layerOf(file)) return [`${file}: this folder is in no layer. Add it to tools/layers.mjs.`];
  const problems = importsOf(file, source).flatMap((imported) => {
    const problem = problemOf(file, imported);
    return problem ? [`${file}:${imported.line} imports '${imported.specifier}': ${problem}`] : [];
  });
  return [...problems, ...animatedListProblems(file, source)];
}
