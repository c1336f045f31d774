import type { ApolloCache } from '@apollo/client';
import { codeWithSystemForObservationType, observationTypeForCode } from '@/graphql/coding';
import type { ObservationsFragment } from '@/graphql/healthProfileDocuments.generated';
import type { GetObservationConnectionsByTypeQueryQuery } from '@/graphql/mainApiDocuments.generated';
import type {
  FullCodeableObservationFragment,
  FullComponentCodeableObservationFragment,
  FullComponentObservationFragment,
  FullObservationFragment,
} from '@/graphql/mainApiFragments.generated';
import { nextYearStartDate } from '@/graphql/profile';
import {
  GetObservationConnectionsByTypeQuery,
  GetSortedByDateObservationConnectionsByTypeQuery,
} from '@/graphql/sharedQueries';
import { cachedQuery } from '@/graphql/writes';
import {
  addObservationToDateHistogram,
  type MeasuredObservation,
  removeObservationsDateHistogram,
} from './dateHistogramCache';
import { newestFirst } from './displayedObservations';
import { addObservationToOvraDataCache, removeObservationFromOvraDataCache } from './ovraDataCache';

export type CreatedObservation =
  | FullObservationFragment
  | FullCodeableObservationFragment
  | FullComponentObservationFragment
  | FullComponentCodeableObservationFragment;
type Created = { createObservation: CreatedObservation | null };

/** What the cache updates need to know of a deleted observation. */
export type CachedObservation = MeasuredObservation & { readonly id?: string | null };

/** The observations of a type, given as `codeWithSystemForObservationType` writes it. */
export const observationsByType = cachedQuery(GetObservationConnectionsByTypeQuery, (type: string) => ({ type }));

export const observationsByDate = cachedQuery(GetSortedByDateObservationConnectionsByTypeQuery, (type: string) => ({
  type,
  date: `lt${nextYearStartDate()}`,
}));

const emptyList: ObservationsFragment = {
  __typename: 'ObservationsConnection',
  edges: [],
  pageInfo: { __typename: 'PageInfo', endCursor: null, hasNextPage: false },
};

type Edge = ObservationsFragment['edges'][number];

/**
 * Changes the cached list of either query. Most lists share their cache entry with the health profile, which has been
 * updated before, so they often have the change already. Then nothing is written, because writing a year of daily
 * values is slow on a phone.
 */
const changeList = (change: (edges: Edge[]) => Edge[]) => (data: GetObservationConnectionsByTypeQueryQuery) => {
  if (!data.patient) return undefined;
  const list = data.patient.observationsConnection ?? emptyList;
  const edges = change(list.edges);
  const isSame = edges.length === list.edges.length && edges.every((edge, index) => edge === list.edges[index]);
  return isSame ? undefined : { patient: { ...data.patient, observationsConnection: { ...list, edges } } };
};

const withObservation =
  (node: FullObservationFragment) =>
  (edges: Edge[]): Edge[] =>
    edges.some((edge) => edge.node.id === node.id) ? edges : [...edges, { __typename: 'ObservationEdge', node }];

const withoutObservation = (id: string) => changeList((edges) => edges.filter(({ node }) => node.id !== id));

/** The `type` under which the lists of an observation are cached. Null for the answer to a profile question. */
export const typeKeyOf = ({ code }: MeasuredObservation) => {
  const type = observationTypeForCode(code?.coding?.[0]?.code ?? '');
  return type && codeWithSystemForObservationType(type);
};

/** The lists hold measurements only, no answers to profile questions. */
function measurementIn({ createObservation: observation }: Created) {
  const type = observation && typeKeyOf(observation);
  return type && 'valueQuantity' in observation ? { type, observation } : undefined;
}

export function addObservationToObservationsConnectionsCache(cache: ApolloCache, data: Created) {
  const created = measurementIn(data);
  if (created) observationsByType.update(cache, created.type, changeList(withObservation(created.observation)));
}

export function addObservationToObservationsDateSortedConnectionsCache(cache: ApolloCache, data: Created) {
  const created = measurementIn(data);
  if (!created) return;
  const add = withObservation(created.observation);
  observationsByDate.update(
    cache,
    created.type,
    changeList((edges) => newestFirst({ edges: add(edges) }).edges),
  );
}

export function removeObservationFromObservationConnectionsCache(cache: ApolloCache, id: string, type: string) {
  observationsByType.update(cache, type, withoutObservation(id));
}

export function removeObservationFromObservationDateSortedConnectionsCache(
  cache: ApolloCache,
  id: string,
  type: string,
) {
  observationsByDate.update(cache, type, withoutObservation(id));
}

/** The cache update of each mutation that creates an observation. */
export function addObservationToCache(cache: ApolloCache, { data }: { data?: Created | null }) {
  if (!data) return;
  addObservationToDateHistogram(cache, data);
  addObservationToOvraDataCache(cache, data);
  addObservationToObservationsConnectionsCache(cache, data);
  addObservationToObservationsDateSortedConnectionsCache(cache, data);
}

/** Returns the cache update of a mutation that deletes the observation. */
export const removeObservationFromCache =
  ({ value: observation }: { value: CachedObservation }) =>
  (cache: ApolloCache, { data }: { data?: { deleteObservation: boolean | null } | null }) => {
    // The server refuses a deletion with `false`.
    if (!data?.deleteObservation) return;
    const id = observation.id ?? '';
    const type = typeKeyOf(observation);
    removeObservationFromOvraDataCache(cache, id);
    if (type) {
      removeObservationFromObservationConnectionsCache(cache, id, type);
      removeObservationFromObservationDateSortedConnectionsCache(cache, id, type);
    }
    removeObservationsDateHistogram(cache, observation);
  };
