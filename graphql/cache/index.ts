export { createCache, isImageFromApi, mergeCircleImage } from './createCache';
export { safeCacheUpdate } from './safeCacheUpdate';
