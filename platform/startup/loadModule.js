// Metro calls this for every `import()`.
const loadModule = require('expo/internal/async-require-module');
const { ConnectionError } = require('../device/connectionError');

// Set only in the optimized web build, by scripts/bundler/splitBundle.js.
const { lazyFileUrls } = globalThis;

async function loadFromFile(moduleId) {
  try {
    return await loadModule(moduleId, lazyFileUrls);
  } catch (error) {
    throw error?.name === 'AsyncRequireError' ? new ConnectionError(error) : error;
  }
}

module.exports = lazyFileUrls ? loadFromFile : loadModule;
