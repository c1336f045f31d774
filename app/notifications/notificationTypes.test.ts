/*
 * Checks the pure rules of the notification list with tables of cases: which notifications apply
 * to this user and app, which are unread, and how a text is split around names.
 */
import { boldParts } from './boldParts';
import { type CountedNotification, isRelevantNotification, isUnread } from './notificationTypes';

const active = (circle: object | null) => ({ __typename: 'ActivePost', id: 'post', circle });
// A deleted post hides a private message but not a reply, because the reply rule looks at the
// circle of an active post and lets other posts through.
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
  expect(isRelevantNotification(notification as CountedNotification)).toBe(isRelevant);
});

const noon = new Date('2026-05-01T12:00:00Z');
// 14:00 at +02:00 is 12:00 UTC, the very moment of the last look, so it counts as read: the
// comparison is strict.
test.each([
  ['later than the last look', 'SurveyAssignedNotification', '2026-05-01T12:00:01Z', noon, true],
  ['from the moment of the last look', 'SurveyAssignedNotification', '2026-05-01T14:00:00+02:00', noon, false],
  ['of an older kind', 'TagInUpdateNotification', '2026-05-01T12:00:01Z', noon, false],
  ['of an older kind, before any look', 'TagInUpdateNotification', '2020-01-01T00:00:00Z', null, true],
] as const)('unread, %s', (_, __typename, time, lastReadAt, expected) => {
  expect(isUnread({ __typename, id: '1', time }, lastReadAt)).toBe(expected);
});

// The first row needs the names escaped for the regular expression. The second fails if 'Sleep' is
// tried first, as ' (v2)' would then fall outside the name.
test.each([
  [['Sleep (v2) + C++'], ['Answer ', 'Sleep (v2) + C++', ' now']],
  [
    ['Sleep', 'Sleep (v2)'],
    ['Answer ', 'Sleep (v2)', ' + C++ now'],
  ],
  [['', null, undefined], ['Answer Sleep (v2) + C++ now']],
])('names %j in bold', (names, parts) => expect(boldParts('Answer Sleep (v2) + C++ now', names)).toEqual(parts));
