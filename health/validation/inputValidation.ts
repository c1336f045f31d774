/*
 * Checks what a user typed into a form field and picks the text to show for it. The field
 * validators return null for an accepted value or an entry of one shared table of messages, while
 * the password parts return booleans that the password validator combines. The table is translated
 * while this module loads, so translations have to be ready before the first import. The
 * mistyped-address check is a question rather than a refusal: its alert lets the user go on.
 */
import { t } from '@/core/i18n';
import { showAlert } from '@/platform/dialogs';
import { isEmailAddress, looksMistyped } from './emailAddress';

export type ValidationError = { title: string; description: string };

const sampleAddress = 'name@example.com';

/**
 * The texts are looked up once, at load, so a later change of language doesn't reach them.
 * `satisfies` checks each entry's shape and still keeps the exact keys, so a misspelt key fails to
 * compile.
 */
export const ValidationErrors = {
  INVALID_PASSWORD: {
    title: t('#', { defaultValue: 'This is not a valid password.' }),
    description: t('#', {
      defaultValue:
        'For your protection, we have the following password policy:\n\nPasswords\n-Must be at least 8 characters long\n-Must contain upper and lowercase letters\n-Must contain one or more numbers\n-Must contain one or more special characters (not including the = or + signs)\n-May not begin or end with an empty space.',
    }),
  },
  PASSWORD_MATCH: {
    title: t('#', { defaultValue: 'Passwords must match.' }),
    description: t('#', { defaultValue: 'Password Confirmation must match new password.' }),
  },
  INVALID_USERNAME: {
    title: t('#', { defaultValue: 'This is not a valid username.' }),
    description: t('#', { defaultValue: 'Username cannot include a space and cannot be an email address.' }),
  },
  INVALID_USERNAME_OR_EMAIL: {
    title: t('#', { defaultValue: 'This is not a valid email address or username.' }),
    description: t('#', { defaultValue: 'Usernames and Email Address cannot contain empty space characters.' }),
  },
  INVALID_EMAIL: {
    title: t('#', { defaultValue: 'This is not a valid email address.' }),
    description: t('#', {
      defaultValue: "Please make sure it looks like '{{address}}'. Also, email addresses cannot include a space.",
      address: sampleAddress,
    }),
  },
  INVALID_LOGIN: {
    title: t('#', { defaultValue: 'This is not a valid email address or username.' }),
    description: t('#', { defaultValue: 'Your username or email address cannot include a space.' }),
  },
  INVALID_CODE: {
    title: t('#', { defaultValue: 'This code is not valid' }),
    description: t('#', { defaultValue: 'You must enter a reset code.' }),
  },
  POSSIBLE_EMAIL_TYPEO: {
    title: t('#', { defaultValue: 'Please confirm that this is your correct email address:' }),
    description: t('#', { defaultValue: 'You may have mistyped your email' }),
  },
} satisfies Record<string, ValidationError>;

type Input = string | null | undefined;

/**
 * Null and undefined are tested as empty text. The pattern is shared between calls, so it must not
 * have the `g` or `y` flag: `test` would then start from where the last match ended.
 */
const contains = (pattern: RegExp) => (value: Input) => pattern.test(value ?? '');

// What a password is made of.
export const validateLength = (value: Input) => (value ?? '').length >= 8;
/**
 * ASCII letters only, here and for uppercase: in "É1234567" neither rule finds a letter.
 */
export const validateLowercase = contains(/[a-z]/);
export const validateUppercase = contains(/[A-Z]/);
export const validateNumber = contains(/[0-9]/);
/** Any sign on the keyboard but the plus and the equals sign. */
export const validateSpecialChar = contains(/[!-*,-/:-<>-@[-`{-~]/);
/** No white space at either end, and no line break anywhere. */
export const validateNoSpace = contains(/^\S.*\S$/);

/**
 * A password has to pass them all, so the order doesn't affect the result. "Abcdef1!" passes with
 * exactly 8 characters; "Abcdef1=" fails, because the equals sign doesn't count as special.
 */
const passwordRules = [
  validateLength,
  validateLowercase,
  validateUppercase,
  validateNumber,
  validateSpecialChar,
  validateNoSpace,
];

// What a field holds. An empty field counts as valid unless stated: the screen knows whether it needs a value.
export const validatePassword = (value: Input) =>
  !value || passwordRules.every((isKept) => isKept(value)) ? null : ValidationErrors.INVALID_PASSWORD;

/**
 * Between 1 and 128 characters, none of them a space.
 */
const isUsername = (value: string) => /^[^ ]{1,128}$/.test(value);

export const validateUsername = (value: Input) =>
  !value || (isUsername(value) && !isEmailAddress(value)) ? null : ValidationErrors.INVALID_USERNAME;

/** An empty field is refused. */
export const validateUsernameOrEmail = (value: Input) =>
  value && (isUsername(value) || isEmailAddress(value)) ? null : ValidationErrors.INVALID_USERNAME_OR_EMAIL;

export const validateEmail = (value: Input) =>
  !value || isEmailAddress(value) ? null : ValidationErrors.INVALID_EMAIL;

/** An empty field is refused. */
export const validateResetCode = (value: Input) => (value ? null : ValidationErrors.INVALID_CODE);

/**
 * False also when either value is missing, so false doesn't prove that they are equal. The
 * comparison is case-sensitive.
 */
export const validateUsernamePasswordDifferent = (username: Input, password: Input) =>
  Boolean(username && password) && username !== password;

export const validateEmailLevenshteinDistance = (email: Input) =>
  email && looksMistyped(email) ? ValidationErrors.POSSIBLE_EMAIL_TYPEO : null;

/** Goes on with `onConfirm`, after a question when the address looks mistyped. */
export async function alertIfSuspectedEmailMistype(email: string, onConfirm: () => unknown) {
  if (!validateEmailLevenshteinDistance(email)) {
    // Awaited, so a failure of `onConfirm` rejects the caller's promise.
    await onConfirm();
    return;
  }
  // Here the promise resolves without waiting for the answer. Follow-up work belongs in
  // `onConfirm`, which "Go Back" doesn't call.
  showAlert(
    t('#', { defaultValue: 'Hmmm... something seems off to us' }),
    t('#', {
      defaultValue: 'Can you confirm this is your correct email address?\n{{emailString}}',
      emailString: email,
    }),
    [
      { text: t('#', { defaultValue: 'Go Back' }), style: 'cancel' },
      { text: t('#', { defaultValue: "It's correct" }), onPress: onConfirm },
    ],
  );
}
