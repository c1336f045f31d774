export * from './endpoints';
export {
  ANSWER_TIME_LIMIT,
  getRequestErrorInfo,
  getResponseErrorInfo,
  handleResponseError,
  onRequestRetryCondition,
} from './failures';
export { authorizeRequest, buildCommonHeaders } from './prepareRequest';
export { requestOwner } from './requestOwner';
export { apiBaseURL, apiGraphQLURL, isGateOpen, restApiClient } from './restApiClient';
export { getClientIdAndSecretHashUsingUsername } from './secretHash';
export { AuthTokenGate } from './tokenGate';
