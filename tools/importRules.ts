import { posix } from 'node:path';
import { parse } from '@babel/parser';
import {
  type ImportOrExportDeclaration,
  isIdentifier,
  isImportOrExportDeclaration,
  type Node,
  traverseFast,
} from '@babel/types';
import { importedBySubpath, layers, nativePackages, navigationExports, platformExports, tooling } from './layers';
import { literal } from './literal';
import { variantsModule } from './platformVariants';

const folderOf = (path: string) => path.replace(/\/.*/, '');
const layerOf = (path: string) => layers.find(({ folder }) => folder === folderOf(path));
const isTooling = (path: string) => tooling.includes(folderOf(path));
const isTestCode = (path: string) => /\.(test|fake)(\.tsx?)?$|\/testing(\/|$)/.test(path);
const isWebVariant = (path: string) => /\.web(\.tsx?)?$/.test(path);
const isGenerated = (path: string) => /\.generated(\.ts)?$/.test(path);

type Import = { specifier: string; names: string[]; line: number | undefined };

/** The names of the values, not the types, that a declaration imports. '*' is the default or all of them. */
function importedNames(node: ImportOrExportDeclaration) {
  if ((node.type === 'ImportDeclaration' ? node.importKind : node.exportKind) === 'type') return [];
  if (!('specifiers' in node)) return ['*'];
  return node.specifiers.flatMap((specifier) => {
    if (specifier.type === 'ExportSpecifier') return specifier.exportKind === 'type' ? [] : specifier.local.name;
    if (specifier.type !== 'ImportSpecifier') return '*';
    const { importKind, imported } = specifier;
    return importKind === 'type' ? [] : 'name' in imported ? imported.name : imported.value;
  });
}

/** Every import, re-export, `import()`, `require()` and `import('…').Type` of a module. */
function importsOf(file: string, source: string) {
  const imports: Import[] = [];
  const add = (target: Node | null | undefined, names: string[]) => {
    const specifier = literal(target);
    if (specifier !== undefined) imports.push({ specifier, names, line: target?.loc?.start.line });
  };
  const { program } = parse(source, {
    sourceType: 'module',
    plugins: [['typescript', { dts: file.endsWith('.d.ts') }], ...(file.endsWith('.ts') ? [] : ['jsx' as const])],
  });
  traverseFast(program, (node) => {
    if (isImportOrExportDeclaration(node) && 'source' in node) add(node.source, importedNames(node));
    else if (node.type === 'TSImportType') add(node.argument, ['*']);
    else if (
      node.type === 'CallExpression' &&
      (node.callee.type === 'Import' || isIdentifier(node.callee, { name: 'require' }))
    )
      add(node.arguments[0], ['*']);
  });
  return imports;
}

function packageProblem(file: string, { specifier, names }: Import) {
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

function moduleProblem(file: string, target: string) {
  if (isTooling(target) || isTestCode(target)) return 'only tests import test code and tooling.';
  if (isWebVariant(target) && !isWebVariant(file))
    return "this would run on phones too. Import the module without '.web', and the bundler picks the variant.";
  const [from, to] = [layerOf(file), layerOf(target)];
  if (from === to || target === 'app.json') return undefined;
  if (!from || !to) return 'this is in no layer. Import from a folder that tools/layers.ts lists.';
  if ((to.standsAlone && file !== to.openedBy) || (from.standsAlone && to.isFeature))
    return `${from.folder}/ and ${to.folder}/ don't import each other. Move what they share to core/ or common/.`;

  const module = target.slice(to.folder.length + 1).replace(/\.tsx?$/, '') || 'index';
  if (from.isFeature && to.isFeature && module === 'routes') return undefined;
  if (layers.indexOf(to) > layers.indexOf(from)) {
    const remedy = isGenerated(file) ? 'Move the fragment to a .graphql file in' : 'Pass it in, or move it to';
    return `${to.folder}/ is a higher layer than ${from.folder}/ (tools/layers.ts). ${remedy} ${from.folder}/ or lower.`;
  }
  const entries = ['index', 'routes', 'routeMaps', ...(to.entries ?? [])];
  // The generator imports a fragment from the module that declares it.
  if (!to.isFeature || entries.includes(module) || isGenerated(file)) return undefined;
  return `this file is private to ${to.folder}/. Export what you need from ${to.folder}/index.ts and import '@/${to.folder}'.`;
}

function problemOf(file: string, imported: Import) {
  const { specifier } = imported;
  if (specifier.startsWith('@/')) return moduleProblem(file, posix.normalize(specifier.slice(2)));
  if (!specifier.startsWith('.')) return packageProblem(file, imported);
  const target = posix.join(posix.dirname(file), specifier);
  const leavesLayer = layerOf(target) !== layerOf(file) && !isGenerated(file);
  return (
    moduleProblem(file, target) ?? (leavesLayer ? `import another layer from the root: '@/${target}'.` : undefined)
  );
}

/** What works in Jest, but not on every platform. */
const missingFeatures = [
  {
    // metro.config.js leaves these out of the web bundle.
    use: /\bAnimated\.(?:FlatList|SectionList)\b/g,
    problem: 'which is undefined on web. Use Animated.createAnimatedComponent with scrollEventThrottle={16}.',
  },
  {
    // The `lib` in tsconfig.json refuses what is newer still.
    use: /\.toSorted\b|\bnew (?:FinalizationRegistry|Intl\.(?:Segmenter|DisplayNames))\b/g,
    problem: "which the phone's JavaScript engine lacks.",
  },
];

const featureProblems = (file: string, source: string) =>
  missingFeatures.flatMap(({ use, problem }) =>
    [...source.matchAll(use)].map(
      ({ 0: used, index }) => `${file}:${source.slice(0, index).split('\n').length} uses ${used}, ${problem}`,
    ),
  );

/** A file's violations of the rules in tools/layers.ts, each with a hint on how to fix it. */
export function importProblems(file: string, source: string) {
  if (isTooling(file) || isTestCode(file) || file === `${variantsModule}.ts`) return [];
  if (!layerOf(file)) return [`${file}: this folder is in no layer. Add it to tools/layers.ts.`];
  const problems = importsOf(file, source).flatMap((imported) => {
    const problem = problemOf(file, imported);
    return problem ? [`${file}:${imported.line} imports '${imported.specifier}': ${problem}`] : [];
  });
  return [...problems, ...featureProblems(file, source)];
}
