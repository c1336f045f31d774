export { createCache } from '../cache';
export { ApolloClientSubject, apolloClientObservable$, getApollo, setApolloClient } from './clientHolder';
export { GraphQlEndpoint } from './context';
export { createClient, createClient as default } from './createClient';
export { batchKey, LoggerLink, queryURLLink } from './links';
export { reloadOnOpen } from './reloadOnOpen';
export { onApolloError, operationDetails, sanitizeGraphQLError } from './reports';
