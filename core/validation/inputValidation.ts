/*
 * Validates what a user types into the sign-in and account fields, and asks about an e-mail
 * address that looks mistyped. Most field validators return null for acceptable input and
 * otherwise a shared error with a title and description to show. The single password rules and the
 * comparison of user name and password return a boolean instead, where true means acceptable.
 * Missing input is treated like an empty string throughout.
 */
import { t } from '@/core/i18n';
import { showAlert } from '@/platform/views/dialogs';
import { isEmailAddress, looksMistyped } from './emailAddress';

type ValidationError = { title: string; description: string };

/**
 * Passed to the translation as a parameter, so translators don't have to repeat it.
 */
const sampleAddress = 'name@example.com';

/**
 * The texts are translated once, when this module is first imported, and don't follow a later
 * change of language. `satisfies` checks the form of each entry while keeping the exact key names
 * for callers.
 */
export const ValidationErrors = {
  INVALID_PASSWORD: {
    title: t('This is not a valid password.'),
    description: t(
      'For your protection, we have the following password policy:\n\nPasswords\n-Must be at least 8 characters long\n-Must contain upper and lowercase letters\n-Must contain one or more numbers\n-Must contain one or more special characters (not including the = or + signs)\n-May not begin or end with an empty space.',
    ),
  },
  PASSWORD_MATCH: {
    title: t('Passwords must match.'),
    description: t('Password Confirmation must match new password.'),
  },
  INVALID_USERNAME: {
    title: t('This is not a valid username.'),
    description: t('Username cannot include a space and cannot be an email address.'),
  },
  INVALID_USERNAME_OR_EMAIL: {
    title: t('This is not a valid email address or username.'),
    description: t('Usernames and Email Address cannot contain empty space characters.'),
  },
  INVALID_EMAIL: {
    title: t('This is not a valid email address.'),
    description: t("Please make sure it looks like '{{address}}'. Also, email addresses cannot include a space.", {
      address: sampleAddress,
    }),
  },
  INVALID_LOGIN: {
    title: t('This is not a valid email address or username.'),
    description: t('Your username or email address cannot include a space.'),
  },
  INVALID_CODE: {
    title: t('This code is not valid'),
    description: t('You must enter a reset code.'),
  },
  POSSIBLE_EMAIL_TYPEO: {
    title: t('Please confirm that this is your correct email address:'),
    description: t('You may have mistyped your email'),
  },
} satisfies Record<string, ValidationError>;

type Input = string | null | undefined;

/**
 * The patterns are reused between calls, so they must not have the `g` flag: `test` would then
 * continue from the previous match and give varying results.
 */
const contains = (pattern: RegExp) => (value: Input) => pattern.test(value ?? '');

// Password rules
export const validateLength = (value: Input) => (value ?? '').length >= 8;
/**
 * Only ASCII letters count, here and for uppercase, so an accented letter satisfies neither rule.
 */
export const validateLowercase = contains(/[a-z]/);
export const validateUppercase = contains(/[A-Z]/);
export const validateNumber = contains(/[0-9]/);
/** Any ASCII symbol except plus and equals. */
export const validateSpecialChar = contains(/[!-*,-/:-<>-@[-`{-~]/);
/** No white space at either end, and no line break anywhere. */
export const validateNoSpace = contains(/^\S.*\S$/);

/**
 * All the rules must hold, and the same error is returned whichever one fails, so their order
 * doesn't affect the result.
 */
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

/**
 * Only the space character is excluded; a tab or line break passes. The length limit is 128.
 */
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

/**
 * False also when either field is empty, so true means that both are filled in. The comparison is
 * case-sensitive: `Ana` and `ana` differ.
 */
export const validateUsernamePasswordDifferent = (username: Input, password: Input) =>
  Boolean(username && password) && username !== password;

/**
 * Null means only that there is no suspicion. A malformed address gives null as well, so this
 * doesn't replace `validateEmail`.
 */
export const validateEmailLevenshteinDistance = (email: Input) =>
  email && looksMistyped(email) ? ValidationErrors.POSSIBLE_EMAIL_TYPEO : null;

/**
 * Calls `onConfirm`, after a confirmation alert if the address looks mistyped. `onGoBack` is called when the user goes
 * back to correct it.
 */
export async function alertIfSuspectedEmailMistype(email: string, onConfirm: () => unknown, onGoBack?: () => void) {
  if (!validateEmailLevenshteinDistance(email)) {
    // Only this path waits for `onConfirm`. After an alert, the promise resolves without waiting
    // for the user's choice.
    await onConfirm();
    return;
  }
  // `onGoBack` is passed twice because pressing the button and dismissing the alert are separate
  // events.
  showAlert(
    t('Hmmm... something seems off to us'),
    t('Can you confirm this is your correct email address?\n{{emailString}}', { emailString: email }),
    [
      { text: t('Go Back'), style: 'cancel', onPress: onGoBack },
      { text: t("It's correct"), onPress: onConfirm },
    ],
    { cancelable: true, onDismiss: onGoBack },
  );
}
