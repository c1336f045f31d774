export * from './activeAccount';
export * from './appConfig';
export * from './auth';
export * from './connectivity';
export { useRetryAfterFailure } from './useRetryAfterFailure';
export * from './userProfile';
