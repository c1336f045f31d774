/*
 * Sorts notifications by their GraphQL type name and decides which ones matter to the user. The
 * lists of names say what is known and what is shown, and the guards narrow a notification to its
 * type so that the rules below can read that type's own fields. A row is shown when its type is on
 * the relevant list and isRelevantNotification accepts it, while isUnread separately compares its
 * time with the user's last look.
 */
import { currentApp } from '@/core/config';
import type { BasicNotificationFragment, NotificationsCountQueryQuery } from './notifications.generated';

export type Notification = BasicNotificationFragment;
export type NotificationType = Notification['__typename'];
/** A notification with only the fields that the unread count query selects. */
export type CountedNotification = NonNullable<
  NotificationsCountQueryQuery['notificationsForUser']
>['edges'][number]['node'];

/**
 * A type that is missing here is never unread once the user has a last-read time, so a new type
 * has to be added for its notifications to count.
 */
export const knownNotifications: readonly NotificationType[] = [
  'SurveyAssignedNotification',
  'OpenPillarNotification',
  'EngagementNotification',
  'SubscribedToCircleNotification',
  'InappropriatePostNotification',
  'PostReplyNotification',
  'ReactionNotification',
  'CircleAdminPostNotification',
  'FollowerNotification',
  'WeeklyWinnersPostNotification',
  'PrivatePostNotification',
  'ChallengeStartedPostNotification',
  'ChallengeWinnersPostNotification',
  'ChallengeRaffleWinnersPostNotification',
];

/** Legacy types that the server may still send. */
export const unknownNotifications: readonly NotificationType[] = [
  'SentPrivateUpdateNotification',
  'TagInUpdateNotification',
  'UpdateCommentNotification',
  'UpdateLikeNotification',
];

/** The types that this app lists and counts. */
export const RELEVANT_NOTIFICATION_TYPES: readonly NotificationType[] = [
  'SurveyAssignedNotification',
  'CircleAdminPostNotification',
  'PostReplyNotification',
  'EngagementNotification',
];

/**
 * Builds a type guard for one or more type names. The guard narrows whichever union it's given, so
 * it serves both full notifications and the smaller ones of the count query.
 */
const hasType =
  <Type extends NotificationType>(...types: Type[]) =>
  <Node extends { __typename: string }>(notification: Node): notification is Extract<Node, { __typename: Type }> =>
    types.some((type) => type === notification.__typename);

export const isSurveyAssignedNotification = hasType('SurveyAssignedNotification');
export const isEngagementNotification = hasType('EngagementNotification');
export const isOpenPillarNotification = hasType('OpenPillarNotification');
export const isSubscribedToCircleNotification = hasType('SubscribedToCircleNotification');
export const isReportInappropriateContentNotification = hasType('InappropriatePostNotification');
export const isPostReplyNotification = hasType('PostReplyNotification');
export const isCircleAdminPostNotification = hasType('CircleAdminPostNotification');
export const isPrivatePostNotification = hasType('PrivatePostNotification');
export const isReactionNotification = hasType('ReactionNotification');
export const isFollowerNotification = hasType('FollowerNotification');
export const isWeeklyWinnersPostNotification = hasType('WeeklyWinnersPostNotification');
export const isChallengePostNotification = hasType(
  'ChallengeStartedPostNotification',
  'ChallengeWinnersPostNotification',
  'ChallengeRaffleWinnersPostNotification',
);

/** Whether the notification still applies to this user and app. It doesn't after leaving its circle, for example. */
export function isRelevantNotification(notification: CountedNotification): boolean {
  // A missing list of apps means no app, so the notification is left out.
  if (isEngagementNotification(notification)) return notification.showInApps?.includes(currentApp()) ?? false;
  if (isPrivatePostNotification(notification)) return notification.post?.__typename !== 'DeletedPost';
  if (isCircleAdminPostNotification(notification)) {
    const { post } = notification;
    // An active post needs a circle that the user hasn't left. Just an explicit false counts as
    // having left: an isMember of null passes, and so does a post that is deleted or missing.
    return post?.__typename !== 'ActivePost' || (post.circle !== null && post.circle.isMember !== false);
  }
  if (isPostReplyNotification(notification)) {
    const { replyPost } = notification;
    // Here the presence of a circle decides, and its isMember isn't read. The test is against
    // null, so a circle that is undefined would pass.
    return replyPost?.__typename !== 'ActivePost' || replyPost.circle !== null;
  }
  return true;
}

/** If the user has never opened the list, everything is unread, even types that this version doesn't know. */
export const isUnread = ({ __typename, time }: CountedNotification, lastReadAt: Date | null) =>
  !lastReadAt || (knownNotifications.includes(__typename) && time !== null && new Date(time) > lastReadAt);

/** The person that the notification is about. */
export function getUser(notification: Notification) {
  // For a reply this picks the reply itself and not the post it answers, so the person returned is
  // the one who replied.
  const isAboutPost = isCircleAdminPostNotification(notification) || isPrivatePostNotification(notification);
  const post = isAboutPost
    ? notification.post
    : isPostReplyNotification(notification)
      ? notification.replyPost
      : undefined;
  // Callers must handle null: it stands for a deleted or missing post and for types without a post
  // here.
  return post?.__typename === 'ActivePost' ? post.author : null;
}
