export * from './endpoints';
export {
  getRequestErrorInfo,
  getResponseErrorInfo,
  handleResponseError,
  onRequestRetryCondition,
} from './failures';
export { authorizeRequest, buildCommonHeaders } from './prepareRequest';
export { apiBaseURL, apiGraphQLURL, restApiClient } from './restApiClient';
export { getClientIdAndSecretHashUsingUsername } from './secretHash';
export { REQUEST_TIME_LIMIT, timeLimit } from './timeLimit';
export { uploadLocalFile } from './uploadLocalFile';
