import type { ApolloClient } from '@apollo/client';
import { codingForObservationType, ObservationType, type PillarTypes } from '@/graphql/coding';
import type { CodingIn } from '@/graphql/schemaTypes.generated';
import { type AddResource, getMutationCreateObservationVariables, UpdateObservationMutationDocument } from '@/health';
import { nutritionWeekOf } from './nutritionWeek';
import { saveObservation } from './saveObservation';

const observationType = ObservationType.Nutrition;

type Entry = {
  id: string;
  value: number;
  effectiveDate: Date;
  /** Without one, the servings are of no particular food. */
  coding?: CodingIn;
};

/** Rejects if the change could not be saved. */
export function mutationUpdateObservation(
  { coding = codingForObservationType(observationType), ...entry }: Entry,
  client: ApolloClient,
  addToLocalCache: AddResource<typeof PillarTypes.Nutrition>,
) {
  const { observation } = getMutationCreateObservationVariables({ observationType, ...entry });
  return saveObservation(client, {
    mutation: UpdateObservationMutationDocument,
    // Unlike a new entry, a changed one has a single coding.
    observation: { ...observation, code: { coding: [coding] } },
    listVariables: nutritionWeekOf(entry.effectiveDate),
    addToLocalCache,
  });
}
