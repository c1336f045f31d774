export { isImageFromApi, mergeCircleImage } from './circleImage';
export { createCache } from './createCache';
export { safeCacheUpdate } from './safeCacheUpdate';
