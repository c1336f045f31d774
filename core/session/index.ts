export { isGateOpen, setRefreshAuthHandler } from './accessToken';
export { isAppleUser, isFacebookUser, isGoogleUser, isSocialUser, isTestUser } from './accounts';
export { type Authorizer, AuthorizerProvider, useAuthorizer } from './authorizer';
export { perUser } from './perUser';
export { getRefreshedAccessToken } from './refreshedAccessToken';
export { atSessionEnd, type RequestOwner, requestOwner, whileSignedIn } from './requestOwner';
export { AuthTokenGate } from './tokenGate';
