import { CONSUMER_ACCOUNT_ID } from '@/core/config/identifiers';
import type { Cloud } from '../cloud';
import type { Context, Resolvers } from '../graphql';
import { whole } from '../paging';
import { dayOf, daysUpTo, type Entries, pointsInfo, totalPoints, weekFrom } from '../points';
import type { Person } from '../rows';

type ResourceIds = { [Kind in keyof Entries]?: string[] | null };

/** All that earns points, with what the app has written meanwhile and without what it has deleted. */
export function entriesOf({ store }: Cloud, userId: string, added?: Partial<Entries>, left?: ResourceIds): Entries {
  const patientId = store.patients.where({ userId, accountId: CONSUMER_ACCOUNT_ID })[0]?.id;
  const merge = <Entry extends { id?: string | null }>(
    stored: Entry[],
    more: Entry[] = [],
    without?: string[] | null,
  ) => {
    const entries = new Map([...more, ...stored].map((entry) => [entry.id ?? entry, entry]));
    return [...entries.values()].filter(({ id }) => !id || !without?.includes(id));
  };
  const fasts = store.fasts.where({ userId }).filter(({ deleted }) => !deleted);
  return {
    observations: merge(store.observations.where({ patientId }), added?.observations, left?.observations),
    procedures: merge(store.procedures.where({ patientId }), added?.procedures, left?.procedures),
    fasts: merge(fasts, added?.fasts, left?.fasts),
  };
}

const now = () => new Date().toISOString();
const firstDay = '2020-01-01';

export const pointsSince = (cloud: Cloud, userId: string, date = now()) =>
  totalPoints(entriesOf(cloud, userId), { start: dayOf(firstDay).start, end: dayOf(date).end });

export const averagePoints = (cloud: Cloud, userId: string, date = now(), days = 30) =>
  totalPoints(entriesOf(cloud, userId), daysUpTo(date, days)) / days;

type OfUser = { userId: string; date: string };

export const resolvers: Resolvers = {
  Query: {
    ovrapointsForUser: (
      _: unknown,
      args: OfUser & { includeResources?: Partial<Entries>; excludeResources?: ResourceIds },
      { cloud }: Context,
    ) => {
      const entries = entriesOf(cloud, args.userId, args.includeResources, args.excludeResources);
      return whole(pointsInfo(entries, dayOf(args.date)));
    },
    weeklyOvrapointsForUser: (_: unknown, { userId, date }: OfUser, { cloud }: Context) =>
      whole(pointsInfo(entriesOf(cloud, userId), weekFrom(date))),
    totalOvrapointsForUser: (_: unknown, { userId, date }: OfUser, { cloud }: Context) => ({
      total: pointsSince(cloud, userId, date),
    }),
    rollingAverageOvrapointsForUser: (_: unknown, args: OfUser & { days?: number }, { cloud }: Context) => ({
      average: averagePoints(cloud, args.userId, args.date, args.days),
    }),
  },
  User: {
    ovrapoints: ({ id }: Person, args: { date?: string; pillarCodes?: string[] }, { cloud }: Context) => {
      const nodes = pointsInfo(entriesOf(cloud, id), dayOf(args.date ?? now()));
      return whole(args.pillarCodes?.includes('ALL') ? nodes.slice(0, 1) : nodes);
    },
    weeklyOvrapoints: ({ id }: Person, { date }: { date: string }, { cloud }: Context) =>
      whole(pointsInfo(entriesOf(cloud, id), weekFrom(date))),
    totalOvrapoints: ({ id }: Person, _: unknown, { cloud }: Context) => ({ total: pointsSince(cloud, id) }),
    averageOvrapoints: ({ id }: Person, { date, days }: { date: string; days?: number }, { cloud }: Context) => ({
      average: averagePoints(cloud, id, date, days),
    }),
  },
};
