// The bundler calls this for every `import()`.
const loadModule = require('expo/internal/async-require-module');
const { ConnectionError } = require('../device/connectionError');

// In a browser, what several screens use lies in one file. It comes with the first of them and not with the page:
// scripts/expo.mjs has taken it out of the page and left its address.
const { sharedFile } = globalThis;
let sharedCode;

async function loadWithSharedCode(...module) {
  try {
    sharedCode ??= globalThis.__loadBundleAsync(sharedFile);
    await sharedCode;
    return await loadModule(...module);
  } catch (error) {
    if (error?.name !== 'AsyncRequireError') throw error;
    sharedCode = undefined;
    throw new ConnectionError(error);
  }
}

module.exports = sharedFile ? Object.assign(loadWithSharedCode, loadModule) : loadModule;
