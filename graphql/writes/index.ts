export { accepted } from './accepted';
export { cachedQuery } from './cachedQuery';
export { changeOnce, ignoreFailedCheck } from './changeOnce';
export { type Creation, entryCreator } from './entryCreator';
export { lacks } from './lacks';
export { isOptimistic, optimisticId } from './optimisticId';
export { safeCacheUpdate } from './safeCacheUpdate';
export { saveChangedFields } from './saveChangedFields';
