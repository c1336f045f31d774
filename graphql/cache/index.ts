export { createCache, isImageFromApi, mergeCircleImage } from './createCache';
