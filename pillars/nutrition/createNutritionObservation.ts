import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { errors, presentKWError } from '@/core/errors';
import { localISOString } from '@/core/format';
import { injectProps } from '@/core/hocs';
import { codingForObservationType, ObservationType, PillarTypes, valueForObservationType } from '@/graphql/coding';
import type { CodingIn } from '@/graphql/schemaTypes.generated';
import { optimisticId } from '@/graphql/writes';
import {
  CreateObservationMutationDocument,
  getMutationCreateObservationVariables,
  useAddResourceToMutationCache,
} from '@/health';
import { nutritionWeekOf } from './nutritionWeek';
import { saveObservation } from './saveObservation';

const observationType = ObservationType.Nutrition;

function optimisticAnswer(value: number, effectiveDate: Date, { system, code, display }: CodingIn) {
  const coding = { system: system ?? '', code: code ?? '', display: display ?? '', educationContent: null };
  const { valueQuantity } = valueForObservationType(observationType, value) ?? {};
  return {
    createObservation: {
      __typename: 'Observation' as const,
      id: optimisticId(),
      resourceType: 'Observation' as const,
      code: { __typename: 'CodeableConcept' as const, coding: [{ __typename: 'Coding' as const, ...coding }] },
      effectiveDateTime: localISOString(effectiveDate),
      valueQuantity: valueQuantity ? { __typename: 'Quantity' as const, ...valueQuantity } : null,
      meta: null,
    },
  };
}

/** Rejects if the entry could not be saved. Without a coding, the servings are of no particular food. */
type CreateNutritionObservation = (
  value: number,
  effectiveDate: Date,
  coding?: CodingIn,
) => ReturnType<typeof saveObservation>;

export function useCreateNutritionObservation(optimistic = true): CreateNutritionObservation {
  const client = useApolloClient();
  const addToLocalCache = useAddResourceToMutationCache(PillarTypes.Nutrition);
  return useCallback(
    (value, effectiveDate, coding = codingForObservationType(observationType)) =>
      saveObservation(client, {
        mutation: CreateObservationMutationDocument,
        ...getMutationCreateObservationVariables({
          observationType,
          value,
          effectiveDate,
          customObservationVariables: { code: { coding: [coding] } },
        }),
        listVariables: nutritionWeekOf(effectiveDate),
        addToLocalCache,
        optimisticResponse: optimistic ? optimisticAnswer(value, effectiveDate, coding) : undefined,
      }),
    [client, addToLocalCache, optimistic],
  );
}

/** The returned function creates an entry for now, and tells the user if that fails. */
export function useCreateTodayNutritionObservation(optimistic = true) {
  const create = useCreateNutritionObservation(optimistic);
  return useCallback(
    (value: number) =>
      create(value, new Date()).catch((failure) => presentKWError(errors.ERROR_CREATING_NUTRITION(failure))),
    [create],
  );
}

export const withCreateNutritionObservation = injectProps('WithCreateNutritionObservation', () => ({
  createNutritionObservation: useCreateNutritionObservation(),
}));
