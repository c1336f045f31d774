/*
 * Checks each validator by whether it returns null, then the edit distance, and finally the alert
 * for a suspicious address. The alert is driven through fake dialogs, which record what was shown
 * and let the test press a button or dismiss it.
 */
import { shownDialogs } from '@/platform/views/dialogs.fake';
import { levenshteinDistance } from './emailAddress';
import {
  alertIfSuspectedEmailMistype,
  validateEmail,
  validateEmailLevenshteinDistance,
  validatePassword,
  validateResetCode,
  validateSpecialChar,
  validateUsername,
  validateUsernameOrEmail,
  validateUsernamePasswordDifferent,
} from './inputValidation';

/**
 * Exactly the longest user name that is accepted; one more character is too many.
 */
const long = 'a'.repeat(128);

// A space inside a password is fine, but not at an end, where a no-break space counts as white
// space too. `Secre1!` fails for having seven characters, and `Secret1+` because the plus sign
// doesn't count as a special character.
test.each([
  ['Secret1!', true],
  ['Secret 1!', true],
  ['Secret1+', false],
  ['Secret1=', false],
  ['Secre1!', false],
  ['secret1!', false],
  ['SECRET1!', false],
  ['Secrets!', false],
  [' Secret1!', false],
  ['Secret1!\u00a0', false],
  ['Sec\nret1!', false],
  ['', true],
])('password %j is acceptable: %s', (password, acceptable) => {
  expect(validatePassword(password) === null).toBe(acceptable);
});

test('every printable symbol but plus and equals is a special character', () => {
  // Codes 32 to 126 run from the space to the tilde, so the space, letters and digits are also
  // shown not to count.
  const printable = Array.from({ length: 95 }, (_, index) => String.fromCharCode(32 + index));
  expect(printable.filter(validateSpecialChar).join('')).toBe('!"#$%&\'()*,-./:;<>?@[\\]^_`{|}~');
});

test.each([
  ['ana@example.org', true],
  ['ana.b+c_d-e@mail.example.org', true],
  ['ana@example.o', false],
  ['ana@example', false],
  ['ana..b@example.org', false],
  ['.ana@example.org', false],
  ['ana@example.org ', false],
  ['ana@example.org\n', false],
  ['', true],
])('e-mail address %j is acceptable: %s', (address, acceptable) => {
  expect(validateEmail(address) === null).toBe(acceptable);
});

// A tab is accepted because only the space character is excluded. The last address is too long for
// a user name but still passes as an e-mail address.
test.each([
  // value, as a user name, as a user name or e-mail address
  ['', true, false],
  ['ana', true, true],
  ['ana b', false, false],
  ['ana\t', true, true],
  [long, true, true],
  [`${long}a`, false, false],
  ['ana@example.org', false, true],
  [`${long}@example.org`, false, true],
])('user name %j', (value, isUsername, isEither) => {
  expect(validateUsername(value) === null).toBe(isUsername);
  expect(validateUsernameOrEmail(value) === null).toBe(isEither);
});

test('the reset code is required', () => {
  expect(validateResetCode('')).not.toBeNull();
  expect(validateResetCode('1')).toBeNull();
});

test('the user name and password must differ', () => {
  expect(validateUsernamePasswordDifferent('Ana', 'ana')).toBe(true);
  expect(validateUsernamePasswordDifferent('ana', 'ana')).toBe(false);
  expect(validateUsernamePasswordDifferent('', 'ana')).toBe(false);
});

// For `aba` and `bab`, removing the first letter and adding one at the end takes 2 edits, where
// replacing letter by letter would take 3.
test.each([
  ['aba', 'bab', 2],
  ['', 'abc', 3],
  ['kitten', 'sitting', 3],
])('%j and %j are %i edits apart', (from, to, distance) => {
  expect(levenshteinDistance(from, to)).toBe(distance);
});

// Swapped letters, as in `gmial.com`, cost two substitutions, which is just within the limit. Case
// matters, so `Gmail.com` is one edit away from `gmail.com`.
test.each([
  ['gmail.com', false],
  ['gmial.com', true],
  ['gmal.com', true],
  ['Gmail.com', true],
  ['example.org', false],
])('a domain typed as %s looks mistyped: %s', (domain, suspicious) => {
  expect(validateEmailLevenshteinDistance(`ana@${domain}`) !== null).toBe(suspicious);
});

test('a suspicious address is confirmed first', async () => {
  const proceed = jest.fn();
  await alertIfSuspectedEmailMistype('ana@example.org', proceed);
  expect(proceed).toHaveBeenCalledTimes(1);

  const goBack = jest.fn();
  await alertIfSuspectedEmailMistype('ana@gmial.com', proceed, goBack);
  expect(shownDialogs.at(-1)?.message).toContain('ana@gmial.com');
  shownDialogs.at(-1)?.press('Go Back');
  shownDialogs.at(-1)?.dismiss();
  // Pressing the button and dismissing the dialog each count once, and neither may confirm the
  // address.
  expect(goBack).toHaveBeenCalledTimes(2);
  expect(proceed).toHaveBeenCalledTimes(1);

  // The callback for going back is optional.
  await alertIfSuspectedEmailMistype('ana@gmial.com', proceed);
  shownDialogs.at(-1)?.press("It's correct");
  expect(proceed).toHaveBeenCalledTimes(2);
});
