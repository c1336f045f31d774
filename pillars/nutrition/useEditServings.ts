import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { PillarTypes } from '@/graphql/coding';
import type { FullObservationFragment } from '@/graphql/mainApiFragments.generated';
import type { CodingIn } from '@/graphql/schemaTypes.generated';
import { useAddResourceToMutationCache } from '@/health';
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
  const [servings, setServings] = useState(stored);

  function update(coding?: CodingIn) {
    const { id, effectiveDateTime } = observation;
    const date = effectiveDateTime ? new Date(effectiveDateTime) : new Date();
    const amount = servings - stored;
    return change({ amount, date, total: listedServings(date, client) + amount }, () =>
      mutationUpdateObservation({ id, value: servings, effectiveDate: date, coding }, client, addToLocalCache),
    );
  }

  return {
    servings,
    add: () => setServings((shown) => shown + step),
    subtract: () => setServings((shown) => Math.max(0, shown - step)),
    update,
    remove: () => deleteServings(observation),
  };
}
