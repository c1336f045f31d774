import type { ApolloCache, ApolloClient } from '@apollo/client';
import { Analytics, Events } from '@/core/analytics';
import { errors } from '@/core/errors';
import { ObservationType, trackingPropertiesForObservationType } from '@/graphql/coding';
import type { FullObservationFragment } from '@/graphql/mainApiFragments.generated';
import { GetObservationsRangeQuery } from '@/graphql/sharedQueries';
import { safeCacheUpdate } from '@/graphql/writes';
import { DeleteObservationMutationDocument, type DeleteResource } from '@/health';
import { deleteEntry } from '../entries/deleteEntry';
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
  const variables = nutritionWeekOf(effectiveDateTime ? new Date(effectiveDateTime) : new Date());
  const isDeleted = await deleteEntry({
    id,
    request: mutationDeleteNutritionObservation(id, client, variables),
    async reloadList() {
      const { data } = await client.query({ query: GetObservationsRangeQuery, variables, fetchPolicy: 'network-only' });
      return data?.patient?.observationsConnection;
    },
    errorFor: errors.ERROR_DELETING_ITEM,
  });
  if (!isDeleted) return false;
  deleteResourceInMutationCache(id, [effectiveDateTime]);
  void Analytics.track(Events.pillar.itemDeleted, trackingPropertiesForObservationType(ObservationType.Nutrition));
  return true;
}
