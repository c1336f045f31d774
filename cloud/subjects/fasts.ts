/*
 * Answers GraphQL queries about a user's fasts and stores changes to them. Queries go through
 * `fastsOf`, which skips rows flagged as deleted and sorts by start, newest first; histories then
 * group those rows into windows of time. Both mutations build a complete row and hand it to
 * `check`, which validates it before it stores it. A fast without an end is the ongoing one, and
 * `check` refuses a second one for the same user.
 */
import { randomUUID } from 'node:crypto';
import { GraphQLError } from 'graphql';
import type { FastCreationInput, FastUpdatesIn } from '@/graphql/schemaTypes.generated';
import type { Cloud } from '../cloud';
import type { Context, Resolvers } from '../graphql';
import { maxFastLength } from '../points';
import type { Fast, Person } from '../rows';
import { maySeeProgress } from './membership';

/**
 * In seconds, like the lengths in `windowOf` from which it is subtracted.
 */
const ketosisStarts = 12 * 60 * 60;

/**
 * An ongoing fast counts as ending now, so its result grows from call to call.
 */
const endOf = ({ end }: Fast) => (end ? Date.parse(end) : Date.now());

const fastsOf = ({ store }: Cloud, userId: string) =>
  store.fasts
    .where({ userId })
    .filter(({ deleted }) => !deleted)
    .sort((a, b) => Date.parse(b.start) - Date.parse(a.start));

export const openFast = (cloud: Cloud, userId: string) => fastsOf(cloud, userId).find(({ end }) => !end) ?? null;

/**
 * The row's own ID is left out of the search, or an ongoing fast could not be updated while it
 * runs. A fast that has an end skips the search, so past fasts can be added during an ongoing one.
 */
function check({ store }: Cloud, fast: Fast): Fast {
  if (
    !fast.end &&
    store.fasts.where({ userId: fast.userId }).some(({ id, end, deleted }) => id !== fast.id && !end && !deleted)
  ) {
    throw new GraphQLError('ongoing fast already exists');
  }
  // Negated, so that an invalid date is refused too: it would leave every leaderboard of the user without an order.
  if (!(Date.parse(fast.start) <= Date.now())) throw new GraphQLError('Fasts cannot start in the future');
  if (!(endOf(fast) <= Date.now())) throw new GraphQLError('Fasts cannot end in the future');
  if (fast.goalDuration != null && fast.goalDuration <= 0) throw new GraphQLError('The goalDuration must be positive');
  return store.fasts.put(fast);
}

/** A fast belongs to the window in which it ended; a running one to the window that contains the current time. */
function windowOf(all: Fast[], start: number, end: number) {
  // The start is exclusive and the end inclusive, so a fast that ends exactly between two adjacent
  // windows counts in just one of them.
  const fasts = all.filter((fast) => endOf(fast) > start && endOf(fast) <= end);
  // Completed fasts count here with their full length, but in `inside` with the part after the
  // window's start. A 20-hour fast with 15 hours in the window adds 15 hours of fasting and 20 -
  // 12 = 8 hours of ketosis.
  const lengths = fasts.filter((fast) => fast.end).map((fast) => (endOf(fast) - Date.parse(fast.start)) / 1000);
  const inside = fasts.map((fast) => (endOf(fast) - Math.max(start, Date.parse(fast.start))) / 1000);
  const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);
  return {
    start: new Date(start).toISOString(),
    end: new Date(end).toISOString(),
    fasts,
    totalFastingTime: sum(inside),
    totalKetosisTime: sum(lengths.map((length) => Math.max(0, length - ketosisStarts))),
    maximumDurationCompleted: Math.max(0, ...lengths),
  };
}

export const resolvers: Resolvers = {
  Query: {
    currentFast: (_: unknown, __: unknown, { cloud, person }: Context) => openFast(cloud, person.id),
    fastHistory: (
      _: unknown,
      args: { user: string; from: string; until: string; windowSize?: number | null },
      { cloud, person }: Context,
    ) => {
      if (args.user !== person.id) return [];
      const [from, until] = [Date.parse(args.from), Date.parse(args.until)];
      // A missing or zero size makes the whole period one window.
      const size = args.windowSize ? args.windowSize * 1000 : until - from;
      const fasts = fastsOf(cloud, person.id);
      // Window sizes are rounded to seconds, so a tiny remainder must not count as another window.
      const count = Math.min(1000, Math.ceil((until - from) / size - 0.001));
      // Windows are laid backwards from `until`, newest first, and the oldest may reach past
      // `from`: 10 days in 7-day windows give 2 windows, the second starting 4 days before `from`.
      return Array.from({ length: count }, (__, index) => until - index * size).map((end) =>
        windowOf(fasts, end - size, end),
      );
    },
    fastWindow: (_: unknown, args: { user: string; since: string }, { cloud, person }: Context) =>
      args.user === person.id ? windowOf(fastsOf(cloud, person.id), Date.parse(args.since), Date.now()) : null,
  },
  Mutation: {
    createFast: (_: unknown, { fast }: { fast: FastCreationInput }, { cloud, person }: Context) =>
      check(cloud, { ...fast, id: randomUUID(), userId: person.id }),
    updateFast: (_: unknown, { id, updates }: { id: string; updates: FastUpdatesIn }, { cloud, person }: Context) => {
      const stored = cloud.store.fasts.get(id);
      if (stored?.userId !== person.id) return null;
      // A null start keeps the stored one, whereas null in another field overwrites it.
      const { start, ...others } = updates;
      return check(cloud, { ...stored, ...others, start: start ?? stored.start });
    },
  },
  User: {
    fast: ({ id }: Person, _: unknown, context: Context) =>
      maySeeProgress(context, id) ? openFast(context.cloud, id) : null,
  },
  Fast: {
    deleted: ({ deleted }: Fast) => deleted ?? false,
    isStale: (fast: Fast) => !fast.end && Date.now() - Date.parse(fast.start) > maxFastLength,
  },
};
