export * from './conversions';
export { getDateLocale } from './dateLocale';
export * from './deviceLocale';
export * from './display';
