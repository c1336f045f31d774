import type { ApolloCache, ApolloClient } from '@apollo/client';
import { Analytics, Events } from '@/core/analytics';
import { errors, isOutcomeUnknown, isSessionEnded, presentKWError } from '@/core/errors';
import { safeCacheUpdate } from '@/graphql/cache';
import { ObservationType, trackingPropertiesForObservationType } from '@/graphql/coding';
import type { FullObservationFragment } from '@/graphql/mainApiFragments.generated';
import { GetObservationsRangeQuery } from '@/graphql/sharedQueries';
import { accepted, DeleteObservationMutationDocument, type DeleteResource } from '@/health';
import { type ListVariables, nutritionWeekOf, removeObservationFromNutritionCache } from './nutritionWeek';

const mutationDeleteNutritionObservation = (id: string, client: ApolloClient, listVariables: ListVariables) =>
  client.mutate({
    mutation: DeleteObservationMutationDocument,
    variables: { id },
    optimisticResponse: { deleteObservation: true },
    update: safeCacheUpdate((cache: ApolloCache, { data }) => {
      // The server answers a refused deletion with false.
      if (data?.deleteObservation) removeObservationFromNutritionCache(cache, id, listVariables);
    }),
  });

/** Deletes an entry, tells the user if that fails, and resolves with whether it worked. */
export async function deleteNutritionEntry(
  { id, effectiveDateTime }: Pick<FullObservationFragment, 'id' | 'effectiveDateTime'>,
  client: ApolloClient,
  deleteResourceInMutationCache: DeleteResource,
) {
  const listVariables = nutritionWeekOf(effectiveDateTime ? new Date(effectiveDateTime) : new Date());
  try {
    await accepted(mutationDeleteNutritionObservation(id, client, listVariables));
  } catch (failure) {
    if (isSessionEnded(failure)) return false;
    const isDeleted = isMissing(id, listVariables, client);
    if (!(isOutcomeUnknown(failure) && (await isDeleted))) {
      await presentKWError(errors.ERROR_DELETING_ITEM(failure));
      return false;
    }
  }
  deleteResourceInMutationCache(id, [effectiveDateTime]);
  void Analytics.track(Events.pillar.itemDeleted, trackingPropertiesForObservationType(ObservationType.Nutrition));
  return true;
}

/** Loads the week again. The server can have deleted the entry although the response was lost. */
async function isMissing(id: string, variables: ListVariables, client: ApolloClient) {
  const query = { query: GetObservationsRangeQuery, variables, fetchPolicy: 'network-only' } as const;
  // If this fails too, the first failure is the one to show.
  const { data } = await client.query(query).catch(() => ({ data: undefined }));
  const list = data?.patient?.observationsConnection;
  return Boolean(list && !list.pageInfo.hasNextPage && list.edges.every(({ node }) => node.id !== id));
}
