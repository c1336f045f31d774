/*
 * Creates a nutrition entry on the server, and by default shows it in the cached week at once. The
 * main hook derives the variables, the week and the cache update from one date, and gives `create`
 * what it takes to tell a lost response from a failure: the entries known before, a way to reload
 * the week and a comparison by content. The other exports wrap that hook, one with an alert for
 * failures and one as an injected prop.
 */
import { useApolloClient } from '@apollo/client/react';
import { isToday } from 'date-fns/isToday';
import { useCallback } from 'react';
import { errors, presentKWError } from '@/core/errors';
import { getStartOfDate, localISOString } from '@/core/format';
import { injectProps } from '@/core/hocs';
import { codingForObservationType, ObservationType, PillarTypes, valueForObservationType } from '@/graphql/coding';
import type { FullObservationFragment } from '@/graphql/mainApiFragments.generated';
import type { CodingIn } from '@/graphql/schemaTypes.generated';
import { accepted, entryCreator, optimisticId } from '@/graphql/writes';
import {
  CreateObservationMutationDocument,
  getMutationCreateObservationVariables,
  useAddResourceToMutationCache,
} from '@/health';
import { nutritionCacheUpdater } from './nutritionCacheUpdate';
import { hasSameContent, nutritionWeek, nutritionWeekOf, observationsIn } from './nutritionWeek';

const observationType = ObservationType.Nutrition;

/**
 * Builds the response that Apollo writes to the cache until the server answers. It needs the type
 * names and fields of a real one, so missing parts become empty strings or null, not undefined.
 */
function optimisticResponseFor(value: number, effectiveDate: Date, { system, code, display }: CodingIn) {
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
) => Promise<FullObservationFragment>;

/**
 * Created once for the module, so all components with the hook share it.
 */
const create = entryCreator<FullObservationFragment>();

export function useCreateNutritionObservation(optimistic = true): CreateNutritionObservation {
  const client = useApolloClient();
  const addToLocalCache = useAddResourceToMutationCache(PillarTypes.Nutrition);
  return useCallback(
    (value, effectiveDate, coding = codingForObservationType(observationType)) => {
      const variables = getMutationCreateObservationVariables({
        observationType,
        value,
        effectiveDate,
        customObservationVariables: { code: { coding: [coding] } },
      });
      const { observation } = variables;
      // The week follows from the date of the entry, not from the week on the screen, which can be
      // another one.
      const week = nutritionWeekOf(effectiveDate);
      const update = nutritionCacheUpdater(observation, week, addToLocalCache);
      const optimisticResponse = optimistic ? optimisticResponseFor(value, effectiveDate, coding) : undefined;
      // The draft has the start of the day instead of the exact time. The same food and amount,
      // added twice today, therefore give equal drafts although their times differ.
      return create({
        draft: [coding, value, getStartOfDate(effectiveDate)],
        // An entry of today doesn't need the list: it has the current time, so no older one can be taken for it. All
        // entries of an earlier day have the same time.
        known: observationsIn(nutritionWeek.read(client.cache, week)) ?? (isToday(effectiveDate) ? [] : undefined),
        reload: async () => observationsIn(await nutritionWeek.reload(client, week)),
        // After a lost response the new id is unknown, so the entry has to be recognized by its
        // content.
        isSame: (other) => hasSameContent(other, observation),
        async send() {
          const mutation = CreateObservationMutationDocument;
          // Apollo runs `update` for the optimistic response and again for the real one. It takes
          // back the optimistic change first, so the entry is not left there twice.
          const { data } = await accepted(client.mutate({ mutation, variables, update, optimisticResponse }));
          return data.createObservation;
        },
        // When the entry is found without a response, Apollo had no real data to run `update`
        // with, so it is called here directly.
        onFound: (createObservation) => update(client.cache, { data: { createObservation } }),
      });
    },
    [client, addToLocalCache, optimistic],
  );
}

/** The returned function creates an entry for now, and alerts the user if that fails. */
export function useCreateTodayNutritionObservation(optimistic = true) {
  const create = useCreateNutritionObservation(optimistic);
  // The alert takes the place of the rejection, so a caller cannot learn of the failure by
  // catching it.
  return useCallback(
    (value: number) =>
      create(value, new Date()).catch((failure) => presentKWError(errors.ERROR_CREATING_NUTRITION(failure))),
    [create],
  );
}

export const withCreateNutritionObservation = injectProps('WithCreateNutritionObservation', () => ({
  createNutritionObservation: useCreateNutritionObservation(),
}));
