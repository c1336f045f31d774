import { injectProps } from '@/core/hocs';
import { codeForObservationType, type ObservationType } from '@/graphql/coding';
import type { BasicGoalFragment } from '@/graphql/mainApiFragments.generated';
import { lastGoalQuery } from './goals';
import { useGetLastGoalByTypeQueryQuery } from './measurements.generated';

type LastGoal = { goal: BasicGoalFragment | undefined; loading: boolean };

/** The latest goal for a measure, given by its code. */
export function useLastGoalByType(measure: string): LastGoal {
  const { variables } = lastGoalQuery(measure);
  const { data, loading } = useGetLastGoalByTypeQueryQuery({ variables, context: { noBatch: true } });
  return { goal: data?.patient?.goalsConnection?.edges[0]?.node, loading };
}

export type GoalProps = { goal: LastGoal['goal']; lastObservationGoal: LastGoal };

export const withLastObservationGoal = (measure: string) =>
  injectProps('WithLastObservationGoal', (): GoalProps => {
    const lastObservationGoal = useLastGoalByType(measure);
    return { goal: lastObservationGoal.goal, lastObservationGoal };
  });

export const withLastObservationGoalType = (type: ObservationType) =>
  withLastObservationGoal(codeForObservationType(type));
