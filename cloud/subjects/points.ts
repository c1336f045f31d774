/*
 * Gathers a user's observations, procedures and fasts from the store and turns them into point
 * figures for GraphQL: a day, a week, a running total and an average. The four calculations share
 * one signature, so `ofUser` can put the same permission check in front of them, and `byUserId`
 * adapts that wrapper to queries that name the user in an argument. `entriesOf` collects the
 * entries for all four, while the arithmetic lies in the imported points functions.
 */
import { CONSUMER_ACCOUNT_ID } from '@/core/config/identifiers';
import type { Cloud } from '../cloud';
import type { Context, Resolvers } from '../graphql';
import { whole } from '../paging';
import { dayOf, daysUpTo, type Entries, pointsInfo, totalPoints, weekFrom } from '../points';
import type { Person } from '../rows';
import { maySeeProgress } from './membership';

type ResourceIds = { [Kind in keyof Entries]?: string[] | null };

/** The entries that earn points, including the app's pending writes and excluding its pending deletions. */
export function entriesOf({ store }: Cloud, userId: string, added?: Partial<Entries>, left?: ResourceIds): Entries {
  // Observations and procedures are filed under a patient, fasts under the user, so the patient id
  // of the consumer account is looked up first.
  const patientId = store.patients.where({ userId, accountId: CONSUMER_ACCOUNT_ID })[0]?.id;
  const merge = <Entry extends { id?: string | null }>(
    stored: Entry[],
    more: Entry[] = [],
    without?: string[] | null,
  ) => {
    // Stored entries come last, so a pending entry with the same id gives way to the stored one
    // and counts once. An entry without an id is keyed by the object itself and can't displace
    // another.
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

/**
 * The sum is divided by `days`, however few of them have entries: 60 points over 30 days give 2.
 */
export const averagePoints = (cloud: Cloud, userId: string, date = now(), days = 30) =>
  totalPoints(entriesOf(cloud, userId), daysUpTo(date, days)) / days;

type Arguments = {
  date?: string;
  days?: number;
  pillarCodes?: string[];
  includeResources?: Partial<Entries>;
  excludeResources?: ResourceIds;
};
type Points = (cloud: Cloud, userId: string, args: Arguments) => object;

const daily: Points = (cloud, userId, { date, pillarCodes, includeResources, excludeResources }) => {
  const nodes = pointsInfo(entriesOf(cloud, userId, includeResources, excludeResources), dayOf(date ?? now()));
  // 'ALL' cuts the list to its first node; any other codes leave it whole.
  return whole(pillarCodes?.includes('ALL') ? nodes.slice(0, 1) : nodes);
};
const weekly: Points = (cloud, userId, { date }) =>
  whole(pointsInfo(entriesOf(cloud, userId), weekFrom(date ?? now())));
const total: Points = (cloud, userId, { date }) => ({ total: pointsSince(cloud, userId, date) });
const average: Points = (cloud, userId, { date, days }) => ({ average: averagePoints(cloud, userId, date, days) });

const ofUser =
  (points: Points) =>
  ({ id }: Pick<Person, 'id'>, args: Arguments, context: Context) =>
    maySeeProgress(context, id) ? points(context.cloud, id, args) : null;

const byUserId = (points: Points) => (_: unknown, args: Arguments & { userId: string }, context: Context) =>
  ofUser(points)({ id: args.userId }, args, context);

export const resolvers: Resolvers = {
  Query: {
    ovrapointsForUser: byUserId(daily),
    weeklyOvrapointsForUser: byUserId(weekly),
    totalOvrapointsForUser: byUserId(total),
    rollingAverageOvrapointsForUser: byUserId(average),
  },
  User: {
    ovrapoints: ofUser(daily),
    weeklyOvrapoints: ofUser(weekly),
    totalOvrapoints: ofUser(total),
    averageOvrapoints: ofUser(average),
  },
};
