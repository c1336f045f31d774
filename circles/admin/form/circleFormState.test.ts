/*
 * Checks the two rules behind the form's save button: whether the state differs from the circle,
 * and whether name and description are filled within their limits. Both tables override single
 * fields of one unchanged state.
 */
import { type CircleFormState, type CircleToEdit, createFormState, isComplete, isUpdated } from './circleFormState';

/**
 * The image is a local file, as it is after an upload, so the first case shows that such a file
 * isn't mistaken for a new photo.
 */
const circle: CircleToEdit = {
  __typename: 'Circle',
  id: 'circle-swimmers',
  name: 'Lake Swimmers',
  type: 'public',
  description: 'Cold water, warm soup',
  image: 'file:///picked.jpg',
  topicFocus: ['EXERCISE'],
  preferredLanguage: 'fi',
  geographicalArea: null,
  isMember: true,
  forumSettings: null,
  restrictions: null,
  subscription: null,
  owner: null,
  managingGroups: null,
  owningAccount: null,
  circleStats: null,
};
/**
 * Shares its topics array with `circle`. The case with equal topics passes a new array, which is
 * why it counts as a change.
 */
const unchanged = createFormState(circle);

test.each<[string, Partial<CircleFormState>, Partial<CircleToEdit>, boolean]>([
  ['nothing, after an upload that the server has yet to return', {}, {}, false],
  ['the name', { name: 'Ice Swimmers' }, {}, true],
  ['the same topics, saved again', { topicFocus: ['EXERCISE'] }, {}, true],
  ['a photo', { image: { uri: 'file:///new.jpg' } }, {}, true],
  ['a fast duration', { forumSettings: { ...unchanged.forumSettings, fastDuration: [16] } }, {}, true],
  ['a circle without a description', { description: '' }, { description: null }, true],
  ['a fee, which the server never changes', { subscriptionFeeCents: 900 }, {}, false],
])('%s: does it count as a change?', (_, changes, stored, expected) => {
  expect(isUpdated({ ...unchanged, ...changes }, { ...circle, ...stored })).toBe(expected);
});

// The values lie on both sides of each limit, and one text at a time is out of range.
test.each([
  [25, 500, true],
  [26, 500, false],
  [25, 501, false],
  [0, 1, false],
  [1, 0, false],
])('a name of %i and a description of %i characters', (name, description, expected) => {
  const texts = { name: 'n'.repeat(name), description: 'd'.repeat(description) };
  expect(isComplete({ ...unchanged, ...texts })).toBe(expected);
});
