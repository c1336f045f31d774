// Splits the web bundle into the entry file and one file for each `import()`.
//
// Expo's own splitting collects whatever any two lazy files share in one file that must be loaded before all of them,
// and that grows with every feature. Here a lazy file holds all that it needs, except what is certainly loaded when it
// is requested. Code that sibling screens share is repeated; Metro's runtime ignores a module's second definition.
const { createHash } = require('node:crypto');
const { basename, dirname } = require('node:path');

const folder = '_expo/static/js/web';

/**
 * The ids of the modules in each file, by the id of the module that the file is loaded for.
 * @param {Map<number, { imports: number[], lazyImports: number[] }>} modules
 * @param {number[]} entryIds
 */
function planFiles(modules, entryIds) {
  function withImports(ids) {
    const all = new Set(ids);
    for (const id of all) for (const imported of modules.get(id).imports) all.add(imported);
    return all;
  }
  const entry = withImports(entryIds);

  // For each lazy module, the modules that are loaded on every path to it. The set shrinks as more paths are found.
  const loadedBefore = new Map();
  function visit(own, loaded) {
    for (const target of new Set([...own].flatMap((id) => modules.get(id).lazyImports))) {
      if (loaded.has(target)) continue;
      const known = loadedBefore.get(target);
      const before = known ? new Set([...known].filter((id) => loaded.has(id))) : loaded;
      if (known?.size === before.size) continue;
      loadedBefore.set(target, before);
      const added = addedBy(target);
      visit(added, new Set([...before, ...added]));
    }
  }
  const addedBy = (target) => [...withImports([target])].filter((id) => !loadedBefore.get(target).has(id));
  visit(entry, entry);

  return { entry: [...entry], lazy: new Map([...loadedBefore.keys()].map((target) => [target, addedBy(target)])) };
}

function expect(condition, problem) {
  if (!condition) throw new Error(`The web bundle can't be split: ${problem}. See ${__filename}.`);
}

/** Metro writes the runtime, then a `__d(…)` that defines each module, then a `__r(…)` that runs each entry module. */
function parseBundle(source) {
  const [, runtime, body, run] = /^(.*?\n)(__d\(.*?\n)((?:__r\(\d+\);\n?)+)$/s.exec(source) ?? [];
  expect(run, 'its layout is unknown');
  const definitions = body.split(/^(?=__d\()/m).map((code) => {
    const id = /\},(\d+),(\[[\w,]*\]|\{[^{}]*\})\);\n$/.exec(code)?.[1];
    expect(id, `a module ends in ${code.slice(-80)}`);
    return [Number(id), code];
  });
  return { runtime, definitions: new Map(definitions), run, entryIds: run.match(/\d+/g).map(Number) };
}

function readModules(graph, definitions, idOf) {
  const bundled = [...graph.dependencies.values()].filter(({ path }) => definitions.has(idOf(path)));
  expect(bundled.length === definitions.size, "it has modules that Metro's graph lacks");
  return new Map(
    bundled.map(({ path, dependencies }) => {
      const module = { path, imports: [], lazyImports: [] };
      for (const { absolutePath, data } of dependencies.values()) {
        // An optional `require` of a package that isn't installed.
        if (!absolutePath) continue;
        const { asyncType } = data.data;
        expect(!asyncType || asyncType === 'async', `${path} has an import of the type "${asyncType}"`);
        expect(definitions.has(idOf(absolutePath)), `it lacks ${absolutePath}, which ${path} imports`);
        (asyncType ? module.lazyImports : module.imports).push(idOf(absolutePath));
      }
      return [idOf(path), module];
    }),
  );
}

/** Named after the module, or after the folder for an index. The hash lets browsers cache the file forever. */
function scriptFile(name, source, isAsync) {
  const filename = `${folder}/${name}-${createHash('md5').update(source).digest('hex')}.js`;
  return { type: 'js', filename, originFilename: name, source, metadata: { isAsync } };
}

const nameOf = (path) => basename(/[\\/]index\.\w+$/.test(path) ? dirname(path) : path).split('.')[0];

/** Wraps Expo's serializer: has it produce a single file, then splits that. */
const withSplitting = (serialize) => async (entryPath, preModules, graph, options) => {
  const serializerOptions = { ...options.serializerOptions, splitChunks: false };
  const { artifacts, assets } = await serialize(entryPath, preModules, graph, { ...options, serializerOptions });
  expect(artifacts?.length === 1, 'it is not one script (style sheets and source maps are not supported)');

  const { runtime, definitions, run, entryIds } = parseBundle(artifacts[0].source);
  const idOf = (path) => options.createModuleId(path, { platform: 'web', environment: 'client' });
  const modules = readModules(graph, definitions, idOf);
  const { entry, lazy } = planFiles(modules, entryIds);
  // In Metro's order, which keeps a package's files together and so compresses best.
  const codeOf = (ids) => ids.toSorted((a, b) => a - b).reduce((code, id) => code + definitions.get(id), '');

  const lazyFiles = [...lazy].map(([id, ids]) => [id, scriptFile(nameOf(modules.get(id).path), codeOf(ids), true)]);
  // Read by platform/startup/loadModule.js.
  const urls = JSON.stringify(Object.fromEntries(lazyFiles.map(([id, { filename }]) => [id, `/${filename}`])));
  const entryFile = scriptFile('entry', `${runtime}globalThis.lazyFileUrls=${urls};\n${codeOf(entry)}${run}`, false);
  return { artifacts: [entryFile, ...lazyFiles.map(([, file]) => file)], assets };
};

module.exports = { planFiles, withSplitting };
