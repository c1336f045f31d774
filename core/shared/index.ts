export { isAppleUser, isFacebookUser, isGoogleUser, isSocialUser, isTestUser } from './accounts';
export { type Authorizer, AuthorizerProvider, useAuthorizer } from './authorizer';
export { getDisplayName, getHOCDisplayName } from './displayName';
export { asWrapperOf, composeHocs, injectProps } from './hocs';
export { getRefreshedAccessToken } from './refreshedAccessToken';
export { useCurrentAppState, useOnAppStateChange } from './useCurrentAppState';
