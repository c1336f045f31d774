export * from './activeAccount';
export * from './appConfig';
export * from './auth';
export * from './connectivity';
export * from './userProfile';
