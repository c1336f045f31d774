/*
 * Provides adding and deleting servings. Both work out the amount and the date first, then hand
 * them to the pillar's shared entry handling together with a function that does the request. The
 * combined hook joins the two with a comparison by content.
 */
import { useApolloClient } from '@apollo/client/react';
import { isToday } from 'date-fns/isToday';
import { getStartOfDate } from '@/core/format';
import { codingInputFromLeaf, PillarTypes } from '@/graphql/coding';
import type { FullObservationFragment } from '@/graphql/mainApiFragments.generated';
import { useDeleteResourceInMutationCache } from '@/health';
import { useAddAndDelete } from '../entries/useAddAndDelete';
import { useEntryChanges } from '../entries/useEntryChanges';
import { useCreateNutritionObservation } from './createNutritionObservation';
import { deleteNutritionEntry } from './deleteNutritionEntry';
import { nutritionPillar } from './nutritionPillar';
import type { FoodNode } from './nutritionRecents';
import { hasSameContent, listedServings } from './nutritionWeek';

function useAddServings() {
  const client = useApolloClient();
  const { add } = useEntryChanges(nutritionPillar);
  const createObservation = useCreateNutritionObservation();

  return (amount: number, food: FoodNode, day: Date) => {
    // Today's entry gets the current time, and one for another day gets the start of that day.
    const date = isToday(day) ? new Date() : getStartOfDate(day);
    // Read from the cache at the moment of adding. With 2 servings listed, adding 0.5 gives 2.5.
    const total = listedServings(date, client) + amount;
    return add({ amount, date, total }, () => createObservation(amount, date, codingInputFromLeaf(food)));
  };
}

/**
 * Also used on its own, by the editing of an entry.
 */
export function useDeleteServings() {
  const client = useApolloClient();
  const { remove } = useEntryChanges(nutritionPillar);
  const deleteResource = useDeleteResourceInMutationCache(PillarTypes.Nutrition);

  return (observation: FullObservationFragment) => {
    const { valueQuantity, effectiveDateTime } = observation;
    // An entry without a time is counted as today's.
    const date = effectiveDateTime ? new Date(effectiveDateTime) : new Date();
    // The amount is passed as a positive number, or 0 if the entry has none.
    return remove(valueQuantity?.value ?? 0, date, () => deleteNutritionEntry(observation, client, deleteResource));
  };
}

export const useServings = () => useAddAndDelete(useAddServings(), useDeleteServings(), hasSameContent);
