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
import { contain } from '../contain';
import {
  addObservationToDateHistogram,
  type MeasuredObservation,
  removeObservationsDateHistogram,
} from './dateHistogramCache';
import { newestFirst } from './displayedObservations';
import { addObservationToOvraDataCache, removeObservationFromOvraDataCache } from './ovraDataCache';

type CreatedObservation =
  | FullObservationFragment
  | FullCodeableObservationFragment
  | FullComponentObservationFragment
  | FullComponentCodeableObservationFragment;
type Created = { createObservation: CreatedObservation | null };

/** What the cache updates need to know of a deleted observation. */
export type CachedObservation = MeasuredObservation & { readonly id?: string | null };

/** By type, as `codeWithSystemForObservationType` writes it. */
export const observationsByType = (type: string) => ({
  query: GetObservationConnectionsByTypeQuery,
  variables: { type },
});

export const observationsByDate = (type: string) => ({
  query: GetSortedByDateObservationConnectionsByTypeQuery,
  variables: { type, date: `lt${nextYearStartDate()}` },
});

const emptyList: ObservationsFragment = {
  __typename: 'ObservationsConnection',
  edges: [],
  pageInfo: { __typename: 'PageInfo', endCursor: null, hasNextPage: false },
};

type Edge = ObservationsFragment['edges'][number];

/**
 * Changes the result of either query. Writes nothing if it isn't cached or stays the same: the health profile shares
 * most lists' cache entries and has been changed before, and to write a year of daily values again takes a phone long.
 */
const changeList = (change: (edges: Edge[]) => Edge[]) => (data: GetObservationConnectionsByTypeQueryQuery | null) => {
  if (!data?.patient) return undefined;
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

const typeKeyOf = ({ code }: MeasuredObservation) => {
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
  if (created) cache.updateQuery(observationsByType(created.type), changeList(withObservation(created.observation)));
}

export function addObservationToObservationsDateSortedConnectionsCache(cache: ApolloCache, data: Created) {
  const created = measurementIn(data);
  if (!created) return;
  const add = withObservation(created.observation);
  cache.updateQuery(
    observationsByDate(created.type),
    changeList((edges) => newestFirst({ edges: add(edges) }).edges),
  );
}

export function removeObservationFromObservationConnectionsCache(cache: ApolloCache, id: string, type: string) {
  cache.updateQuery(observationsByType(type), withoutObservation(id));
}

export function removeObservationFromObservationDateSortedConnectionsCache(
  cache: ApolloCache,
  id: string,
  type: string,
) {
  cache.updateQuery(observationsByDate(type), withoutObservation(id));
}

const updateList = (update: () => void) =>
  contain('A cached list of observations was left as it was', update, console.debug);

const updateHistograms = (update: () => void) =>
  contain('The cached observation date histogram could not be updated', update, (message, cause) => {
    if (cause.includes("Can't find field observationDateHistogram"))
      console.warn('The cache has not been initialized yet for observation date histogram', cause);
    else console.error(message, cause);
  });

/** The cache update of each mutation that creates an observation. */
export function addObservationToCache(cache: ApolloCache, { data }: { data?: Created | null }) {
  if (!data) return;
  updateHistograms(() => addObservationToDateHistogram(cache, data));
  updateList(() => addObservationToOvraDataCache(cache, data));
  updateList(() => addObservationToObservationsConnectionsCache(cache, data));
  updateList(() => addObservationToObservationsDateSortedConnectionsCache(cache, data));
}

/** Returns the cache update of a mutation that deletes the observation. */
export const removeObservationFromCache =
  ({ value: observation }: { value: CachedObservation }) =>
  (cache: ApolloCache, { data }: { data?: { deleteObservation: boolean | null } | null }) => {
    // The server refuses a deletion with `false`.
    if (!data?.deleteObservation) return;
    const id = observation.id ?? '';
    const type = typeKeyOf(observation);
    updateList(() => removeObservationFromOvraDataCache(cache, id));
    if (type) {
      updateList(() => removeObservationFromObservationConnectionsCache(cache, id, type));
      updateList(() => removeObservationFromObservationDateSortedConnectionsCache(cache, id, type));
    }
    updateHistograms(() => removeObservationsDateHistogram(cache, observation));
  };
