const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
config.transformer.asyncRequireModulePath = join(__dirname, 'platform/startup/loadModule');

// Of this checkout alone: the usual place belongs to whoever built first on the machine.
const [{ constructor: CacheStore }] = config.cacheStores;
config.cacheStores = [new CacheStore({ root: join(__dirname, 'node_modules/.cache/metro') })];

module.exports = config;
