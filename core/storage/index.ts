export { formatByteSize } from './formatByteSize';
export {
  buildAsyncStorageJson,
  setItemAsyncStorage,
  setItemAsyncStorage as default,
  trackAsyncStorageJsonSize,
} from './setItemAsyncStorage';
