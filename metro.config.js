const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
config.transformer.asyncRequireModulePath = join(__dirname, 'platform/startup/loadModule');

// Metro caches a transformed file by its own content. The inlined settings and the installed tools shape it too.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = createHash('sha256')
  .update(JSON.stringify(settings.sort()))
  .update(readFileSync(join(__dirname, 'package-lock.json')))
  .digest('hex');

const [{ constructor: FileStore }] = config.cacheStores;

/** An image's URL holds a hash of all its densities, but its cache key covers only one: images are not cached. */
class CodeStore extends FileStore {
  async set(key, module) {
    if (module.output[0]?.type !== 'js/module/asset') await super.set(key, module);
  }
}

// The default cache folder is shared by all checkouts and belongs to the user who built first.
config.cacheStores = [new CodeStore({ root: join(__dirname, 'node_modules/.cache/metro') })];

module.exports = config;
