import { useApolloClient } from '@apollo/client/react';
import { isToday } from 'date-fns/isToday';
import { Analytics, Events } from '@/core/analytics';
import { errors, presentKWError } from '@/core/errors';
import { getStartOfDate, localISOString } from '@/core/format';
import {
  codingInputFromLeaf,
  ObservationType,
  PillarTypes,
  trackingPropertiesForObservationType,
} from '@/graphql/coding';
import type { FullObservationFragment } from '@/graphql/mainApiFragments.generated';
import { incrementOvraPoints, useDeleteResourceInMutationCache } from '@/health';
import { calculateTodayServings } from '../entries/pillarRules';
import { useEntries } from '../entries/useEntries';
import { nutritionMaxServings } from '../limits/pillarLimits';
import { useValidationMethods } from '../limits/validation';
import { celebrateDailyTarget } from '../sections/toastContainer';
import { useCreateNutritionObservation } from './createNutritionObservation';
import { deleteNutritionEntry } from './deleteNutritionEntry';
import { maxWarning, servingsGoal } from './nutritionPillar';
import type { FoodNode } from './nutritionRecents';
import { nutritionWeekOf, observationsIn, readObservationsRange } from './nutritionWeek';
import { hasSameContent } from './saveObservation';

export const nutritionTracking = trackingPropertiesForObservationType(ObservationType.Nutrition);

/** Adds servings to a day with their points, unless that would be too many, and tells the user if it fails. */
function useAddServings() {
  const client = useApolloClient();
  const { notGreaterThan } = useValidationMethods();
  const createObservation = useCreateNutritionObservation();

  return async (count: number, food: FoodNode, day: Date) => {
    const date = isToday(day) ? new Date() : getStartOfDate(day);
    const listed = observationsIn(readObservationsRange(nutritionWeekOf(date), client));
    const total = calculateTodayServings(listed, date) + count;

    if (isToday(day) && total >= servingsGoal) void celebrateDailyTarget('nutrition');
    if (!notGreaterThan(total, nutritionMaxServings, maxWarning)) return undefined;
    const takePointsBack = incrementOvraPoints(count, PillarTypes.Nutrition, client, localISOString(date));
    try {
      const created = await createObservation(count, date, codingInputFromLeaf(food));
      void Analytics.track(Events.pillar.itemAdded, nutritionTracking);
      return created;
    } catch (failure) {
      takePointsBack();
      void presentKWError(errors.ERROR_CREATING_NUTRITION(failure));
      return undefined;
    }
  };
}

/** Deletes an entry with its points, and tells the user if that fails. */
export function useDeleteServings() {
  const client = useApolloClient();
  const deleteResource = useDeleteResourceInMutationCache(PillarTypes.Nutrition);

  return async (observation: FullObservationFragment) => {
    const { valueQuantity, effectiveDateTime } = observation;
    const servings = valueQuantity?.value ?? 0;
    const takeBack = incrementOvraPoints(-servings, PillarTypes.Nutrition, client, effectiveDateTime ?? undefined);
    const isDeleted = await deleteNutritionEntry(observation, client, deleteResource);
    if (!isDeleted) takeBack();
  };
}

export const useServings = () => useEntries(useAddServings(), useDeleteServings(), hasSameContent);
