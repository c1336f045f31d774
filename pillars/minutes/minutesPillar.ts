import type { ApolloCache, ApolloClient } from '@apollo/client';
import { addSeconds } from 'date-fns/addSeconds';
import { differenceInMinutes } from 'date-fns/differenceInMinutes';
import { startOfDay } from 'date-fns/startOfDay';
import { subSeconds } from 'date-fns/subSeconds';
import { getPillarWeekEndDate, getPillarWeekStartDate } from '@/core/pillars';
import type { PillarTypes, ProcedureType } from '@/graphql/coding';
import type { FullProcedureFragment } from '@/graphql/mainApiFragments.generated';
import { getProcedureHistoryVariables, readProcedureCache } from '@/health';
import type { Bitmap } from '@/platform/media/bitmap';
import type { SearchCodingsQueryQueryVariables } from '../codingSearch.generated';
import { calculateTodayMinutes, StartOrEnd } from '../entries/pillarRules';
import type { DayRules } from '../entries/useEntryChanges';
import type { RecentProcedureKeys } from '../recents/recentProcedures';
import type { editActivityRoute, editMindfulRoute } from '../routes';
import type { PillarInfo } from '../sections/AboutPillar';

/** The differences between the pillars whose entries are measured in minutes: activity and mindfulness. */
export type MinutesPillar = DayRules &
  PillarInfo & {
    pillar: typeof PillarTypes.Activity | typeof PillarTypes.Mindful;
    procedureType: ProcedureType;
    /** The query variables that load the types of entries. */
    catalogue: SearchCodingsQueryQueryVariables;
    /** The images of entries, by the English title of their type. */
    images: Partial<Record<string, Bitmap>>;
    quickAddSeconds: number;
    recentsKey: RecentProcedureKeys;
    editRoute: typeof editActivityRoute | typeof editMindfulRoute;
    recentsTitle: () => string;
    /** Whether a quick add counts as a recent entry. */
    remembersQuickAdds?: boolean;
  };

/** The variables of the cached list that contains an entry with this end. */
export const historyOfWeek = ({ procedureType }: Pick<MinutesPillar, 'procedureType'>, end: Date) =>
  getProcedureHistoryVariables(procedureType, getPillarWeekStartDate(end), getPillarWeekEndDate(end));

/** The minutes of a day, without entries that are still being saved. */
export const listedMinutes = (minutesPillar: MinutesPillar, day: Date, source: ApolloCache | ApolloClient) =>
  calculateTodayMinutes(
    readProcedureCache(historyOfWeek(minutesPillar, day), source)?.map(({ node }) => node),
    StartOrEnd.End,
    day,
  );

/**
 * The period of an entry that has lasted the given time. It never starts before `earliest`, because the entry would then
 * be listed on the day before.
 */
export function periodUntil(end: Date, seconds: number, earliest = startOfDay(end)) {
  const start = subSeconds(end, seconds);
  return start < earliest ? { start: earliest, end: addSeconds(earliest, seconds) } : { start, end };
}

/** Whole minutes, as the points count them. */
export function minutesOf({ performedPeriod }: Pick<FullProcedureFragment, 'performedPeriod'>) {
  const { start, end } = performedPeriod ?? {};
  return start && end ? differenceInMinutes(new Date(end), new Date(start)) : 0;
}
