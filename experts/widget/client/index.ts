export { ALL_TARGETS, EnvironmentProvider, type Target, useEnvironment, type WidgetEnvironment } from './environment';
export {
  ApolloError,
  buildPaymentErrorHandler,
  isApolloError,
  isInvalidPhoneError,
  phoneInvalidMessage,
} from './errors';
export { getHeaders, MAX_RETRIES, request, type WithAccount } from './request';
export { SessionIdContext, SessionWrapper, useSession } from './session';
export { type Requester, useRequester } from './useRequester';
