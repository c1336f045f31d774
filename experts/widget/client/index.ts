export { ALL_TARGETS, EnvironmentProvider, useEnvironment, type WidgetEnvironment } from './environment';
export { buildPaymentErrorHandler, isInvalidPhoneError, phoneInvalidMessage } from './errors';
export type { WithAccount } from './request';
export { type Requester, useRequester } from './useRequester';
