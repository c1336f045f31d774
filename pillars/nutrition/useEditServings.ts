import { useApolloClient } from '@apollo/client/react';
import { useRef, useState } from 'react';
import { Analytics, Events } from '@/core/analytics';
import { errors, presentKWError } from '@/core/errors';
import { localISOString } from '@/core/format';
import { PillarTypes } from '@/graphql/coding';
import type { FullObservationFragment } from '@/graphql/mainApiFragments.generated';
import type { CodingIn } from '@/graphql/schemaTypes.generated';
import { incrementOvraPoints, useAddResourceToMutationCache } from '@/health';
import { calculateTodayServings } from '../entries/pillarRules';
import { nutritionMaxServings } from '../limits/pillarLimits';
import { useValidationMethods } from '../limits/validation';
import { maxWarning } from './nutritionPillar';
import { nutritionWeekOf, observationsIn, readObservationsRange } from './nutritionWeek';
import { mutationUpdateObservation } from './updateNutritionObservation';
import { nutritionTracking, useDeleteServings } from './useServings';

const step = 0.5;

/** Changes an entry's servings and food. No servings delete it. */
export function useEditServings(observation: FullObservationFragment) {
  const client = useApolloClient();
  const { notGreaterThan } = useValidationMethods();
  const addToLocalCache = useAddResourceToMutationCache(PillarTypes.Nutrition);
  const deleteServings = useDeleteServings();
  const stored = observation.valueQuantity?.value ?? 0;
  const [servings, setServings] = useState(stored);
  const isSaving = useRef(false);

  async function update(coding?: CodingIn) {
    const { id, effectiveDateTime } = observation;
    const effectiveDate = effectiveDateTime ? new Date(effectiveDateTime) : new Date();
    const listed = observationsIn(readObservationsRange(nutritionWeekOf(effectiveDate), client));
    const change = servings - stored;
    const total = calculateTodayServings(listed, effectiveDate) + change;
    if (!notGreaterThan(total, nutritionMaxServings, maxWarning)) return false;
    try {
      await mutationUpdateObservation({ id, value: servings, effectiveDate, coding }, client, addToLocalCache);
    } catch (failure) {
      await presentKWError(errors.ERROR_UPDATING_NUTRITION(failure));
      return false;
    }
    incrementOvraPoints(change, PillarTypes.Nutrition, client, localISOString(effectiveDate));
    void Analytics.track(Events.pillar.itemEdited, nutritionTracking);
    return true;
  }

  /** Resolves with what has become of the entry, or with nothing if the user has to try again. */
  async function save(coding?: CodingIn): Promise<'saved' | 'deleted' | undefined> {
    if (isSaving.current) return undefined;
    isSaving.current = true;
    if (servings === 0) {
      await deleteServings(observation);
      return 'deleted';
    }
    if (await update(coding)) return 'saved';
    isSaving.current = false;
    return undefined;
  }

  return {
    servings,
    add: () => setServings((shown) => shown + step),
    subtract: () => setServings((shown) => Math.max(0, shown - step)),
    save,
  };
}
