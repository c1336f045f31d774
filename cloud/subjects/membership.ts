import type { Cloud } from '../cloud';
import type { Context } from '../graphql';

export const membership = ({ store }: Cloud, circleId: string, userId: string) =>
  store.circleMembers.get(`${circleId} ${userId}`);

export const mayReadCircle = ({ cloud, person }: Context, circleId: string) =>
  cloud.store.circles.get(circleId)?.type === 'public' || membership(cloud, circleId, person.id) !== undefined;

/** A user's running fast and points are visible to anyone who can read one of that user's circles. */
export const maySeeProgress = (context: Context, userId: string) =>
  userId === context.person.id ||
  context.cloud.store.circleMembers.where({ userId }).some(({ circleId }) => mayReadCircle(context, circleId));
