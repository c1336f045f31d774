export { isAppleUser, isFacebookUser, isGoogleUser, isSocialUser, isTestUser } from './accounts';
export { type Authorizer, AuthorizerProvider, useAuthorizer } from './authorizer';
export { asWrapperOf, composeHocs, getDisplayName, getHOCDisplayName, injectProps } from './hocs';
export { getRefreshedAccessToken } from './refreshedAccessToken';
export { useCurrentAppState, useOnAppStateChange } from './useCurrentAppState';
