const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const isOptimized = require('./scripts/bundler/isOptimized');
const { withLicences } = require('./scripts/bundler/licences');
const { countFiles, withProgress } = require('./scripts/bundler/progress');
const { withSplitting } = require('./scripts/bundler/splitBundle');

const config = getDefaultConfig(__dirname);
config.transformer.asyncRequireModulePath = join(__dirname, 'platform/startup/loadModule');
// For Android, babel.config.js compiles the imports.
config.transformer.getTransformOptions = async (_entryPoints, { platform }) => ({
  transform: { experimentalImportSupport: platform !== 'android', inlineRequires: false },
});
config.resolver.assetExts.push('woff2');
const isWebExport = process.argv.includes('export') && process.argv.includes('web');
if (isWebExport) config.transformer.assetPlugins = [require.resolve('./scripts/bundler/webAsset')];

// Metro's cache key covers a file's content and babel.config.js, but the output also depends on inlined settings,
// installed packages and the code of our own Babel plugins.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = createHash('sha256')
  .update(JSON.stringify(settings.sort()))
  .update(readFileSync(join(__dirname, 'package-lock.json')))
  .update(readFileSync(require.resolve('./scripts/bundler/directImports')))
  .update(readFileSync(require.resolve('./scripts/bundler/textKeys')))
  .digest('hex');

const [{ constructor: FileStore }] = config.cacheStores;

const fileRead = countFiles('read');

/** Doesn't cache transforms that depend on other files, because the cache key doesn't cover those. */
class SelectiveStore extends FileStore {
  async get(key) {
    fileRead();
    return super.get(key);
  }

  async set(key, module) {
    // An image's URL contains a hash of all its densities.
    if (module.output[0]?.type === 'js/module/asset') return;
    // scripts/bundler/directImports.js rewrote these imports based on what the index files currently export.
    if (isOptimized && module.dependencies.some(({ name }) => name.startsWith('@/'))) return;
    await super.set(key, module);
  }
}

// The default cache folder is shared by all checkouts and belongs to the user who built first.
config.cacheStores = [new SelectiveStore({ root: join(__dirname, 'node_modules/.cache/metro') })];

/** Imports inside packages that resolve to an empty module on web, because they would bloat the entry file. */
const leftOutOnWeb = [
  // It would bundle all of react-native-web (`import * as`). The stack navigator does without it on phones too.
  { inPackage: '@react-navigation', name: '../InteractionManager' },
  // They would bundle the virtualized lists. tools/importRules.ts refuses their use and names the alternative.
  { inPackage: 'react-native-web', name: './components/AnimatedFlatList' },
  { inPackage: 'react-native-web', name: './components/AnimatedSectionList' },
];
config.resolver.resolveRequest = (context, name, platform) => {
  // Tree shaking drops the files in which chroma-js registers its color formats. Its CommonJS build is a single file.
  if (name === 'chroma-js') return context.resolveRequest({ ...context, isESMImport: false }, name, platform);
  const isLeftOut = (each) => each.name === name && context.originModulePath.includes(each.inPackage);
  if (platform === 'web' && leftOutOnWeb.some(isLeftOut)) return { type: 'empty' };
  return context.resolveRequest(context, name, platform);
};

const { serializer } = config;
if (isOptimized) serializer.customSerializer = withSplitting(withProgress(serializer.customSerializer));
serializer.customSerializer = withLicences(serializer.customSerializer);

module.exports = config;
