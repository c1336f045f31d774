/*
 * Offers the latest goal of a measure as a hook and as injected props. The wrappers call the hook,
 * which reads the cached query `lastGoal`, so a goal that `addGoalToCache` writes there reaches
 * them too.
 */
import { injectProps } from '@/core/hocs';
import { codeForObservationType, type ObservationType } from '@/graphql/coding';
import type { BasicGoalFragment } from '@/graphql/mainApiFragments.generated';
import { goalIn, lastGoal } from './goals';

type LastGoal = { goal: BasicGoalFragment | undefined; loading: boolean };

/** The latest goal for a measure, given by its code. */
export function useLastGoalByType(measure: string): LastGoal {
  const { data, loading } = lastGoal.useQuery(measure, { context: { noBatch: true } });
  return { goal: goalIn(data), loading };
}

export type GoalProps = { goal: LastGoal['goal']; lastObservationGoal: LastGoal };

export const withLastObservationGoal = (measure: string) =>
  injectProps('WithLastObservationGoal', (): GoalProps => {
    const lastObservationGoal = useLastGoalByType(measure);
    // The goal is passed twice: alone, and together with its loading state.
    return { goal: lastObservationGoal.goal, lastObservationGoal };
  });

export const withLastObservationGoalType = (type: ObservationType) =>
  withLastObservationGoal(codeForObservationType(type));
