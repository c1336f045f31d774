/*
 * Stores notifications when someone posts, writes a message or reacts, and serves them to the
 * person they are for. The methods of notify choose the recipients and the text, and they all end
 * in notifyUser, which writes the row. Texts are stored as templates with their values beside
 * them, and shown fills them in when the list is read. Access is also checked at reading time and
 * not when the row is written, so a notification can disappear from the list once its reader loses
 * access to a post.
 */
import { randomUUID } from 'node:crypto';
import type { Context, Resolvers } from '../graphql';
import { type PageArguments, pageByTime } from '../paging';
import type { Notification, Post } from '../rows';
import { t, translated, withValues } from '../texts';
import { readablePost, visibleCircle } from './membership';
import { typedPost } from './postTypes';

/**
 * Callers leave out the id, the user and the time, which notifyUser adds to every row.
 */
type News = Omit<Notification, 'id' | 'userId' | 'time'> & { __typename: string; fullText: string };

/** Users aren't notified of their own actions. */
function notifyUser({ cloud, person }: Context, userId: string | undefined, news: News) {
  // A missing recipient is skipped as well, so callers need not check for one.
  if (!userId || userId === person.id) return;
  cloud.store.notifications.put({ ...news, id: randomUUID(), userId, time: new Date().toISOString() });
}

const texts = {
  reply: t('{{name}} replied to you in {{circle}}'),
  announcement: t('{{name}} posted an announcement in {{circle}}'),
  message: t('{{name}} sent you a message'),
  reaction: t('{{name}} reacted with {{type}}'),
};

/** In the language of whoever reads it. */
function shown(notification: Notification) {
  const surveyName = translated(notification.surveyName);
  // The stored values come last, so a value named survey would replace the translated survey name.
  const fullText = withValues(translated(notification.fullText), {
    survey: String(surveyName),
    ...notification.values,
  });
  return { ...notification, surveyName, fullText };
}

const nameOf = ({ person }: Context) => `${person.givenName} ${person.familyName}`;

export const notify = {
  aboutPost(context: Context, post: Post) {
    const { store } = context.cloud;
    const circle = store.circles.get(post.circleId);
    // The parent of a comment is a post, but the parent of a post in the circle itself is the
    // circle. No post is then found, and nobody is told of a reply.
    const parent = store.posts.get(post.parentId);
    if (parent) {
      notifyUser(context, parent.authorId, {
        __typename: 'PostReplyNotification',
        fullText: texts.reply,
        values: { name: nameOf(context), circle: circle?.name ?? '' },
        postId: parent.id,
        replyPostId: post.id,
        replyPostUserId: post.authorId,
      });
    }
    // This check comes after the reply, so an announcement that is also a reply leads to both
    // kinds. The author of the parent post, if a member, then gets two notifications.
    if (post.priority !== 'ANNOUNCEMENT') return;
    // The author is among these members too, but notifyUser leaves them out.
    for (const { userId } of store.circleMembers.where({ circleId: post.circleId })) {
      notifyUser(context, userId, {
        __typename: 'CircleAdminPostNotification',
        fullText: texts.announcement,
        values: { name: nameOf(context), circle: circle?.name ?? '' },
        postId: post.id,
        circleId: post.circleId,
        authorId: post.authorId,
      });
    }
  },
  // The caller names the recipient, since a private message has no circle whose members could be
  // looked up.
  aboutMessage: (context: Context, post: Post, userId: string) =>
    notifyUser(context, userId, {
      __typename: 'PrivatePostNotification',
      fullText: texts.message,
      values: { name: nameOf(context) },
      postId: post.id,
    }),
  aboutReaction: (context: Context, post: Post, type: string) =>
    notifyUser(context, post.authorId, {
      __typename: 'ReactionNotification',
      fullText: texts.reaction,
      values: { name: nameOf(context), type },
      postId: post.id,
      notificationUserId: context.person.id,
    }),
};

/** Whoever leaves a circle also loses the notifications about posts that only members can read. */
const isAboutHiddenPost = (context: Context, { postId, replyPostId }: Notification) =>
  [postId, replyPostId].some((id) => context.cloud.store.posts.get(id) && !readablePost(context, id));

/**
 * Makes a resolver for one of the two post fields. A post that is gone and a post that the reader
 * may not see look the same here, as readablePost gives undefined for both.
 */
const postOf = (field: 'postId' | 'replyPostId') => (notification: Notification, _: unknown, context: Context) =>
  typedPost(readablePost(context, notification[field]));
const circle = ({ circleId }: Notification, _: unknown, context: Context) => visibleCircle(context, circleId);

export const resolvers: Resolvers = {
  Query: {
    notificationsForUser: (
      _: unknown,
      { include, ...args }: PageArguments & { include?: { weeklyWinners?: boolean } },
      context: Context,
    ) => {
      // All filters run before paging, so hidden notifications leave no gaps in a page. Weekly
      // winners are left out unless the client asks for them, and the texts are only filled in for
      // rows that remain.
      const own = context.cloud.store.notifications
        .where({ userId: context.person.id })
        .filter(({ __typename }) => include?.weeklyWinners || __typename !== 'WeeklyWinnersPostNotification')
        .filter((notification) => !isAboutHiddenPost(context, notification))
        .map(shown);
      return pageByTime(own, ({ time }) => time, args);
    },
  },
  Mutation: {
    // An unknown id and the id of another user's notification both give false, and nothing is
    // removed.
    deleteNotification: (_: unknown, { id }: { id: string }, { cloud, person }: Context) =>
      cloud.store.notifications.get(id)?.userId === person.id && cloud.store.notifications.remove(id),
  },
  SubscribedToCircleNotification: { circle },
  InappropriatePostNotification: { post: postOf('postId') },
  PostReplyNotification: { post: postOf('postId'), replyPost: postOf('replyPostId') },
  ReactionNotification: { post: postOf('postId') },
  CircleAdminPostNotification: { post: postOf('postId') },
  PrivatePostNotification: { post: postOf('postId') },
};
