/*
 * Reads and changes the cached lists of procedures, one for each week and type. The variables
 * identify a list, so a reader and a writer must build them alike to meet at the same one. Adding
 * and removing both go through one helper that replaces the edges and keeps the rest of the
 * answer. Entries are told apart by id within a list, and by content where ids can differ.
 */
import type { ApolloCache, ApolloClient } from '@apollo/client';
import { getDateFilter } from '@/core/pillars';
import { codeForProcedureType, PillarTypes, ProcedureType } from '@/graphql/coding';
import type { GetProceduresQueryQuery, GetProceduresQueryQueryVariables } from '@/graphql/mainApiDocuments.generated';
import type { FullProcedureFragment } from '@/graphql/mainApiFragments.generated';
import type { ProcedureIn } from '@/graphql/schemaTypes.generated';
import { GetProceduresQuery } from '@/graphql/sharedQueries';
import { cachedQuery } from '@/graphql/writes';

/** The pillars whose entries are procedures. */
export const procedureTypes = {
  [PillarTypes.Activity]: ProcedureType.Activity,
  [PillarTypes.Mindful]: ProcedureType.Mindful,
  [PillarTypes.Sleep]: ProcedureType.Sleep,
} as const;
export type ProcedurePillar = keyof typeof procedureTypes;

/**
 * The wider type allows a lookup with any pillar. Nutrition and fasting give undefined.
 */
const typeByPillar: Partial<Record<PillarTypes, ProcedureType>> = procedureTypes;
export const getProcedureType = (pillar: PillarTypes) => typeByPillar[pillar];

export type WeekVariables = GetProceduresQueryQueryVariables;

/** `dates` come from `getDateFilter`. */
export const procedureWeekOf = (type: ProcedureType, dates: string[]) => ({
  dates,
  codeBelow: codeForProcedureType(type),
  sort: '-date',
});

export const getProcedureHistoryVariables = (type: ProcedureType, startDate: Date, endDate: Date) =>
  procedureWeekOf(type, getDateFilter(startDate, endDate));

/** A week's procedures of one type. Get the variables from one of the functions above. */
export const procedureWeek = cachedQuery(GetProceduresQuery, (variables: WeekVariables) => variables);

/**
 * Gives undefined if there is no data, patient or connection, but an empty array for a list
 * without entries.
 */
export const proceduresIn = (data: GetProceduresQueryQuery | null | undefined) =>
  data?.patient?.proceduresConnection?.edges.map(({ node }) => node);

/** The cached procedures of exactly these variables, or null if they aren't cached. */
export function readProcedureCache(variables: WeekVariables, source: ApolloCache | ApolloClient) {
  const data = procedureWeek.read('cache' in source ? source.cache : source, variables);
  // Data without a patient or a list becomes an empty array, so null is left to mean that nothing
  // is cached.
  return data && (data.patient?.proceduresConnection?.edges ?? []);
}

type Edges = NonNullable<NonNullable<GetProceduresQueryQuery['patient']>['proceduresConnection']>['edges'];

const changeWeek = (cache: ApolloCache, variables: WeekVariables, change: (edges: Edges) => Edges) =>
  procedureWeek.update(cache, variables, ({ patient }) => {
    // Without a list there is nothing to change, and none is made up: it would look complete with
    // just one entry.
    if (!patient?.proceduresConnection) return undefined;
    const { edges, ...connection } = patient.proceduresConnection;
    return { patient: { ...patient, proceduresConnection: { ...connection, edges: change(edges) } } };
  });

const without = (edges: Edges, id: string) => edges.filter(({ node }) => node.id !== id);

/** Adds the procedure to the cached list, or replaces it in its place. */
export const appendProcedureToProcedureCache = (
  cache: ApolloCache,
  procedure: FullProcedureFragment,
  variables: WeekVariables,
) =>
  changeWeek(cache, variables, (edges) => {
    const index = edges.findIndex(({ node }) => node.id === procedure.id);
    // For a new procedure the index is the length, where there is nothing to remove: two edges
    // become three. For a known one the old edge is replaced. `toSpliced` returns a copy and
    // leaves the cached array alone.
    return edges.toSpliced(index < 0 ? edges.length : index, 1, { __typename: 'ProcedureEdge', node: procedure });
  });

export const removeProcedureFromProcedureCache = (cache: ApolloCache, id: string, variables: WeekVariables) =>
  changeWeek(cache, variables, (edges) => without(edges, id));

type Content = Pick<ProcedureIn, 'code' | 'performedPeriod'>;

/** The codes of an entry, and when it began and ended. */
const contentOf = ({ code, performedPeriod }: Content) =>
  [
    code?.coding?.map((coding) => coding.code),
    Date.parse(performedPeriod?.start ?? ''),
    Date.parse(performedPeriod?.end ?? ''),
  ].join();

/**
 * Times are compared as instants, so 10:00+02:00 equals 08:00Z. A missing time becomes NaN in the
 * joined text, and two entries that both lack it still match. The codes must agree in number and
 * order.
 */
export const isSameProcedure = (one: Content, other: Content) => contentOf(one) === contentOf(other);
