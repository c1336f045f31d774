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

/** Unlike a new entry, a changed one has a single coding. */
function getMutationUpdateObservationVariables({ coding, ...entry }: Entry) {
  const { observation } = getMutationCreateObservationVariables({ observationType, ...entry });
  return { observation: { ...observation, code: { coding: [coding ?? codingForObservationType(observationType)] } } };
}

/** Rejects if the change could not be saved. */
export const mutationUpdateObservation = (
  entry: Entry,
  client: ApolloClient,
  addToLocalCache: AddResource<typeof PillarTypes.Nutrition>,
) =>
  saveObservation(client, {
    mutation: UpdateObservationMutationDocument,
    ...getMutationUpdateObservationVariables(entry),
    listVariables: nutritionWeekOf(entry.effectiveDate),
    addToLocalCache,
  });
