import { t } from '@/core/i18n';
import { showAlert } from '@/platform/views/dialogs';
import { isEmailAddress, looksMistyped } from './emailAddress';

type ValidationError = { title: string; description: string };

const sampleAddress = 'name@example.com';

export const ValidationErrors = {
  INVALID_PASSWORD: {
    title: t('db64b0b252c4dc5089be928d2ab1bcfd', { defaultValue: 'This is not a valid password.' }),
    description: t('510b099a68bad9b3a8fae3931f9a3a5b', {
      defaultValue:
        'For your protection, we have the following password policy:\n\nPasswords\n-Must be at least 8 characters long\n-Must contain upper and lowercase letters\n-Must contain one or more numbers\n-Must contain one or more special characters (not including the = or + signs)\n-May not begin or end with an empty space.',
    }),
  },
  PASSWORD_MATCH: {
    title: t('fc70371caf6189c8eb4e4c59c9157297', { defaultValue: 'Passwords must match.' }),
    description: t('4374f7c9cb6cb3534052378c4eb062e4', {
      defaultValue: 'Password Confirmation must match new password.',
    }),
  },
  INVALID_USERNAME: {
    title: t('c6c7af7454fac081d3cceadae3026e19', { defaultValue: 'This is not a valid username.' }),
    description: t('43843a73c5c5688efc912f3123dc4685', {
      defaultValue: 'Username cannot include a space and cannot be an email address.',
    }),
  },
  INVALID_USERNAME_OR_EMAIL: {
    title: t('107d61411e3793b70220414d8ffbdcb4', { defaultValue: 'This is not a valid email address or username.' }),
    description: t('245a06140df56f0911caaa12667ce4cb', {
      defaultValue: 'Usernames and Email Address cannot contain empty space characters.',
    }),
  },
  INVALID_EMAIL: {
    title: t('9c064a2957d3df96cb3261cb9740eac5', { defaultValue: 'This is not a valid email address.' }),
    description: t('3510000f5f154fcf0f830c83c32203bb', {
      defaultValue: "Please make sure it looks like '{{address}}'. Also, email addresses cannot include a space.",
      address: sampleAddress,
    }),
  },
  INVALID_LOGIN: {
    title: t('107d61411e3793b70220414d8ffbdcb4', { defaultValue: 'This is not a valid email address or username.' }),
    description: t('c68f5d23febd42ba20dd6e06bde132c3', {
      defaultValue: 'Your username or email address cannot include a space.',
    }),
  },
  INVALID_CODE: {
    title: t('1d474ba53173f7df667dfeeb8f4a17fc', { defaultValue: 'This code is not valid' }),
    description: t('09cb06728b3775d12b7c6d35ab29046f', { defaultValue: 'You must enter a reset code.' }),
  },
  POSSIBLE_EMAIL_TYPEO: {
    title: t('17e6f5e1bf2bf96e6da419c93d1dcf87', {
      defaultValue: 'Please confirm that this is your correct email address:',
    }),
    description: t('b9bcf1c93a78b05eb83a768a8878ea69', { defaultValue: 'You may have mistyped your email' }),
  },
} satisfies Record<string, ValidationError>;

type Input = string | null | undefined;

const contains = (pattern: RegExp) => (value: Input) => pattern.test(value ?? '');

// Password rules
export const validateLength = (value: Input) => (value ?? '').length >= 8;
export const validateLowercase = contains(/[a-z]/);
export const validateUppercase = contains(/[A-Z]/);
export const validateNumber = contains(/[0-9]/);
/** Any ASCII symbol except plus and equals. */
export const validateSpecialChar = contains(/[!-*,-/:-<>-@[-`{-~]/);
/** No white space at either end, and no line break anywhere. */
export const validateNoSpace = contains(/^\S.*\S$/);

const passwordRules = [
  validateLength,
  validateLowercase,
  validateUppercase,
  validateNumber,
  validateSpecialChar,
  validateNoSpace,
];

// Field validators. An empty field is valid unless noted, because the screen decides whether it is required.
export const validatePassword = (value: Input) =>
  !value || passwordRules.every((isKept) => isKept(value)) ? null : ValidationErrors.INVALID_PASSWORD;

const isUsername = (value: string) => /^[^ ]{1,128}$/.test(value);

export const validateUsername = (value: Input) =>
  !value || (isUsername(value) && !isEmailAddress(value)) ? null : ValidationErrors.INVALID_USERNAME;

/** An empty field is invalid. */
export const validateUsernameOrEmail = (value: Input) =>
  value && (isUsername(value) || isEmailAddress(value)) ? null : ValidationErrors.INVALID_USERNAME_OR_EMAIL;

export const validateEmail = (value: Input) =>
  !value || isEmailAddress(value) ? null : ValidationErrors.INVALID_EMAIL;

/** An empty field is invalid. */
export const validateResetCode = (value: Input) => (value ? null : ValidationErrors.INVALID_CODE);

export const validateUsernamePasswordDifferent = (username: Input, password: Input) =>
  Boolean(username && password) && username !== password;

export const validateEmailLevenshteinDistance = (email: Input) =>
  email && looksMistyped(email) ? ValidationErrors.POSSIBLE_EMAIL_TYPEO : null;

/**
 * Calls `onConfirm`, after a confirmation alert if the address looks mistyped. `onGoBack` is called when the user goes
 * back to correct it.
 */
export async function alertIfSuspectedEmailMistype(email: string, onConfirm: () => unknown, onGoBack?: () => void) {
  if (!validateEmailLevenshteinDistance(email)) {
    await onConfirm();
    return;
  }
  showAlert(
    t('59dc0968160a8c92158bb080ae26fe47', { defaultValue: 'Hmmm... something seems off to us' }),
    t('0ebc66e5d4369b230b9a3b58ed4f73e9', {
      defaultValue: 'Can you confirm this is your correct email address?\n{{emailString}}',
      emailString: email,
    }),
    [
      { text: t('4f2f5e1d6e2a13469ad431474a68ab82', { defaultValue: 'Go Back' }), style: 'cancel', onPress: onGoBack },
      { text: t('d922d440951981c9ed36d90e1c3b9b44', { defaultValue: "It's correct" }), onPress: onConfirm },
    ],
    { cancelable: true, onDismiss: onGoBack },
  );
}
