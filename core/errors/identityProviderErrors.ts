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
  title: t('d4d208eb2d8ccd525a64be73f3521dc5', { defaultValue: 'Invalid Credentials' }),
  description: t('cff022753a2727b5d3c0a441387f17ce', {
    defaultValue: 'Please check your username and password and try again.',
  }),
};

/** These texts are translated once, when the module loads. */
export const cognitoExceptions: { [code: string]: ErrorInfo } = {
  NotAuthorizedException: invalidCredentials,
  CodeMismatchException: {
    title: t('addea05447fd31f1100799a20fa72b9c', { defaultValue: 'Invalid Code' }),
    description: t('cbc141b068066f7802e95dfb0df09fe5', {
      defaultValue: 'Please check your verification code and try again.',
    }),
  },
  UserNotConfirmedException: {
    title: t('a5d054a23d18fd4167f22f699fa1c330', { defaultValue: 'Account Unconfirmed' }),
    description: t('5d3260a4b6e99b5a6942ee83c538ab8d', { defaultValue: 'This user account has not been confirmed.' }),
  },
  UserNotFoundException: invalidCredentials,
  UsernameExistsException: {
    title: t('af17a6076a89a7bcf83fda6f14e5bc1d', { defaultValue: 'Username Already Taken' }),
    description: t('71bdc1e97cbd946f30afc4d2db2c481a', {
      defaultValue:
        'When selecting a username for your new account, you must find one that is not already in use by another user.',
    }),
    helpLink: settings.helpPages.usernameTaken,
  },
  AliasExistsException: {
    title: t('f1ba909e1fd78de3159f05250dd8e1f6', { defaultValue: 'Account Exists' }),
    description: t('07ff6dc1af727c02a0dc720c61e0fb6c', {
      defaultValue:
        'An account has already been created with this email address. Please use a different email address and try again.',
    }),
  },
  InvalidParameterException: {
    title: t('bbf465e8b3b7d807c889238b87123c22', { defaultValue: 'Invalid Input' }),
    description: t('d51ded45d6088439c77c45d9801d6bbb', {
      defaultValue: 'The email address, password, or username you provided is invalid. Please try again.',
    }),
  },
  InvalidPasswordException: {
    title: t('626295ee4555407394df3e9998e1fc19', { defaultValue: 'Invalid Password' }),
    description: t('3a738116ad2d86a4f629939c1ee41b12', {
      defaultValue:
        'Passwords must be at least 8 characters long, contain upper and lowercase letters, one or more numbers, one or more special characters (not including the = or + signs), and cannot begin or end with an empty space.',
    }),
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
