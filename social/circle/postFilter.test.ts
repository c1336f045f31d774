/*
 * Checks which posts the filter keeps, and what it does to their replies. The first test changes
 * one property of a passing post per case; the second calls one filter twice to compare object
 * identity.
 */
import { createPostFilter } from './postFilter';

const post = { __typename: 'ActivePost', message: 'Hello', author: { isBlocking: false }, replyCount: 0 };
const features = { weeklyCircleWinnersPosts: false, challengesScreen: false };

// A row holds the title, the changes to the post, the features turned on and whether the post
// stays. Each feature hides only its own kind of post.
test.each([
  ['without text', { message: '' }, {}, true],
  ['with a null message', { message: null }, {}, false],
  ['that was deleted', { __typename: 'DeletedPost' }, {}, false],
  ['by somebody who blocks the user', { author: { isBlocking: true } }, {}, false],
  ['by somebody who may block the user', { author: { isBlocking: null } }, {}, false],
  ['about a challenge', { content: { challenge: {} } }, { weeklyCircleWinnersPosts: true }, true],
  ['about a challenge that has its own screen', { content: { challenge: {} } }, { challengesScreen: true }, false],
  ['about winners', { content: { weeklyCircleWinners: {} } }, { challengesScreen: true }, true],
  [
    'about winners, who have their own screen',
    { content: { weeklyCircleWinners: {} } },
    { weeklyCircleWinnersPosts: true },
    false,
  ],
])('a post %s', (_, changes, flags, isShown) => {
  expect(createPostFilter({ ...features, ...flags })([{ ...post, ...changes }])).toHaveLength(isShown ? 1 : 0);
});

test('hidden comments lower the count, and the changed post stays the same object', () => {
  const shown = { node: post };
  // Two of the five replies are fetched and one of them is hidden, so the count becomes 5 - 1 = 4.
  const commented = { ...post, replyCount: 5, replies: { edges: [{ node: { ...post, message: null } }, shown] } };
  const filter = createPostFilter(features);
  const [result] = filter([commented]);
  expect(result).toMatchObject({ replyCount: 4, replies: { edges: [shown] } });
  expect(filter([commented, post])[0]).toBe(result);
});
