import type { ApolloCache, ApolloClient } from '@apollo/client';
import { addMonths } from 'date-fns/addMonths';
import { addWeeks } from 'date-fns/addWeeks';
import { addYears } from 'date-fns/addYears';
import { differenceInCalendarISOWeeks } from 'date-fns/differenceInCalendarISOWeeks';
import { differenceInCalendarMonths } from 'date-fns/differenceInCalendarMonths';
import { differenceInCalendarWeeks } from 'date-fns/differenceInCalendarWeeks';
import { differenceInCalendarYears } from 'date-fns/differenceInCalendarYears';
import { localISOString } from '@/core/format';
import { createFastingWindow } from '@/core/pillars';
import { getAuthUserId } from '@/core/store';
import type { BasicFastFragment } from '@/graphql/mainApiFragments.generated';
import { UserFastsQuery } from '@/graphql/sharedQueries';
import { cachedQuery } from '@/graphql/writes';
import { removeFromWindows, updateWindows } from './fastWindows';

const calendar = {
  isoWeek: { add: addWeeks, count: differenceInCalendarISOWeeks },
  week: {
    add: addWeeks,
    count: (later: Date, earlier: Date) => differenceInCalendarWeeks(later, earlier, { weekStartsOn: 0 }),
  },
  month: { add: addMonths, count: differenceInCalendarMonths },
  year: { add: addYears, count: differenceInCalendarYears },
};

export type FastWindowType = keyof typeof calendar;

export const windowTypes: FastWindowType[] = ['isoWeek', 'week', 'month', 'year'];

const periodOf = (date: Date, windowType: FastWindowType) =>
  createFastingWindow({ date, windowType, fromDiffType: windowType === 'isoWeek' ? 'week' : windowType });

/** The user's fasts and their statistics in the week, month or year that contains `date`. */
export const userFasts = cachedQuery(
  UserFastsQuery,
  ({ date, windowType }: { date: Date; windowType: FastWindowType }) => ({
    user: getAuthUserId(),
    ...periodOf(date, windowType),
  }),
);

/** Reloads the week in which a fast ended or, for a running fast, the current week. */
export async function reloadFasts(client: ApolloClient, end: string | null | undefined) {
  const data = await userFasts.reload(client, { date: end ? new Date(end) : new Date(), windowType: 'isoWeek' });
  return data?.fastHistory?.flatMap(({ fasts }) => fasts ?? []);
}

type Times = { start?: string | null; end?: string | null };

const timesOf = ({ start, end }: Times) => [start, end].map((time) => time && Date.parse(time)).join();

export const hasTimesOf = (fast: Times) => (other: Times) => timesOf(fast) === timesOf(other);

/** Calls `update` with a date in each week, month and year from `start` to `end`. */
function forEachPeriod(start: Date, end: Date, update: (date: Date, windowType: FastWindowType) => void) {
  for (const windowType of windowTypes) {
    const { add, count } = calendar[windowType];
    for (let step = 0; step <= count(end, start); step += 1) update(add(start, step), windowType);
  }
}

/** Adds a fast to the cached windows of each period that it touches, or refreshes it there. */
export function updateUserFastsHistory(fast: BasicFastFragment, cache: ApolloCache) {
  if (!fast.start) return;
  forEachPeriod(new Date(fast.start), new Date(fast.end ?? fast.start), (date, windowType) =>
    addFastToUserFastsCache(date, cache, windowType, fast),
  );
}

export function addFastToUserFastsCache(
  date: Date,
  cache: ApolloCache,
  windowType: FastWindowType,
  fast: BasicFastFragment,
) {
  const end = fast.end ? new Date(fast.end) : new Date();
  const periods = {
    queried: periodOf(date, windowType),
    ended: periodOf(end, windowType),
    following: periodOf(calendar[windowType].add(end, 1), windowType),
  };
  // Don't set an end for a running fast: all screens share this record, and would show the fast as ended.
  const record: BasicFastFragment = {
    ...fast,
    __typename: 'Fast',
    start: fast.start && localISOString(new Date(fast.start)),
    end: fast.end && localISOString(end),
  };
  userFasts.update(cache, { date, windowType }, (data) => {
    const fastHistory = updateWindows(data.fastHistory ?? [], record, periods);
    return fastHistory && { fastHistory };
  });
}

/** Removes a deleted fast from the cached windows of each period from `start` to `end`. */
export function removeFastAndUpdateUserFastsCache(start: Date, end: Date, cache: ApolloCache, fastId: string) {
  forEachPeriod(start, end, (date, windowType) => removeFastFromUserFastsCache(date, cache, windowType, fastId));
}

export function removeFastFromUserFastsCache(
  date: Date,
  cache: ApolloCache,
  windowType: FastWindowType,
  fastId: string,
) {
  userFasts.update(
    cache,
    { date, windowType },
    ({ fastHistory }) =>
      fastHistory && { fastHistory: removeFromWindows(fastHistory, fastId, periodOf(date, windowType)) },
  );
}
