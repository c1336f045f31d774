export { isImageFromApi, mergeCircleImage } from './circleImage';
export { createCache } from './createCache';
