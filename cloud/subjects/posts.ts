/*
 * Serves circle posts, comments, private messages and reactions, all kept in the cloud's store. A
 * write first settles where the post belongs and whether the user may write there, then checks the
 * text, stores the post and notifies others. Private messages share the posts table: their
 * `parentId` is the conversation's id and they have no `circleId`, which is how the code tells
 * them apart. Reads go through the membership checks and leave through `typedPost`, so that
 * GraphQL can choose between active and deleted posts.
 */
import { randomUUID } from 'node:crypto';
import { GraphQLError } from 'graphql';
import { containsLink } from '@/common/markdown/markdownTree';
import type {
  FileUploadUrlInput,
  NewPost,
  NewPrivatePost,
  PostFilter,
  PrivatePostFileUploadUrlInput,
} from '@/graphql/schemaTypes.generated';
import { maxCommentLength, maxPostLength } from '@/social/composer/postText';
import type { Context, Resolvers } from '../graphql';
import { type PageArguments, pageByPlace, pageByTime } from '../paging';
import type { Post } from '../rows';
import { checkLength } from '../textLength';
import { t } from '../texts';
import { attach, attachmentsOf, statusOf } from './attachments';
import { reactionPicture } from './media';
import { mayReadPost, mayWriteInCircle, membership, readablePost, visibleCircle } from './membership';
import { notify } from './notifications';
import { originalOf, typedPost } from './postTypes';
import { offerUpload } from './uploads';

const byCreation = ({ createdAt }: Post) => createdAt;
/**
 * Sorting and removing duplicates gives the same id whoever writes first: ['elena', 'demo',
 * 'elena'] becomes 'demo elena'. Other code splits the id at spaces to get the people back, so a
 * user id must not contain one.
 */
const conversation = (userIds: string[]) => [...new Set(userIds)].sort().join(' ');

/**
 * The type name is added after paging, so only the posts on the page are copied.
 */
function pagesOf(posts: Post[], args: PageArguments, size?: number) {
  const { edges, pageInfo } = pageByTime(posts, byCreation, args, size);
  return { edges: edges.map(({ node }) => ({ node: typedPost(node) })), pageInfo };
}

/** Returns the circle of a new post's parent, or throws if the user is not a member. */
function circleOf({ cloud, person }: Context, { parentType, parentId }: Pick<NewPost, 'parentType' | 'parentId'>) {
  const post = parentType === 'CIRCLE' ? undefined : cloud.store.posts.get(parentId);
  // Nobody sees the replies to a deleted post or comment.
  if (post && originalOf(cloud, post).deletedAt)
    throw new GraphQLError(t('This post no longer exists. It may have been removed by the author.'));
  // Comes after the check on the whole thread, so a deleted top-level post gets the first message
  // even if a comment is being answered.
  if (post?.deletedAt) throw new GraphQLError(t('This comment has been deleted.'));
  // A reply takes its circle from the stored parent. A parent that is missing or belongs to a
  // private conversation yields no circle and ends in the refusal below.
  const circle = cloud.store.circles.get(parentType === 'CIRCLE' ? parentId : post?.circleId);
  const member = circle && membership(cloud, circle.id, person.id);
  if (!circle || !member) throw new GraphQLError('Only members can post');
  return { circle, isAdmin: member.isAdmin };
}

/** Returns the new post's circle id, or throws if the user may not post there. */
function placeOf(context: Context, post: NewPost): string {
  const { circle, isAdmin } = circleOf(context, post);
  // Admins skip all the forum settings below, announcements included.
  if (isAdmin) return circle.id;
  // A setting that is absent counts as allowed, so a circle without forum settings lets its
  // members post, comment and add images.
  const { topLevelPost = true, comment = true, includeImages = true } = circle.forumSettings?.userSettings ?? {};
  // Top-level posts and comments have separate switches: with `comment: false` alone, a member can
  // still start a thread but not answer in one.
  if (post.priority === 'ANNOUNCEMENT' || !(post.parentType === 'CIRCLE' ? topLevelPost : comment)) {
    throw new GraphQLError('Only admins can post here');
  }
  if (!includeImages && post.attachmentsV2?.some(({ type }) => type === 'IMAGE' || type === 'VIDEO')) {
    throw new GraphQLError('Only admins can post pictures here');
  }
  return circle.id;
}

/** Returns the conversation's id, or throws if the user may not write there, not even by editing an old message. */
function openConversation(context: Context, userIds: string[]): string {
  const { store } = context.cloud;
  const parentId = conversation(userIds);
  // One participant is enough to refuse the whole conversation: an unknown id, somebody who
  // blocked another participant, or somebody who switched private messages off. Blocks work both
  // ways, since the sender's own list is examined too.
  const isRefused = userIds.some((id) => {
    const user = store.people.get(id);
    return (
      !user || user.blocked?.some((other) => userIds.includes(other)) || store.switchedOff.get(`${id} PrivateMessages`)
    );
  });
  // One message covers all the reasons, so the sender doesn't learn which of them applied.
  if (isRefused || !mayReadPost(context, { parentId })) throw new GraphQLError('This person takes no messages');
  return parentId;
}

/** The links that count as harmful, in place of a safe-browsing service. */
const harmfulLink = /\bmalware\.example\b/i;

/** The composer may fill in the first line of a post, which doesn't count towards the limit. */
const filledInLine = /^\*\*.{1,200}\*\*\n/;

function checkMessage(
  { cloud, person }: Context,
  { parentId, circleId }: Pick<Post, 'parentId' | 'circleId'>,
  message: string,
) {
  // Stands in the check shared by new posts and edits, so a ban stops both.
  if (person.banned) throw new GraphQLError('User Banned');
  // A top-level post has its circle as parent. Comments and private messages don't, so they get
  // the lower comment limit.
  const isTopLevel = parentId === circleId;
  // Drops up to 205 characters: a bold text of at most 200, its four asterisks and the line break.
  // The link check below still sees the full message.
  const counted = isTopLevel ? message.replace(filledInLine, '') : message;
  checkLength(counted, isTopLevel ? maxPostLength : maxCommentLength);
  const circle = cloud.store.circles.get(circleId);
  const { includeLinks = true } = circle?.forumSettings?.userSettings ?? {};
  // Private messages have no circle and may contain links; in a circle that forbids them, admins
  // still may. Harmful links are refused in either case.
  const mayLink = !circle || includeLinks || membership(cloud, circle.id, person.id)?.isAdmin;
  if (harmfulLink.test(message) || (!mayLink && containsLink(message))) throw new GraphQLError('Unsafe link');
}

function storePost(context: Context, place: Pick<Post, 'parentId' | 'circleId' | 'priority'>, post: NewPrivatePost) {
  const message = post.message ?? '';
  // Must run before `attach` and `put`, so that a refused text leaves nothing stored.
  checkMessage(context, place, message);
  return context.cloud.store.posts.put({
    ...place,
    ...attach(context, post.attachmentsV2 ?? []),
    id: randomUUID(),
    message,
    authorId: context.person.id,
    createdAt: new Date().toISOString(),
  });
}

function ownPost({ cloud, person }: Context, id: string): Post {
  const post = cloud.store.posts.get(id);
  // A missing post has no author to compare, so it is refused here too, and callers can rely on
  // getting a post.
  if (post?.authorId !== person.id) throw new GraphQLError('Only the author can change a post');
  return post;
}

/**
 * Shared by `ActivePost` and `DeletedPost`, because a deleted post still shows its place, its
 * circle and its replies.
 */
const fields = {
  status: (post: Post) => (post.deletedAt ? 'DELETED' : statusOf(post)),
  // Deleted replies count as well, since they stay in the store under the same parent.
  replyCount: ({ id }: Post, _: unknown, { cloud }: Context) => cloud.store.posts.where({ parentId: id }).length,
  // The author of a comment can still delete it after leaving the circle, but no longer read the thread.
  originalPost: (post: Post, _: unknown, context: Context) =>
    typedPost(readablePost(context, originalOf(context.cloud, post).id)),
  replies: (post: Post, args: PageArguments, context: Context) =>
    pagesOf(mayReadPost(context, post) ? context.cloud.store.posts.where({ parentId: post.id }) : [], args),
  circle: ({ circleId }: Post, _: unknown, context: Context) => visibleCircle(context, circleId),
};

type ReactionArguments = { input: { postId: string; type: string } };
/**
 * The id is made of post, person and type, so a user can hold several types on one post but each
 * of them once. Creating and undoing must build it in the same way.
 */
const reactionId = ({ input }: ReactionArguments, { person }: Context) => `${input.postId} ${person.id} ${input.type}`;

/**
 * `RGI_Emoji` also covers emoji made of several code points, which needs the `v` flag. The anchors
 * rule out a second emoji or surrounding text.
 */
const oneEmoji = /^\p{RGI_Emoji}$/v;

/** Any other text would be shown on somebody else's post and in their notification, without a way to remove it. */
const isReactionType = ({ cloud }: Context, type: string) =>
  oneEmoji.test(type) || reactionPicture(cloud.origin, type) !== undefined;

export const resolvers: Resolvers = {
  Query: {
    post: (_: unknown, { id }: { id: string }, context: Context) => typedPost(readablePost(context, id)),
    postsV2: (_: unknown, { filter, ...args }: { filter: PostFilter } & PageArguments, context: Context) => {
      // Equal parent and circle ids mark a top-level post, which leaves out comments and private
      // messages. Filters that aren't set let everything through, but a `parentType` other than
      // 'CIRCLE' empties the list. With no `deletedStatus`, deleted posts are listed among the
      // others.
      const posts = context.cloud.store.posts
        .all()
        .filter((post) => post.parentId === post.circleId && mayReadPost(context, post))
        .filter(() => !filter.parentType || filter.parentType === 'CIRCLE')
        .filter((post) => !filter.parentId || post.parentId === filter.parentId)
        .filter((post) => !filter.priority || post.priority === filter.priority)
        .filter((post) => !filter.deletedStatus || (filter.deletedStatus === 'DELETED') === Boolean(post.deletedAt));
      return pagesOf(posts, args);
    },
    privatePosts: (_: unknown, { userIds, ...args }: { userIds: string[] } & PageArguments, context: Context) => {
      const parentId = conversation(userIds);
      // A conversation that the user may not read looks like an empty one instead of raising an
      // error.
      return pagesOf(mayReadPost(context, { parentId }) ? context.cloud.store.posts.where({ parentId }) : [], args);
    },
    reactions: (
      _: unknown,
      { postId, type, ...args }: { postId: string; type: string } & PageArguments,
      context: Context,
    ) => pageByPlace(readablePost(context, postId) ? context.cloud.store.reactions.where({ postId, type }) : [], args),
    isFeatureDisabledForUser: (_: unknown, args: { user: string; feature: string }, { cloud }: Context) =>
      cloud.store.switchedOff.get(`${args.user} ${args.feature}`) !== undefined,
    // Returns the ids of those users who switched the feature off, not one flag per user.
    isFeatureDisabledForUsers: (_: unknown, args: { users: string[]; feature: string }, { cloud }: Context) =>
      args.users.filter((user) => cloud.store.switchedOff.get(`${user} ${args.feature}`)),
  },

  Mutation: {
    createPost: (_: unknown, { input }: { input: { post: NewPost } }, context: Context) => {
      const { parentId, priority } = input.post;
      // `placeOf` throws before anything is stored, and the circle id comes from it, not from the
      // input.
      const place = { parentId, circleId: placeOf(context, input.post), priority: priority ?? 'STANDARD' };
      const post = storePost(context, place, input.post);
      notify.aboutPost(context, post);
      return { post };
    },
    createPrivatePost: (
      _: unknown,
      { input }: { input: { post: NewPrivatePost; userIds: string[] } },
      context: Context,
    ) => {
      const parentId = openConversation(context, input.userIds);
      const post = storePost(context, { parentId, priority: 'STANDARD' }, input.post);
      // Splitting the id instead of using the input notifies each participant once, even if
      // `userIds` names somebody twice.
      for (const userId of parentId.split(' ')) notify.aboutMessage(context, post, userId);
      return { post };
    },
    fileUploadUrl: (_: unknown, { input }: { input: FileUploadUrlInput }, context: Context) => {
      // Called for its errors alone: somebody outside the circle gets no upload URL, nor does a
      // reply to a deleted post.
      circleOf(context, input);
      return offerUpload(context, input.fileType);
    },
    privatePostFileUploadUrl: (_: unknown, { input }: { input: PrivatePostFileUploadUrlInput }, context: Context) => {
      openConversation(context, input.userIds);
      return offerUpload(context, input.fileType);
    },
    updatePostMessage: (_: unknown, { input }: { input: { id: string; newMessage: string } }, context: Context) => {
      const post = ownPost(context, input.id);
      if (post.deletedAt) throw new GraphQLError('There is no such post');
      if (post.systemGenerated) throw new GraphQLError('This post cannot be edited');
      // Without a circle the post is a private message, and its `parentId` holds the participants'
      // ids. Running the check again means that a block set after the message was sent also stops
      // edits.
      if (!post.circleId) openConversation(context, post.parentId.split(' '));
      else if (!mayWriteInCircle(context, post.circleId)) throw new GraphQLError('Only members can post');
      checkMessage(context, post, input.newMessage);
      const changes = { message: input.newMessage, lastModifiedAt: new Date().toISOString() };
      return { post: context.cloud.store.posts.put({ ...post, ...changes }) };
    },
    deletePost: (_: unknown, { input }: { input: { id: string } }, context: Context) => {
      // The explicit `undefined` values overwrite the files and the event when spread over the
      // post. The id, parent and author remain, so replies keep their thread.
      const erased = { message: '', files: undefined, event: undefined, deletedAt: new Date().toISOString() };
      return { post: context.cloud.store.posts.put({ ...ownPost(context, input.id), ...erased }) };
    },
    reportInappropriatePost: (_: unknown, { input }: { input: { postId: string } }, context: Context) =>
      readablePost(context, input.postId) !== undefined,
    createReaction: (_: unknown, args: ReactionArguments, context: Context) => {
      const post = readablePost(context, args.input.postId);
      // A deleted post can still be readable, so `deletedAt` needs its own test.
      if (!post || post.deletedAt) throw new GraphQLError('There is no such post');
      if (!isReactionType(context, args.input.type)) throw new GraphQLError('There is no such emoji');
      if (post.circleId && !mayWriteInCircle(context, post.circleId)) {
        throw new GraphQLError('Only members can react');
      }
      const id = reactionId(args, context);
      // Has to look before the `put` below, which would make the reaction exist. Repeating a
      // reaction then stores the same id again without a second notification.
      if (!context.cloud.store.reactions.get(id)) notify.aboutReaction(context, post, args.input.type);
      return { reaction: context.cloud.store.reactions.put({ id, userId: context.person.id, ...args.input }) };
    },
    undoReaction: (_: unknown, args: ReactionArguments, context: Context) => {
      // The id contains the user's own id, so nobody can remove another person's reaction. If
      // there was none, nothing changes and `reaction` is undefined.
      const reaction = context.cloud.store.reactions.get(reactionId(args, context));
      if (reaction) context.cloud.store.reactions.remove(reaction.id);
      return { reaction };
    },
    // The mere presence of a record means that the feature is off. Any status other than
    // 'DISABLED' removes it, and `openConversation` looks up the same kind of key for
    // 'PrivateMessages'.
    setFeatureStatusForUser: (_: unknown, args: { feature: string; status: string }, { cloud, person }: Context) => {
      const id = `${person.id} ${args.feature}`;
      if (args.status === 'DISABLED') cloud.store.switchedOff.put({ id });
      else cloud.store.switchedOff.remove(id);
      return args;
    },
  },

  ActivePost: {
    ...fields,
    author: ({ authorId }: Post, _: unknown, { cloud }: Context) => cloud.store.people.get(authorId),
    systemGenerated: ({ systemGenerated }: Post) => systemGenerated ?? false,
    attachments: () => [],
    attachmentsV2: (post: Post, _: unknown, { cloud }: Context) => attachmentsOf(cloud, post),
    reactionTotals: ({ id }: Post, _: unknown, { cloud, person }: Context) => {
      const reactions = cloud.store.reactions.where({ postId: id });
      // Types appear in the order in which they first occur: reactions A, B, A give A with a count
      // of 2, then B with 1.
      return [...new Set(reactions.map(({ type }) => type))].map((type) => {
        const same = reactions.filter((reaction) => reaction.type === type);
        return {
          type,
          url: reactionPicture(cloud.origin, type),
          count: same.length,
          userHasReacted: same.some(({ userId }) => userId === person.id),
        };
      });
    },
  },
  DeletedPost: fields,
  Reaction: {
    author: ({ userId }: { userId: string }, _: unknown, { cloud }: Context) => cloud.store.people.get(userId),
  },
};
