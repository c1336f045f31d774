export {
  buildAsyncStorageJson,
  formatByteSize,
  setItemAsyncStorage,
  setItemAsyncStorage as default,
  trackAsyncStorageJsonSize,
} from './setItemAsyncStorage';
