/*
 * Offers the latest goal of a measure as a hook and as a higher-order component built on it. The
 * wrapper runs the query when it renders and hands the goal down as props.
 */
import type { ComponentType } from 'react';
import { asWrapperOf } from '@/core/shared';
import { codeForObservationType, type ObservationType } from '@/graphql/coding';
import type { BasicGoalFragment } from '@/graphql/mainApiFragments.generated';
import { lastGoalQuery } from './goals';
import { useGetLastGoalByTypeQueryQuery } from './measurements.generated';

export type LastGoal = { goal: BasicGoalFragment | undefined; loading: boolean };

/** The latest goal for a measure, given by its code. */
export function useLastGoalByType(measure: string): LastGoal {
  const { variables } = lastGoalQuery(measure);
  const { data, loading } = useGetLastGoalByTypeQueryQuery({ variables, context: { noBatch: true } });
  // Undefined while there is no data, and also when the patient has no goal; `loading` tells the
  // two apart.
  return { goal: data?.patient?.goalsConnection?.edges[0]?.node, loading };
}

export type GoalProps = { goal: LastGoal['goal']; lastObservationGoal: LastGoal };

export const withLastObservationGoal =
  (measure: string) =>
  <Props extends object>(Component: ComponentType<Props & GoalProps>) =>
    asWrapperOf(Component, 'WithLastObservationGoal', function WithLastObservationGoal(props: Props) {
      const lastObservationGoal = useLastGoalByType(measure);
      // The injected props come after the spread, so they win over props of the same name from the
      // parent.
      return <Component {...props} goal={lastObservationGoal.goal} lastObservationGoal={lastObservationGoal} />;
    });

export const withLastObservationGoalType = (type: ObservationType) =>
  withLastObservationGoal(codeForObservationType(type));
