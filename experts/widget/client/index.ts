export { ALL_TARGETS, EnvironmentProvider, type Target, useEnvironment, type WidgetEnvironment } from './environment';
export { buildPaymentErrorHandler, isInvalidPhoneError, phoneInvalidMessage } from './errors';
export type { WithAccount } from './request';
export { type Requester, useRequester } from './useRequester';
