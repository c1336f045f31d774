export { CircleDetailTabs } from './circleDetailTabs';
export { circleBackgroundImages } from './header/circleBackgroundImages';
export { circleIsFullyLoaded, hasNonNullFields } from './header/circleFields';
export { CircularCircleImage, CircularImageLocation } from './lists/CircularCircleImage';
export * from './routes';
export * from './socialRouter';
export { usePushCircle } from './usePushCircle';
