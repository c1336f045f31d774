export * from './routes';
export { Authorizer } from './session/authorizer';
