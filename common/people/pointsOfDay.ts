import { addDays } from 'date-fns/addDays';
import { startOfDay } from 'date-fns/startOfDay';
import { localISOString } from '@/core/format';
import { GetOvraPointsForUserQuery } from '@/graphql/sharedQueries';
import { cachedQuery } from '@/graphql/writes';

export function getRangeForOvraPoints(date: Date) {
  const start = startOfDay(date);
  return { start: localISOString(start), end: localISOString(addDays(start, 1)) };
}

/** A user's points for one day. As a string, the day is the start of its range. */
export const pointsOfDay = cachedQuery(
  GetOvraPointsForUserQuery,
  ({ userId, date }: { userId: string; date: Date | string }) => ({
    userId,
    date: typeof date === 'string' ? date : getRangeForOvraPoints(date).start,
  }),
);
