export { errorClient } from '@/core/monitoring';
export { ConnectionError } from '@/platform/device/connectionError';
export { errors } from './errors';
export { failureParts } from './failureParts';
export {
  accountIsAlreadyConfirmedError,
  cognitoCodeForError,
  cognitoExceptions,
  isAccountTaken,
  isCodeInvalid,
  isInvalidCredentials,
  isUserUnconfirmed,
} from './identityProviderErrors';
export { isOutcomeUnknown } from './isOutcomeUnknown';
export {
  errorFromInfo,
  errorWithInfo,
  FACEBOOK_PERMISSIONS_ERROR,
  facebookPermissionsError,
  KWError,
  SIGN_IN_WITH_APPLE_PERMISSIONS_ERROR,
  signInWithApplePermissionsError,
} from './KWError';
export { navigationBreadcrumb, presentCustomKWError, presentKWError } from './presentation';
export { isSessionEnded, SessionEndedError } from './SessionEndedError';
