export * from './conversions';
export * from './display';
export * from './locale';
