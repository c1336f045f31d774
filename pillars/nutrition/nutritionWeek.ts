import type { ApolloCache, ApolloClient } from '@apollo/client';
import { getDateFilter, getPillarWeekEndDate, getPillarWeekStartDate } from '@/core/fasting';
import { codeForObservationType, getObservationType, PillarTypes } from '@/graphql/coding';
import type {
  GetObservationsRangeQueryQuery,
  GetObservationsRangeQueryQueryVariables,
} from '@/graphql/mainApiDocuments.generated';
import type { FullObservationFragment } from '@/graphql/mainApiFragments.generated';
import { GetObservationsRangeQuery } from '@/graphql/sharedQueries';
import { calculateTodayServings } from '../entries/pillarRules';

export type ListVariables = GetObservationsRangeQueryQueryVariables;

/**
 * The variables of a week's list of entries, and therefore its key in the cache: screens and cache updates must both get
 * them from here.
 */
export function getObservationHistoryVariables(pillarType: PillarTypes, startDate: Date, endDate: Date) {
  const type = getObservationType(pillarType);
  return {
    dates: getDateFilter(startDate, endDate),
    codeBelow: type && codeForObservationType(type),
    sort: '-date',
  };
}

/** Of the list that holds the servings of that date. */
export const nutritionWeekOf = (date: Date) =>
  getObservationHistoryVariables(PillarTypes.Nutrition, getPillarWeekStartDate(date), getPillarWeekEndDate(date));

/** The cached result of exactly these variables, or null if it isn't cached. Never throws. */
export function readObservationsRange(listVariables: ListVariables, source: ApolloCache | ApolloClient) {
  const cache = 'cache' in source ? source.cache : source;
  try {
    return cache.readQuery({ query: GetObservationsRangeQuery, variables: listVariables });
  } catch {
    return null;
  }
}

export const observationsIn = (week: GetObservationsRangeQueryQuery | null | undefined) =>
  week?.patient?.observationsConnection?.edges.map(({ node }) => node) ?? [];

/** The servings of a day, without entries that are still being saved. */
export const listedServings = (day: Date, source: ApolloCache | ApolloClient) =>
  calculateTodayServings(observationsIn(readObservationsRange(nutritionWeekOf(day), source)), day);

type Patient = NonNullable<GetObservationsRangeQueryQuery['patient']>;
type Connection = NonNullable<Patient['observationsConnection']>;

/** Does nothing if the list isn't cached. */
function changeWeek(cache: ApolloCache, variables: ListVariables, change: (list: Connection) => Connection) {
  const patient = readObservationsRange(variables, cache)?.patient;
  if (!patient?.observationsConnection) return;
  const observationsConnection = change(patient.observationsConnection);
  cache.writeQuery({
    query: GetObservationsRangeQuery,
    variables,
    data: { patient: { ...patient, observationsConnection } },
  });
}

const without = (id: string, { edges }: Connection) => edges.filter(({ node }) => node.id !== id);

/** Adds the entry to the cached list, or replaces it there. */
export const appendObservationToNutritionCache = (
  cache: ApolloCache,
  observation: FullObservationFragment,
  listVariables: ListVariables,
) =>
  changeWeek(cache, listVariables, (list) => ({
    ...list,
    edges: [...without(observation.id, list), { __typename: 'ObservationEdge', node: observation }],
  }));

export const removeObservationFromNutritionCache = (cache: ApolloCache, id: string, listVariables: ListVariables) =>
  changeWeek(cache, listVariables, (list) => ({ ...list, edges: without(id, list) }));
