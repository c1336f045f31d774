/*
 * Holds the number of servings shown while an entry is edited, and saves or deletes the entry on
 * request. The buttons change only local state. Nothing is sent until `update`, which works out
 * the difference from the stored amount and the day's new total before it starts the mutation.
 */
import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { PillarTypes } from '@/graphql/coding';
import type { FullObservationFragment } from '@/graphql/mainApiFragments.generated';
import { useAddResourceToMutationCache } from '@/health';
import type { Coding } from '../entries/entryCodings';
import { useEntryChanges } from '../entries/useEntryChanges';
import { nutritionPillar } from './nutritionPillar';
import { listedServings } from './nutritionWeek';
import { mutationUpdateObservation } from './updateNutritionObservation';
import { useDeleteServings } from './useServings';

const step = 0.5;

/** Changes an entry's servings and food. */
export function useEditServings(observation: FullObservationFragment) {
  const client = useApolloClient();
  const { change } = useEntryChanges(nutritionPillar);
  const addToLocalCache = useAddResourceToMutationCache(PillarTypes.Nutrition);
  const deleteServings = useDeleteServings();
  const stored = observation.valueQuantity?.value ?? 0;
  // The stored amount is only the initial state: if `observation` changes later, the number shown
  // stays.
  const [servings, setServings] = useState(stored);

  /** Without a food, the entry keeps its own, which may no longer be in the catalogue. */
  function update(food?: Coding) {
    const date = new Date(observation.effectiveDateTime ?? Date.now());
    // Negative if servings were taken away. From 2 to 1.5 it is -0.5, and a day with 5 listed
    // servings gets a total of 4.5.
    const amount = servings - stored;
    return change({ amount, date, total: listedServings(date, client) + amount }, () =>
      mutationUpdateObservation(observation, servings, client, addToLocalCache, food),
    );
  }

  return {
    servings,
    add: () => setServings((shown) => shown + step),
    // Stops at 0, also from an amount smaller than a step. The updater function lets quick presses
    // add up.
    subtract: () => setServings((shown) => Math.max(0, shown - step)),
    update,
    remove: () => deleteServings(observation),
  };
}
