/*
 * Resolves the signed-in person's unused coupons and the coach settings of a circle.
 */
import type { Context, Resolvers } from '../graphql';
import { whole } from '../paging';
import type { Circle } from '../rows';

const couponsOf = ({ cloud, person }: Context, isWellness?: true) =>
  cloud.store.coupons.where({ userId: person.id, isWellness, isUsed: undefined });

/** The fields of the main API that concern the expert service. */
export const resolvers: Resolvers = {
  Query: {
    activeTovrikCoupons: (_: unknown, __: unknown, context: Context) => whole(couponsOf(context)),
    wellnessTovrikCoupons: (_: unknown, __: unknown, context: Context) => couponsOf(context, true),
  },
  Circle: {
    // A circle without a coach has no settings. The online state is looked up at each request, and
    // an expert who isn't stored counts as offline.
    tovrikConfig: ({ coach }: Circle, _: unknown, { cloud }: Context) =>
      coach && { ...coach, expert: { online: cloud.store.experts.get(coach.expertId)?.online ?? false } },
  },
};
