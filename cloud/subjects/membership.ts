import type { Cloud } from '../cloud';
import type { Context } from '../graphql';
import type { Circle } from '../rows';

export const membership = ({ store }: Cloud, circleId: string, userId: string) =>
  store.circleMembers.get(`${circleId} ${userId}`);

/** Whether the user may see that the circle exists, what it is about and who is in it. */
export const maySeeCircle = ({ cloud, person }: Context, circleId: string) =>
  cloud.store.circles.get(circleId)?.type === 'public' || membership(cloud, circleId, person.id) !== undefined;

const isOpen = ({ type, restrictions = {}, subscription }: Circle) =>
  type === 'public' && !subscription?.fee && !Object.values(restrictions).some(Boolean);

/** Whether the user may read the circle's posts. Only a public circle without requirements or a fee is open to all. */
export function mayReadCircle({ cloud, person }: Context, circleId: string) {
  const circle = cloud.store.circles.get(circleId);
  return (circle !== undefined && isOpen(circle)) || membership(cloud, circleId, person.id) !== undefined;
}

/** A user's running fast and points are visible to anyone who can see one of that user's circles. */
export const maySeeProgress = (context: Context, userId: string) =>
  userId === context.person.id ||
  context.cloud.store.circleMembers.where({ userId }).some(({ circleId }) => maySeeCircle(context, circleId));
