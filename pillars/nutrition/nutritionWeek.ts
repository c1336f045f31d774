/*
 * Describes, reads and edits the Apollo-cached lists of observations that hold a week's servings.
 * A list is addressed by its query variables, so code that reads or changes one must pass the
 * variables it was loaded with. Reads go from variables to the cached result, then to plain
 * entries and on to a day's total. Writes take an entry or an id and rebuild the list's edges
 * through one shared helper. Entries can also be compared by content, for when ids alone don't
 * tell whether a change was stored.
 */
import type { ApolloCache, ApolloClient } from '@apollo/client';
import { getDateFilter, getPillarWeekEndDate, getPillarWeekStartDate } from '@/core/pillars';
import { codeForObservationType, getObservationType, PillarTypes } from '@/graphql/coding';
import type {
  GetObservationsRangeQueryQuery,
  GetObservationsRangeQueryQueryVariables,
} from '@/graphql/mainApiDocuments.generated';
import type { FullObservationFragment } from '@/graphql/mainApiFragments.generated';
import type { ObservationIn } from '@/graphql/schemaTypes.generated';
import { GetObservationsRangeQuery } from '@/graphql/sharedQueries';
import { cachedQuery } from '@/graphql/writes';
import { calculateTodayServings } from '../entries/pillarRules';

export type ListVariables = GetObservationsRangeQueryQueryVariables;

/** A week's servings. Get the variables from `getObservationHistoryVariables` or `nutritionWeekOf`. */
export const nutritionWeek = cachedQuery(GetObservationsRangeQuery, (variables: ListVariables) => variables);

export function getObservationHistoryVariables(pillarType: PillarTypes, startDate: Date, endDate: Date) {
  // Without an observation type, `codeBelow` takes that empty value and no code is looked up.
  const type = getObservationType(pillarType);
  return {
    dates: getDateFilter(startDate, endDate),
    codeBelow: type && codeForObservationType(type),
    sort: '-date',
  };
}

/** The variables of the list that contains the servings of that date. */
export const nutritionWeekOf = (date: Date) =>
  getObservationHistoryVariables(PillarTypes.Nutrition, getPillarWeekStartDate(date), getPillarWeekEndDate(date));

/** The cached result of exactly these variables, or null if it isn't cached. */
export const readObservationsRange = (listVariables: ListVariables, source: ApolloCache | ApolloClient) =>
  nutritionWeek.read('cache' in source ? source.cache : source, listVariables);

/**
 * Gives undefined, not an empty array, if the week, the patient or the connection is missing, so
 * "not loaded" stays distinct from "no entries".
 */
export const observationsIn = (week: GetObservationsRangeQueryQuery | null | undefined) =>
  week?.patient?.observationsConnection?.edges.map(({ node }) => node);

/** The servings of a day, without entries that are still being saved. */
export const listedServings = (day: Date, source: ApolloCache | ApolloClient) =>
  calculateTodayServings(observationsIn(readObservationsRange(nutritionWeekOf(day), source)), day);

type Connection = NonNullable<NonNullable<GetObservationsRangeQueryQuery['patient']>['observationsConnection']>;

/**
 * If the patient or the connection is missing, `change` isn't called and the updater hands back
 * that missing value instead of a list. Otherwise the other fields of the patient are kept and
 * only the connection is replaced.
 */
const changeWeek = (cache: ApolloCache, variables: ListVariables, change: (list: Connection) => Connection) =>
  nutritionWeek.update(
    cache,
    variables,
    ({ patient }) =>
      patient?.observationsConnection && {
        patient: { ...patient, observationsConnection: change(patient.observationsConnection) },
      },
  );

const without = (id: string, { edges }: Connection) => edges.filter(({ node }) => node.id !== id);

/** Adds the entry to the cached list, or replaces it in its place. */
export const appendObservationToNutritionCache = (
  cache: ApolloCache,
  observation: FullObservationFragment,
  listVariables: ListVariables,
) =>
  changeWeek(cache, listVariables, ({ edges, ...list }) => {
    // Matched by id, so writing the same saved entry twice doesn't list it twice.
    const index = edges.findIndex(({ node }) => node.id === observation.id);
    const edge = { __typename: 'ObservationEdge' as const, node: observation };
    // With three edges and an unknown id, the splice starts at 3, where there is nothing to
    // remove, and the list grows to four. With the id at index 1, that edge is swapped and the
    // length stays three. A new entry goes last whatever its date, so don't rely on the order
    // here.
    return { ...list, edges: edges.toSpliced(index < 0 ? edges.length : index, 1, edge) };
  });

/**
 * An id that isn't in the list leaves the same entries.
 */
export const removeObservationFromNutritionCache = (cache: ApolloCache, id: string, listVariables: ListVariables) =>
  changeWeek(cache, listVariables, (list) => ({ ...list, edges: without(id, list) }));

/**
 * Covers both what is sent and what is stored, so that the two can be compared.
 */
type Content = Pick<ObservationIn | FullObservationFragment, 'code' | 'effectiveDateTime' | 'valueQuantity'>;

/** The food, the time and the amount. */
const contentOf = ({ code, effectiveDateTime, valueQuantity }: Content) =>
  [code?.coding?.[0]?.code, Date.parse(effectiveDateTime ?? ''), valueQuantity?.value].join();

/**
 * Ignores ids and units. Times are compared as instants, so 10:00Z equals 12:00+02:00 on the same
 * day. Two missing times also match, because both become the text "NaN".
 */
export const hasSameContent = (one: Content, other: Content) => contentOf(one) === contentOf(other);
