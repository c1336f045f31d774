/*
 * Checks, as tables of cases, which notifications are relevant to the user and how a text is cut
 * around the names to be set in bold.
 */
import { boldParts } from './boldParts';
import { type CountedNotification, isRelevantNotification } from './notificationTypes';

/**
 * A null circle stands for a post outside of circles.
 */
const active = (circle: object | null) => ({ __typename: 'ActivePost', id: 'post', circle });
test.each([
  ['for this app', { __typename: 'EngagementNotification', showInApps: ['Quorid'] }, true],
  ['for another app', { __typename: 'EngagementNotification', showInApps: ['Solvane'] }, false],
  ['for no app', { __typename: 'EngagementNotification', showInApps: null }, false],
  ['a message that was deleted', { __typename: 'PrivatePostNotification', post: { __typename: 'DeletedPost' } }, false],
  ['from a circle', { __typename: 'CircleAdminPostNotification', post: active({ isMember: true }) }, true],
  ['from a circle left since', { __typename: 'CircleAdminPostNotification', post: active({ isMember: false }) }, false],
  ['a reply outside of circles', { __typename: 'PostReplyNotification', replyPost: active(null) }, false],
  ['a reply deleted since', { __typename: 'PostReplyNotification', replyPost: { __typename: 'DeletedPost' } }, true],
])('%s', (_, notification, isRelevant) => {
  // The rows hold just the fields their case needs, hence the cast.
  expect(isRelevantNotification(notification as CountedNotification)).toBe(isRelevant);
});

// The first case has characters with a meaning in regular expressions. In the second the shorter
// name is given first, yet "Sleep (v2)" must be matched whole. In the third no usable name is
// left, so the text comes back as one part.
test.each([
  [['Sleep (v2) + C++'], ['Answer ', 'Sleep (v2) + C++', ' now']],
  [
    ['Sleep', 'Sleep (v2)'],
    ['Answer ', 'Sleep (v2)', ' + C++ now'],
  ],
  [['', null, undefined], ['Answer Sleep (v2) + C++ now']],
])('names %j in bold', (names, parts) => expect(boldParts('Answer Sleep (v2) + C++ now', names)).toEqual(parts));
