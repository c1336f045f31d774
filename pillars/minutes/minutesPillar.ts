import type { ApolloCache, ApolloClient } from '@apollo/client';
import { differenceInMinutes } from 'date-fns/differenceInMinutes';
import { getPillarWeekEndDate, getPillarWeekStartDate } from '@/core/fasting';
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

/** What tells the pillars apart whose entries last some minutes: activity and mindfulness. */
export type MinutesPillar = DayRules &
  PillarInfo & {
    pillar: typeof PillarTypes.Activity | typeof PillarTypes.Mindful;
    procedureType: ProcedureType;
    /** Selects the types of entries. */
    catalogue: SearchCodingsQueryQueryVariables;
    /** By the English title of a type. */
    images: Partial<Record<string, Bitmap>>;
    quickAddSeconds: number;
    recentsKey: RecentProcedureKeys;
    editRoute: typeof editActivityRoute | typeof editMindfulRoute;
    recentsTitle: () => string;
    /** Whether a quick add counts as a recent entry. */
    remembersQuickAdds?: boolean;
  };

/** The variables of the list that an entry with this end belongs to. */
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
