/*
 * Reads the patient's latest goal for a measure, creates new goals, and keeps the cached answer in
 * step. The cached query `lastGoal` is what the functions share: `goalIn` takes the goal out of
 * its result, and `addGoalToCache` overwrites its entry once a mutation has returned.
 * `mutationCreateGoal` converts the value, sends it, and can reload the same query to find out
 * whether the goal was stored.
 */
import type { ApolloCache, ApolloClient } from '@apollo/client';
import type { UnitSymbol } from '@/core/units';
import { codeForObservationType, type ObservationType } from '@/graphql/coding';
import type { BasicGoalFragment } from '@/graphql/mainApiFragments.generated';
import { nextYearStartDate } from '@/graphql/profile';
import { accepted, cachedQuery, changeOnce } from '@/graphql/writes';
import { getMutationCreateGoalVariables, storedValue } from './measurementInput';
import {
  CreateGoalMutationDocument,
  type CreateGoalMutationMutation,
  GetLastGoalByTypeQueryDocument,
  type GetLastGoalByTypeQueryGoalsConnectionFragment,
  type GetLastGoalByTypeQueryQuery,
} from './measurements.generated';

/** The latest goal for a measure, given by its code. */
export const lastGoal = cachedQuery(GetLastGoalByTypeQueryDocument, (measure: string) => ({
  measure,
  startDate: [`lt${nextYearStartDate()}`],
}));

/**
 * Undefined when any level is missing or the list is empty.
 */
export const goalIn = (data: GetLastGoalByTypeQueryQuery | null | undefined) =>
  data?.patient?.goalsConnection?.edges[0]?.node;

/** Makes a created goal the latest of its measure. */
export function addGoalToCache(cache: ApolloCache, { data }: { data?: CreateGoalMutationMutation | null }) {
  const node = data?.createGoal;
  // The entry is found by the first coding's code. A goal without one leaves the cache untouched.
  const measure = node?.target?.measure?.coding?.[0]?.code;
  if (!measure) return;
  // One edge replaces the whole list, because `goalIn` reads only the first.
  const goalsConnection: GetLastGoalByTypeQueryGoalsConnectionFragment = {
    __typename: 'GoalsConnection',
    edges: [{ __typename: 'GoalEdge', node }],
  };
  // The spread keeps the patient's other cached fields.
  lastGoal.update(cache, measure, ({ patient }) => patient && { patient: { ...patient, goalsConnection } });
}

/** `value` is in `unit`, and is converted to the unit in which the type is stored. */
export async function mutationCreateGoal(
  observationType: ObservationType,
  unit: UnitSymbol,
  value: number,
  effectiveDate: Date,
  client: ApolloClient,
) {
  // Built once, so that the check below compares with the very start date that was sent.
  const variables = getMutationCreateGoalVariables({
    observationType,
    value: storedValue(observationType, unit, value),
    effectiveDate,
  });
  let stored: BasicGoalFragment | undefined;
  const response = await changeOnce(
    () => accepted(client.mutate({ mutation: CreateGoalMutationDocument, variables, update: addGoalToCache })),
    async () => {
      stored = goalIn(await lastGoal.reload(client, codeForObservationType(observationType)));
      // Compares instants, so two notations of the same moment match. A missing date parses to
      // NaN, which equals nothing, and so never counts as a match.
      return Date.parse(stored?.startDate ?? '') === Date.parse(variables.goal.startDate ?? '');
    },
  );
  // Without a response, the reloaded goal is returned in the shape of a mutation result.
  return response ?? { data: { createGoal: stored } };
}
