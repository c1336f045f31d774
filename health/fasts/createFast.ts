/*
 * Lets a component create a fast, through a hook or a render-prop component. Each call goes
 * through `createFastOnce`, which sends the mutation and, if the response is lost, looks for the
 * fast on the server. Both ways share one `update`, so the cache ends up the same. A failure goes
 * either to the recovery for a running fast or to an alert chosen by the server's message.
 */
import type { ReactNode } from 'react';
import { useCallback, useMemo } from 'react';
import { errors, presentKWError } from '@/core/errors';
import { reducedFailure } from '@/core/monitoring';
import { getAuthUserId } from '@/core/store';
import { createFastOnce } from './createFastOnce';
import { createFastUpdate, optimisticCreateFast } from './createFastUpdate';
import { type CreateFastMutationVariables, useCreateFastMutation } from './fasts.generated';
import { handleOngoingFastError, isOngoingFastError } from './ongoingFastRecovery';

type MutationOptions = NonNullable<Parameters<typeof useCreateFastMutation>[0]>;
type CreateOptions = Parameters<ReturnType<typeof useCreateFastMutation>[0]>[0] & {
  variables: CreateFastMutationVariables;
};
type FutureStartHandler = (failure: Error) => void;

function presentFailure(failure: Error, onFutureStartError?: FutureStartHandler) {
  const { message } = reducedFailure(failure);
  // The kinds of failure are told apart only by the server's wording. A message that matches none
  // of these texts gets the general alert.
  if (message.includes('Fasts cannot start in the future')) {
    // The caller's handler replaces the alert, so the user doesn't see both.
    if (onFutureStartError) onFutureStartError(failure);
    else void presentKWError(errors.ERROR_FAST_STARTS_IN_FUTURE(failure));
  } else if (message.includes('Fasts cannot end in the future')) {
    void presentKWError(errors.ERROR_FAST_ENDS_IN_FUTURE(failure));
  } else if (message.includes('The goalDuration must be positive')) {
    void presentKWError(errors.ERROR_FAST_GOAL_DURATION_NEGATIVE(failure));
  } else {
    void presentKWError(errors.ERROR_CREATING_FAST(failure));
  }
}

/**
 * Starts a fast, or enters a past one. The returned function alerts the user to a failure, and never rejects. If the
 * server reports that another fast is running, `handleOngoingFastError` solves that.
 */
export function useCreateFast({
  onFutureStartError,
  ...options
}: Omit<MutationOptions, 'onError'> & { onFutureStartError?: FutureStartHandler } = {}) {
  const userId = getAuthUserId();
  // `create` depends on `update`, so a new one on each render would also change the identity of
  // the returned function.
  const update = useMemo(() => createFastUpdate(userId), [userId]);
  // `options` comes last, so a caller's `update` or `optimisticResponse` replaces the one given
  // here.
  const [mutate, state] = useCreateFastMutation({ update, optimisticResponse: optimisticCreateFast, ...options });
  const { client } = state;
  const create = useCallback(
    (createOptions: CreateOptions) => {
      const { variables } = createOptions;
      return createFastOnce(client, variables, () => mutate(createOptions), update).catch((error: Error) => {
        // The recovery isn't awaited: the caller gets the error while it may still be running.
        if (isOngoingFastError(error)) void handleOngoingFastError(userId, client, variables);
        else presentFailure(error, onFutureStartError);
        // The failure becomes a normal result, so a caller has to check `error` before it relies
        // on `data`.
        return { data: undefined, error };
      });
    },
    [mutate, update, userId, client, onFutureStartError],
  );
  return [create, state] as const;
}

type CreateFast = ReturnType<typeof useCreateFast>;

export const MutationCreateFast = ({ children }: { children: (...createFast: CreateFast) => ReactNode }) =>
  children(...useCreateFast());
