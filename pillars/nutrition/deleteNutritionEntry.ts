/*
 * Deletes a nutrition entry on the server and removes it from the cached week and the local
 * resources. The week changes at once through an optimistic response, while the local resources
 * and the analytics event wait until `changeOnce` has succeeded. A reload of the week can show
 * whether the entry is really gone.
 */
import type { ApolloCache, ApolloClient } from '@apollo/client';
import { Analytics, Events } from '@/core/analytics';
import { errors, presentKWError } from '@/core/errors';
import { ObservationType, trackingPropertiesForObservationType } from '@/graphql/coding';
import type { FullObservationFragment } from '@/graphql/mainApiFragments.generated';
import { accepted, changeOnce, lacks, safeCacheUpdate } from '@/graphql/writes';
import { DeleteObservationMutationDocument, type DeleteResource } from '@/health';
import {
  type ListVariables,
  nutritionWeek,
  nutritionWeekOf,
  removeObservationFromNutritionCache,
} from './nutritionWeek';

/**
 * The optimistic `true` removes the entry at once. If the server then answers `false`, Apollo
 * takes that removal back and `update` leaves the list as it is, so the entry shows again.
 */
const mutationDeleteNutritionObservation = (id: string, client: ApolloClient, listVariables: ListVariables) =>
  client.mutate({
    mutation: DeleteObservationMutationDocument,
    variables: { id },
    optimisticResponse: { deleteObservation: true },
    update: safeCacheUpdate((cache: ApolloCache, { data }) => {
      // The server refuses a deletion by returning false.
      if (data?.deleteObservation) removeObservationFromNutritionCache(cache, id, listVariables);
    }),
  });

/** Deletes an entry, and resolves with whether that worked. It alerts the user to a failure. */
export async function deleteNutritionEntry(
  { id, effectiveDateTime }: Pick<FullObservationFragment, 'id' | 'effectiveDateTime'>,
  client: ApolloClient,
  deleteResourceInMutationCache: DeleteResource,
) {
  // An entry without a time is looked for in the current week.
  const week = nutritionWeekOf(effectiveDateTime ? new Date(effectiveDateTime) : new Date());
  try {
    await changeOnce(
      () => accepted(mutationDeleteNutritionObservation(id, client, week)),
      async () => lacks((await nutritionWeek.reload(client, week))?.patient?.observationsConnection, id),
    );
  } catch (failure) {
    await presentKWError(errors.ERROR_DELETING_ITEM(failure));
    return false;
  }
  // Comes after the server's answer, because nothing here would undo it after a failure.
  deleteResourceInMutationCache(id, [effectiveDateTime]);
  void Analytics.track(Events.pillar.itemDeleted, trackingPropertiesForObservationType(ObservationType.Nutrition));
  return true;
}
