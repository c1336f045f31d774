import type { ApolloCache, ApolloClient } from '@apollo/client';
import type { UnitSymbol } from '@/core/units';
import type { ObservationType } from '@/graphql/coding';
import { nextYearStartDate } from '@/graphql/profile';
import { contain } from '../contain';
import { getMutationCreateGoalVariables, storedValue } from './measurementInput';
import {
  CreateGoalMutationDocument,
  type CreateGoalMutationMutation,
  GetLastGoalByTypeQueryDocument,
  type GetLastGoalByTypeQueryGoalsConnectionFragment,
} from './measurements.generated';

/** The goals' screens and cache update share these variables, because they are part of the cache key. */
export const lastGoalQuery = (measure: string) => ({
  query: GetLastGoalByTypeQueryDocument,
  variables: { measure, startDate: [`lt${nextYearStartDate()}`] },
});

/** Makes a created goal the latest of its measure. */
export function addGoalToCache(cache: ApolloCache, { data }: { data?: CreateGoalMutationMutation | null }) {
  const node = data?.createGoal;
  const measure = node?.target?.measure?.coding?.[0]?.code;
  if (!measure) return;
  const goalsConnection: GetLastGoalByTypeQueryGoalsConnectionFragment = {
    __typename: 'GoalsConnection',
    edges: [{ __typename: 'GoalEdge', node }],
  };
  contain('Error updating the cache for new goal', () => {
    cache.updateQuery(
      lastGoalQuery(measure),
      (cached) => cached?.patient && { patient: { ...cached.patient, goalsConnection } },
    );
  });
}

/** `value` is in `unit`, and is converted to the unit in which the type is stored. */
export const mutationCreateGoal = (
  observationType: ObservationType,
  unit: UnitSymbol,
  value: number,
  effectiveDate: Date,
  client: ApolloClient,
) =>
  client.mutate({
    mutation: CreateGoalMutationDocument,
    variables: getMutationCreateGoalVariables({
      observationType,
      value: storedValue(observationType, unit, value),
      effectiveDate,
    }),
    update: addGoalToCache,
  });
