import { settings } from '@/core/config';
import { t } from '@/core/i18n';
import { fieldOf } from './fieldOf';
import type { ErrorInfo } from './KWError';

/** Finds the identity provider's error code in an API response, a native module error or the error itself. */
export function cognitoCodeForError(failure: unknown): string | undefined {
  const code =
    fieldOf(fieldOf(fieldOf(failure, 'response'), 'data'), 'code') ??
    fieldOf(fieldOf(failure, 'userInfo'), '__type') ??
    fieldOf(failure, 'code');
  return code == null ? undefined : String(code);
}

const invalidCredentials: ErrorInfo = {
  title: t('Invalid Credentials'),
  description: t('Please check your username and password and try again.'),
};

/** These texts are translated once, when the module loads. */
export const cognitoExceptions: { [code: string]: ErrorInfo } = {
  NotAuthorizedException: invalidCredentials,
  CodeMismatchException: {
    title: t('Invalid Code'),
    description: t('Please check your verification code and try again.'),
  },
  UserNotConfirmedException: {
    title: t('Account Unconfirmed'),
    description: t('This user account has not been confirmed.'),
  },
  UserNotFoundException: invalidCredentials,
  UsernameExistsException: {
    title: t('Username Already Taken'),
    description: t(
      'When selecting a username for your new account, you must find one that is not already in use by another user.',
    ),
    helpLink: settings.helpPages.usernameTaken,
  },
  AliasExistsException: {
    title: t('Account Exists'),
    description: t(
      'An account has already been created with this email address. Please use a different email address and try again.',
    ),
  },
  InvalidParameterException: {
    title: t('Invalid Input'),
    description: t('The email address, password, or username you provided is invalid. Please try again.'),
  },
  InvalidPasswordException: {
    title: t('Invalid Password'),
    description: t(
      'Passwords must be at least 8 characters long, contain upper and lowercase letters, one or more numbers, one or more special characters (not including the = or + signs), and cannot begin or end with an empty space.',
    ),
  },
};

const hasCode =
  (...codes: string[]) =>
  (failure: unknown) =>
    codes.some((code) => code === cognitoCodeForError(failure));

export const isUserUnconfirmed = hasCode('UserNotConfirmedException');
export const isInvalidCredentials = hasCode('NotAuthorizedException', 'UserNotFoundException');
export const isCodeInvalid = hasCode('CodeMismatchException');
export const isAccountTaken = hasCode('AliasExistsException');

/** The identity provider has no code of its own for this. */
export function accountIsAlreadyConfirmedError(failure: unknown) {
  const details = fieldOf(fieldOf(failure, 'response'), 'data') || fieldOf(failure, 'userInfo') || failure;
  return String(fieldOf(details, 'message')).includes('Current status is CONFIRMED');
}
