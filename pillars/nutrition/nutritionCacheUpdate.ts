import type { ApolloCache } from '@apollo/client';
import type { PillarTypes } from '@/graphql/coding';
import type { FullObservationFragment } from '@/graphql/mainApiFragments.generated';
import type { ObservationIn } from '@/graphql/schemaTypes.generated';
import { safeCacheUpdate } from '@/graphql/writes';
import type { AddResource } from '@/health';
import { appendObservationToNutritionCache, type ListVariables } from './nutritionWeek';

export type AddServings = AddResource<typeof PillarTypes.Nutrition>;

type Response = {
  data?: {
    createObservation?: FullObservationFragment | null;
    updateObservation?: FullObservationFragment | null;
  } | null;
};

/** The `update` of a mutation that creates or changes an entry of the week. */
export const nutritionCacheUpdater = (observation: ObservationIn, week: ListVariables, addToLocalCache: AddServings) =>
  safeCacheUpdate((cache: ApolloCache, { data }: Response) => {
    const saved = data?.createObservation ?? data?.updateObservation;
    if (!saved) return;
    appendObservationToNutritionCache(cache, saved, week);
    // Remember the entry even if the cached list has it now. An older response can still arrive, and replace the list
    // with one that lacks it.
    addToLocalCache({ ...observation, id: saved.id }, saved);
  });
