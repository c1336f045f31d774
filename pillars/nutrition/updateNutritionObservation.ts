import type { ApolloClient } from '@apollo/client';
import { codingForObservationType, ObservationType } from '@/graphql/coding';
import type { CodingIn } from '@/graphql/schemaTypes.generated';
import { accepted, changeOnce } from '@/graphql/writes';
import { getMutationCreateObservationVariables, UpdateObservationMutationDocument } from '@/health';
import { type AddServings, nutritionCacheUpdater } from './nutritionCacheUpdate';
import { hasSameContent, nutritionWeek, nutritionWeekOf, observationsIn } from './nutritionWeek';

const observationType = ObservationType.Nutrition;

type Entry = {
  id: string;
  value: number;
  effectiveDate: Date;
  /** Without one, the servings are of no particular food. */
  coding?: CodingIn;
};

/** Rejects if the change could not be saved. */
export async function mutationUpdateObservation(
  { coding = codingForObservationType(observationType), ...entry }: Entry,
  client: ApolloClient,
  addToLocalCache: AddServings,
) {
  const { observation } = getMutationCreateObservationVariables({ observationType, ...entry });
  // Unlike a new entry, a changed one has a single coding.
  const changed = { ...observation, code: { coding: [coding] } };
  const week = nutritionWeekOf(entry.effectiveDate);
  const update = nutritionCacheUpdater(changed, week, addToLocalCache);
  await changeOnce(
    () =>
      accepted(
        client.mutate({ mutation: UpdateObservationMutationDocument, variables: { observation: changed }, update }),
      ),
    async () => {
      const stored = observationsIn(await nutritionWeek.reload(client, week))?.find(({ id }) => id === entry.id);
      if (!stored || !hasSameContent(stored, changed)) return false;
      update(client.cache, { data: { updateObservation: stored } });
      return true;
    },
  );
}
