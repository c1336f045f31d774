import type { Cloud } from '../cloud';
import type { Context } from '../graphql';
import type { Circle, Post } from '../rows';

// Who may do what in a circle. Every resolver that returns or changes something of a circle asks here.

export const membership = ({ store }: Cloud, circleId: string | undefined, userId: string) =>
  store.circleMembers.get(`${circleId} ${userId}`);

const isMember = ({ cloud, person }: Context, circleId: string | undefined) =>
  membership(cloud, circleId, person.id) !== undefined;

const isOpen = ({ type, restrictions = {}, subscription }: Circle) =>
  type === 'public' && !subscription?.fee && !Object.values(restrictions).some(Boolean);

/** The circle, if the user may see that it exists, what it is about and who runs it. */
export function visibleCircle(context: Context, id: string | undefined): Circle | undefined {
  const circle = context.cloud.store.circles.get(id);
  return circle && (circle.type === 'public' || isMember(context, id)) ? circle : undefined;
}

/**
 * Whether the user may read the circle's posts, and see its members with their fasts and points. Only a public circle
 * without requirements or a fee is open to all.
 */
export function mayReadCircle(context: Context, id: string | undefined) {
  const circle = context.cloud.store.circles.get(id);
  return circle !== undefined && (isOpen(circle) || isMember(context, id));
}

/** Whether the user may post, comment and react in the circle, or edit what they have written there. */
export const mayWriteInCircle = isMember;

/** A user's running fast, points and mood are visible to anyone who may read one of that user's circles. */
export const maySeeProgress = (context: Context, userId: string) =>
  userId === context.person.id ||
  context.cloud.store.circleMembers.where({ userId }).some(({ circleId }) => mayReadCircle(context, circleId));

/** A private message has no circle. Its parent is the conversation, which names both users. */
export const mayReadPost = (context: Context, { circleId, parentId }: Pick<Post, 'circleId' | 'parentId'>) =>
  circleId ? mayReadCircle(context, circleId) : parentId.split(' ').includes(context.person.id);

export function readablePost(context: Context, id: string | undefined): Post | undefined {
  const post = context.cloud.store.posts.get(id);
  return post && mayReadPost(context, post) ? post : undefined;
}
