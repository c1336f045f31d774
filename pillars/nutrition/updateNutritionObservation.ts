/*
 * Saves a changed amount or food of an existing entry and brings the cached week up to date. One
 * updater serves both ways of confirming the change: the mutation's own answer, or a reload of the
 * week that shows the entry with the new content.
 */
import type { ApolloClient } from '@apollo/client';
import { localISOString } from '@/core/format';
import type { FullObservationFragment } from '@/graphql/mainApiFragments.generated';
import { ObservationResourceType } from '@/graphql/schemaTypes.generated';
import { accepted, changeOnce } from '@/graphql/writes';
import { UpdateObservationMutationDocument } from '@/health';
import { type Coding, codingsWithType } from '../entries/entryCodings';
import { type AddServings, nutritionCacheUpdater } from './nutritionCacheUpdate';
import { hasSameContent, nutritionWeek, nutritionWeekOf, observationsIn } from './nutritionWeek';

/** Changes the number of servings and, if one is given, the food. Rejects if the change could not be saved. */
export async function mutationUpdateObservation(
  stored: FullObservationFragment,
  value: number,
  client: ApolloClient,
  addToLocalCache: AddServings,
  food?: Coding,
) {
  const { id, valueQuantity } = stored;
  // An entry without a time gets the current one, which is sent as well as used to pick the week.
  const effectiveDateTime = stored.effectiveDateTime ?? localISOString();
  // The server keeps all fields that aren't sent, such as the tags.
  const observation = {
    id,
    resourceType: ObservationResourceType.Observation,
    code: { coding: codingsWithType(stored, food) },
    effectiveDateTime,
    valueQuantity: { value, unit: valueQuantity?.unit, system: valueQuantity?.system, code: valueQuantity?.code },
  };
  const week = nutritionWeekOf(new Date(effectiveDateTime));
  const update = nutritionCacheUpdater(observation, week, addToLocalCache);
  await changeOnce(
    () => accepted(client.mutate({ mutation: UpdateObservationMutationDocument, variables: { observation }, update })),
    async () => {
      // Reloads with the same variables that the updater was given, so the entry is looked for in
      // the list that it changes.
      const found = observationsIn(await nutritionWeek.reload(client, week))?.find((other) => other.id === id);
      // After a change from 1 to 1.5 servings, a reloaded entry that still has 1 doesn't count as
      // saved.
      if (!found || !hasSameContent(found, observation)) return false;
      // Apollo runs the updater only for a mutation's result, so an entry found by reloading has
      // to be passed to it by hand.
      update(client.cache, { data: { updateObservation: found } });
      return true;
    },
  );
}
