export { authSource } from './authSource';
export { DocumentView } from './DocumentView';
export * from './routes';
