export { isAppleUser, isFacebookUser, isGoogleUser, isSocialUser, isTestUser } from './accounts';
export { asWrapperOf } from './asWrapperOf';
export { type Authorizer, AuthorizerProvider, useAuthorizer } from './authorizer';
export { composeHocs } from './composeHocs';
export { getDisplayName, getHOCDisplayName } from './displayName';
export { injectProps } from './injectProps';
export { getRefreshedAccessToken } from './refreshedAccessToken';
export { useCurrentAppState } from './useCurrentAppState';
export { useOnAppStateChange } from './useOnAppStateChange';
