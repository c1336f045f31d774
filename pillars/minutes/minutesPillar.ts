import type { ApolloCache, ApolloClient } from '@apollo/client';
import { differenceInMinutes } from 'date-fns/differenceInMinutes';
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

/** Whole minutes, as the points count them. */
export function minutesOf({ performedPeriod }: Pick<FullProcedureFragment, 'performedPeriod'>) {
  const { start, end } = performedPeriod ?? {};
  return start && end ? differenceInMinutes(new Date(end), new Date(start)) : 0;
}
