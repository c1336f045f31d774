// A Babel plugin that turns `import { Title } from '@/common/theme'` into an import from the file that declares `Title`.
// Otherwise an index would pull everything that any screen uses from it into the first chunk that imports it.
//
// A file is thus evaluated only when one of its own exports is imported. So that load-time effects still run as they do
// in Jest and on Android, an index that has one is never skipped, and a file that has one is imported along with any
// index that re-exports it. An effect must be a top-level statement: one in a variable's initializer isn't noticed.
const { existsSync, readFileSync } = require('node:fs');
const { dirname, join, relative, sep } = require('node:path');
const { parse } = require('@babel/parser');

const suffixes = ['', '/index'].flatMap((name) => ['.web.ts', '.web.tsx', '.ts', '.tsx'].map((type) => name + type));

const isIndex = (file) => /[\\/]index(\.web)?\.tsx?$/.test(file);

function hasEffect({ type, specifiers, expression }) {
  if (type === 'ImportDeclaration') return specifiers.length === 0;
  // `resetBeforeTest` does nothing outside Jest.
  return !type.endsWith('Declaration') && expression?.callee?.name !== 'resetBeforeTest';
}

module.exports = ({ types }, { root }) => {
  const parsed = new Map();

  /** Resolves an import in `importer` to a project file. Undefined for packages and data files. */
  function resolve(source, importer) {
    if (!/^(@\/|\.)/.test(source)) return undefined;
    const path = source.startsWith('@/') ? join(root, source.slice(2)) : join(dirname(importer), source);
    const file = suffixes.map((suffix) => path + suffix).find(existsSync);
    // Without the suffix, so that Metro still chooses the platform variant.
    return file && { file, source: `@/${relative(root, path).replaceAll(sep, '/')}` };
  }

  function statementsOf(file) {
    if (!parsed.has(file)) {
      const plugins = file.endsWith('x') ? ['typescript', 'jsx'] : ['typescript'];
      parsed.set(file, parse(readFileSync(file, 'utf8'), { sourceType: 'module', plugins }).program.body);
    }
    return parsed.get(file);
  }

  function declaredBy(node) {
    if (types.isExportDefaultDeclaration(node)) return ['default'];
    if (node.declaration?.id) return [node.declaration.id.name];
    return node.declaration ? Object.keys(types.getOuterBindingIdentifiers(node.declaration)) : [];
  }

  /** Where to import the module's export `name` from, and by which name. Undefined when it has no such export. */
  function findExport({ file, source }, name) {
    const here = { source, name };
    const statements = statementsOf(file);
    const canSkip = isIndex(file) && !statements.some(hasEffect);
    const exports = statements.filter((node) => types.isExportDeclaration(node) && node.exportKind !== 'type');
    for (const node of exports) {
      if (declaredBy(node).includes(name)) return here;
      const specifier = node.specifiers?.find((each) => each.exported.name === name && each.exportKind !== 'type');
      if (!specifier) continue;
      const next = canSkip && specifier.local && node.source && resolve(node.source.value, file);
      return (next && findExport(next, specifier.local.name)) || here;
    }
    for (const node of exports.filter((each) => types.isExportAllDeclaration(each))) {
      const next = resolve(node.source.value, file);
      const found = next && findExport(next, name);
      if (found) return canSkip ? found : here;
    }
    return undefined;
  }

  /** The files with a load-time effect among those that an index re-exports. */
  function effectsBehind({ file }) {
    if (!isIndex(file)) return [];
    return statementsOf(file).flatMap((node) => {
      const next = node.exportKind === 'value' && node.source && resolve(node.source.value, file);
      if (!next) return [];
      return [...effectsBehind(next), ...(statementsOf(next.file).some(hasEffect) ? [next.source] : [])];
    });
  }

  function split(node, importer) {
    const target = node.source && node.specifiers?.length && resolve(node.source.value, importer);
    if (!target) return [node];
    const effects = effectsBehind(target).map((source) => types.importDeclaration([], types.stringLiteral(source)));
    const imports = node.specifiers.map((specifier) => {
      const key = types.isImportDeclaration(node) ? 'imported' : 'local';
      const found = specifier[key] && findExport(target, specifier[key].name);
      return {
        ...node,
        // Use one specifier per file: Expo's tree shaking can drop a file that is imported under two.
        source: types.stringLiteral((found ?? target).source),
        specifiers: [found ? { ...specifier, [key]: types.identifier(found.name) } : specifier],
      };
    });
    return [...effects, ...imports];
  }

  /** Expo's tree shaking drops a bare import unless the file begins with one, but keeps an import whose name is used. */
  function keepBareImport(node, scope) {
    if (!types.isImportDeclaration(node) || node.specifiers.length > 0) return [node];
    const { name } = scope.generateUidIdentifier('effect');
    const specifier = types.importSpecifier(types.identifier(name), types.identifier('noExport'));
    return [{ ...node, specifiers: [specifier] }, types.expressionStatement(types.identifier(name))];
  }

  return {
    visitor: {
      Program: {
        // On exit, because type imports have been stripped by then.
        exit({ node, scope }, { filename }) {
          if (filename.includes('node_modules')) return;
          node.body = node.body.flatMap((each) => split(each, filename)).flatMap((each) => keepBareImport(each, scope));
        },
      },
    },
  };
};
