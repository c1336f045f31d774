export { CircleDetailTabs } from './circleDetailTabs';
export * from './routes';
export * from './socialRouter';
export { usePushCircle } from './usePushCircle';
