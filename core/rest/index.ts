export * from './endpoints';
export {
  getRequestErrorInfo,
  getResponseErrorInfo,
  handleResponseError,
  onRequestRetryCondition,
} from './failures';
export { authorizeRequest, buildCommonHeaders } from './prepareRequest';
export { requestOwner } from './requestOwner';
export { apiBaseURL, apiGraphQLURL, isGateOpen, restApiClient } from './restApiClient';
export { getClientIdAndSecretHashUsingUsername } from './secretHash';
export { ANSWER_TIME_LIMIT, timeLimit } from './timeLimit';
export { AuthTokenGate } from './tokenGate';
