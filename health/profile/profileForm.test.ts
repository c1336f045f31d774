/*
 * Checks the rules for a valid profile by changing a complete form one case at a time.
 */
import { isProfileValid } from './profileForm';

/**
 * Has no `base64Image`, as when the picture wasn't newly picked. That is valid, unlike an empty
 * one.
 */
const form = { displayName: '', givenName: 'Maya', familyName: 'Lindqvist', userSummary: 'Cook.', picture: 'maya.jpg' };
const ordinary = { isSocialAccount: false, isInPublicCircle: false };
const inPublicCircle = { ...ordinary, isInPublicCircle: true };

// The limit applies to the trimmed bio: 1000 letters and a space pass, 1001 letters don't.
test.each([
  ['complete', {}, inPublicCircle, true],
  ['without a bio and a picture', { userSummary: '', picture: '' }, ordinary, true],
  ['without a picture in a public circle', { picture: '' }, inPublicCircle, false],
  ['with a picture that has no content, in a public circle', { base64Image: '' }, inPublicCircle, false],
  ['with a blank name', { givenName: ' ' }, ordinary, false],
  ['with a blank name in a social account', { givenName: ' ' }, { ...ordinary, isSocialAccount: true }, true],
  ['with the longest bio', { userSummary: `${'a'.repeat(1000)} ` }, ordinary, true],
  ['with a longer bio', { userSummary: 'a'.repeat(1001) }, ordinary, false],
])('a profile %s is valid: %4$s', (_, changes, rules, expected) => {
  expect(isProfileValid({ ...form, ...changes }, rules)).toBe(expected);
});
