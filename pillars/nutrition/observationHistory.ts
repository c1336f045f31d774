import { useApolloClient } from '@apollo/client/react';
import type { PillarTypes } from '@/graphql/coding';
import type { FullObservationFragment } from '@/graphql/mainApiFragments.generated';
import { type HistoryOptions, useEntryHistory } from '@/health';
import {
  appendObservationToNutritionCache,
  getObservationHistoryVariables,
  nutritionWeek,
  readObservationsRange,
} from './nutritionWeek';

/** Nutrition is the only pillar whose entries are observations. */
type Options = HistoryOptions<typeof PillarTypes.Nutrition>;

const periodOf = ({ effectiveDateTime }: FullObservationFragment) => [effectiveDateTime] as const;

/**
 * The servings of a week, and whether all of them have loaded. If several views show the same week, only the primary
 * one reloads it.
 */
export function useObservationHistory(options: Options) {
  const { pillarType, startDate, endDate, primary } = options;
  const { cache } = useApolloClient();
  const variables = getObservationHistoryVariables(pillarType, startDate, endDate);
  const query = nutritionWeek.useQuery(variables, { fetchPolicy: primary ? 'cache-and-network' : 'cache-first' });
  const result = useEntryHistory(options, {
    query,
    list: query.data?.patient?.observationsConnection,
    isCached: () => readObservationsRange(variables, cache) !== null,
    append: (observation) => appendObservationToNutritionCache(cache, observation, variables),
    periodOf,
  });
  return [result, !result.loading && !result.retry] as const;
}
