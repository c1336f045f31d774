import { randomUUID } from 'node:crypto';
import { GraphQLError } from 'graphql';
import type { NewPost, NewPrivatePost, PostFilter } from '@/graphql/schemaTypes.generated';
import type { Cloud } from '../cloud';
import type { Context, Resolvers } from '../graphql';
import { type PageArguments, pageByPlace, pageByTime, whole } from '../paging';
import type { Post } from '../rows';
import { reactionPicture } from './media';
import { mayReadCircle, membership } from './membership';
import { notify } from './notifications';
import { typedPost } from './postTypes';

const byCreation = ({ createdAt }: Post) => createdAt;
const conversation = (userIds: string[]) => [...new Set(userIds)].sort().join(' ');

function originalOf(cloud: Cloud, post: Post): Post {
  const parent = cloud.store.posts.get(post.parentId);
  return parent ? originalOf(cloud, parent) : post;
}

const mayRead = (context: Context, { circleId, parentId }: Pick<Post, 'circleId' | 'parentId'>) =>
  circleId ? mayReadCircle(context, circleId) : parentId.split(' ').includes(context.person.id);

function readablePost(context: Context, id: string): Post | undefined {
  const post = context.cloud.store.posts.get(id);
  return post && mayRead(context, post) ? post : undefined;
}

function pagesOf(posts: Post[], args: PageArguments, size?: number) {
  const { edges, pageInfo } = pageByTime(posts, byCreation, args, size);
  return { edges: edges.map(({ node }) => ({ node: typedPost(node) })), pageInfo };
}

/** Returns the new post's circle id, or throws if the user may not post there. */
function placeOf(context: Context, { parentType, parentId, priority, message }: NewPost): string {
  const { store } = context.cloud;
  const circleId = parentType === 'CIRCLE' ? parentId : store.posts.get(parentId)?.circleId;
  const circle = store.circles.get(circleId);
  const member = circle && membership(context.cloud, circle.id, context.person.id);
  if (!circle || !member) throw new GraphQLError('Only members can post');
  if (member.isAdmin) return circle.id;
  const { topLevelPost, comment } = circle.forumSettings.userSettings;
  if (priority === 'ANNOUNCEMENT' || !(parentType === 'CIRCLE' ? topLevelPost : comment)) {
    throw new GraphQLError('Only admins can post here');
  }
  checkLinks(context, circle.id, message ?? '');
  return circle.id;
}

function checkLinks({ cloud, person }: Context, circleId: string | undefined, message: string) {
  const circle = cloud.store.circles.get(circleId);
  if (!circle || circle.forumSettings.userSettings.includeLinks) return;
  if (/https?:\/\//i.test(message) && !membership(cloud, circle.id, person.id)?.isAdmin) {
    throw new GraphQLError('Unsafe link');
  }
}

function ownPost({ cloud, person }: Context, id: string): Post {
  const post = cloud.store.posts.get(id);
  if (post?.authorId !== person.id || post.systemGenerated) throw new GraphQLError('Only the author can change a post');
  return post;
}

const fields = {
  status: ({ deletedAt }: Post) => (deletedAt ? 'DELETED' : 'READY'),
  replyCount: ({ id }: Post, _: unknown, { cloud }: Context) => cloud.store.posts.where({ parentId: id }).length,
  originalPost: (post: Post, _: unknown, { cloud }: Context) => typedPost(originalOf(cloud, post)),
  replies: (post: Post, args: PageArguments, context: Context) =>
    pagesOf(mayRead(context, post) ? context.cloud.store.posts.where({ parentId: post.id }) : [], args),
  circle: ({ circleId }: Post, _: unknown, { cloud }: Context) => cloud.store.circles.get(circleId),
};

type ReactionArguments = { input: { postId: string; type: string } };
const reactionId = ({ input }: ReactionArguments, { person }: Context) => `${input.postId} ${person.id} ${input.type}`;

export const resolvers: Resolvers = {
  Query: {
    post: (_: unknown, { id }: { id: string }, context: Context) => typedPost(readablePost(context, id)),
    postsV2: (_: unknown, { filter, ...args }: { filter: PostFilter } & PageArguments, context: Context) => {
      const posts = context.cloud.store.posts
        .all()
        .filter((post) => post.parentId === post.circleId && mayRead(context, post))
        .filter((post) => !filter.parentId || post.parentId === filter.parentId)
        .filter((post) => !filter.priority || post.priority === filter.priority)
        .filter((post) => !filter.deletedStatus || (filter.deletedStatus === 'DELETED') === Boolean(post.deletedAt));
      return pagesOf(posts, args);
    },
    privatePosts: (_: unknown, { userIds, ...args }: { userIds: string[] } & PageArguments, context: Context) => {
      const parentId = conversation(userIds);
      return pagesOf(mayRead(context, { parentId }) ? context.cloud.store.posts.where({ parentId }) : [], args);
    },
    reactions: (
      _: unknown,
      { postId, type, ...args }: { postId: string; type: string } & PageArguments,
      context: Context,
    ) => pageByPlace(readablePost(context, postId) ? context.cloud.store.reactions.where({ postId, type }) : [], args),
    isFeatureDisabledForUser: (_: unknown, args: { user: string; feature: string }, { cloud }: Context) =>
      cloud.store.switchedOff.get(`${args.user} ${args.feature}`) !== undefined,
    isFeatureDisabledForUsers: (_: unknown, args: { users: string[]; feature: string }, { cloud }: Context) =>
      args.users.filter((user) => cloud.store.switchedOff.get(`${user} ${args.feature}`)),
  },

  Mutation: {
    createPost: (_: unknown, { input }: { input: { post: NewPost } }, context: Context) => {
      const { parentId, priority, message } = input.post;
      const { store } = context.cloud;
      const post = store.posts.put({
        id: randomUUID(),
        parentId,
        circleId: placeOf(context, input.post),
        priority: priority ?? 'STANDARD',
        message: message ?? '',
        authorId: context.person.id,
        createdAt: new Date().toISOString(),
      });
      notify.aboutPost(context, post);
      return { post };
    },
    createPrivatePost: (
      _: unknown,
      { input }: { input: { post: NewPrivatePost; userIds: string[] } },
      context: Context,
    ) => {
      const { cloud, person } = context;
      const parentId = conversation(input.userIds);
      const others = input.userIds.filter((id) => id !== person.id).map((id) => cloud.store.people.get(id));
      const isRefused = others.some(
        (other) =>
          !other ||
          other.blocked?.includes(person.id) ||
          person.blocked?.includes(other.id) ||
          cloud.store.switchedOff.get(`${other.id} PrivateMessages`),
      );
      if (isRefused || !mayRead(context, { parentId })) throw new GraphQLError('This person takes no messages');
      const post = cloud.store.posts.put({
        id: randomUUID(),
        parentId,
        priority: 'STANDARD',
        message: input.post.message ?? '',
        authorId: person.id,
        createdAt: new Date().toISOString(),
      });
      for (const other of others) if (other) notify.aboutMessage(context, post, other.id);
      return { post };
    },
    updatePostMessage: (_: unknown, { input }: { input: { id: string; newMessage: string } }, context: Context) => {
      const post = ownPost(context, input.id);
      if (post.deletedAt) throw new GraphQLError('There is no such post');
      checkLinks(context, post.circleId, input.newMessage);
      const changes = { message: input.newMessage, lastModifiedAt: new Date().toISOString() };
      return { post: context.cloud.store.posts.put({ ...post, ...changes }) };
    },
    deletePost: (_: unknown, { input }: { input: { id: string } }, context: Context) => {
      const { cloud } = context;
      return {
        post: cloud.store.posts.put({
          ...ownPost(context, input.id),
          message: '',
          deletedAt: new Date().toISOString(),
        }),
      };
    },
    reportInappropriatePost: (_: unknown, { input }: { input: { postId: string } }, context: Context) =>
      readablePost(context, input.postId) !== undefined,
    createReaction: (_: unknown, args: ReactionArguments, context: Context) => {
      const post = readablePost(context, args.input.postId);
      if (!post) throw new GraphQLError('There is no such post');
      if (post.circleId && !membership(context.cloud, post.circleId, context.person.id)) {
        throw new GraphQLError('Only members can react');
      }
      const id = reactionId(args, context);
      notify.aboutReaction(context, post, args.input.type);
      return { reaction: context.cloud.store.reactions.put({ id, userId: context.person.id, ...args.input }) };
    },
    undoReaction: (_: unknown, args: ReactionArguments, context: Context) => {
      const reaction = context.cloud.store.reactions.get(reactionId(args, context));
      if (reaction) context.cloud.store.reactions.remove(reaction.id);
      return { reaction };
    },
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
    attachmentsV2: () => whole([]),
    reactionTotals: ({ id }: Post, _: unknown, { cloud, person }: Context) => {
      const reactions = cloud.store.reactions.where({ postId: id });
      return [...new Set(reactions.map(({ type }) => type))].map((type) => {
        const same = reactions.filter((reaction) => reaction.type === type);
        return {
          type,
          url: reactionPicture(cloud.address, type),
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
