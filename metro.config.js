const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const isOptimized = require('./scripts/bundler/isOptimized');
const { withSplitting } = require('./scripts/bundler/splitBundle');

const config = getDefaultConfig(__dirname);
config.transformer.asyncRequireModulePath = join(__dirname, 'platform/startup/loadModule');

// Metro caches a transformed file by its own content. The inlined settings and the installed tools shape it too.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = createHash('sha256')
  .update(JSON.stringify(settings.sort()))
  .update(readFileSync(join(__dirname, 'package-lock.json')))
  .digest('hex');

const [{ constructor: FileStore }] = config.cacheStores;

/** Leaves out the results that depend on other files than their own, which the cache key doesn't cover. */
class SelectiveStore extends FileStore {
  async set(key, module) {
    // An image's URL holds a hash of all its densities.
    if (module.output[0]?.type === 'js/module/asset') return;
    // scripts/bundler/directImports.js has written these imports from what the indexes export today.
    if (isOptimized && module.dependencies.some(({ name }) => name.startsWith('@/'))) return;
    await super.set(key, module);
  }
}

// The default cache folder is shared by all checkouts and belongs to the user who built first.
config.cacheStores = [new SelectiveStore({ root: join(__dirname, 'node_modules/.cache/metro') })];

/** Imports within packages that get an empty module in a browser, because they would add much to the first file. */
const leftOutOnWeb = [
  // It would bundle all of react-native-web (`import * as`). The stack navigator does without it on phones too.
  { inPackage: '@react-navigation', name: '../InteractionManager' },
  // They would bundle the virtualized lists. Use `Animated.createAnimatedComponent(FlatList)` instead.
  { inPackage: 'react-native-web', name: './components/AnimatedFlatList' },
  { inPackage: 'react-native-web', name: './components/AnimatedSectionList' },
];
config.resolver.resolveRequest = (context, name, platform) => {
  const isLeftOut = (each) => each.name === name && context.originModulePath.includes(each.inPackage);
  if (platform === 'web' && leftOutOnWeb.some(isLeftOut)) return { type: 'empty' };
  return context.resolveRequest(context, name, platform);
};

if (isOptimized) config.serializer.customSerializer = withSplitting(config.serializer.customSerializer);

module.exports = config;
