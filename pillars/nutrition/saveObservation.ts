import type { ApolloCache, ApolloClient, TypedDocumentNode } from '@apollo/client';
import type { PillarTypes } from '@/graphql/coding';
import type { FullObservationFragment } from '@/graphql/mainApiFragments.generated';
import type { ObservationIn } from '@/graphql/schemaTypes.generated';
import { GetObservationsRangeQuery } from '@/graphql/sharedQueries';
import { accepted, safeCacheUpdate } from '@/graphql/writes';
import { type AddResource, findStored } from '@/health';
import {
  appendObservationToNutritionCache,
  type ListVariables,
  observationsIn,
  readObservationsRange,
} from './nutritionWeek';

type Answer = {
  createObservation?: FullObservationFragment | null;
  updateObservation?: FullObservationFragment | null;
};

const entryIn = (answer: Answer | null | undefined) => answer?.createObservation ?? answer?.updateObservation;

type Options = {
  /** Creates or updates the entry. */
  mutation: TypedDocumentNode<Answer, { observation: ObservationIn }>;
  observation: ObservationIn;
  /** Of the list to which the entry belongs. */
  listVariables: ListVariables;
  addToLocalCache: AddResource<typeof PillarTypes.Nutrition>;
  optimisticResponse?: Answer;
};

/** Saves an entry, and shows it in its week's list. Resolves with the saved entry, or rejects if that has failed. */
export async function saveObservation(
  client: ApolloClient,
  { mutation, observation, listVariables, addToLocalCache, optimisticResponse }: Options,
) {
  const update = safeCacheUpdate((cache: ApolloCache, { data }: { data?: Answer | null }) => {
    const saved = entryIn(data);
    if (!saved) return;
    appendObservationToNutritionCache(cache, saved, listVariables);
    // Also when the list has taken it up: an older response that is still on its way can replace that list.
    addToLocalCache({ ...observation, id: saved.id }, saved);
  });
  try {
    const request = client.mutate({ mutation, variables: { observation }, update, optimisticResponse });
    return entryIn((await accepted(request)).data);
  } catch (failure) {
    const stored = await findStored(failure, {
      cached: observationsIn(readObservationsRange(listVariables, client)),
      async reload() {
        const { data } = await client.query({
          query: GetObservationsRangeQuery,
          variables: listVariables,
          fetchPolicy: 'network-only',
        });
        return observationsIn(data);
      },
      matches: (entry, isNew) =>
        (observation.id ? entry.id === observation.id : isNew) && hasSameContent(entry, observation),
    });
    update(client.cache, { data: { createObservation: stored } });
    return stored;
  }
}

/** The food, the time and the amount. */
const contentOf = ({ code, effectiveDateTime, valueQuantity }: ObservationIn | FullObservationFragment) =>
  [code?.coding?.[0]?.code, Date.parse(effectiveDateTime ?? ''), valueQuantity?.value].join();

export const hasSameContent = (one: ObservationIn | FullObservationFragment, other: typeof one) =>
  contentOf(one) === contentOf(other);
