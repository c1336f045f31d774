import type { ApolloClient } from '@apollo/client';
import { Analytics, Events } from '@/core/analytics';
import { errors, presentKWError } from '@/core/errors';
import { t } from '@/core/i18n';
import { reducedFailure } from '@/core/monitoring';
import { whileSignedIn } from '@/core/session';
import type { BasicFastFragment } from '@/graphql/mainApiFragments.generated';
import { BasicFast } from '@/graphql/sharedFragments';
import { CurrentFastQuery } from '@/graphql/sharedQueries';
import { showAlert } from '@/platform/views/dialogs';
import { createFastOnce } from './createFastOnce';
import { createFastUpdate } from './createFastUpdate';
import { delayWithBackOff } from './delayWithBackOff';
import { updateCacheForFastingStatusChange } from './fastingStatusCache';
import { getFastingDuration } from './fastStats';
import { CreateFastDocument, type CreateFastMutationVariables } from './fasts.generated';
import { wasRecentlyEnded } from './recentlyEndedFasts';

const mostRetries = 4;
/** In seconds. If the running fast is older, the user may have forgotten it, so an alert tells them about it. */
const ageWorthAnAlert = 120;

/** The server has no code for this refusal. */
export const isOngoingFastError = (failure: unknown) =>
  /ongoing fast already exists/i.test(reducedFailure(failure).message);

/**
 * Call it when the server has refused a new fast because another one is running. If that was started on another device,
 * the app continues it. If the user has just ended it on this device, the server doesn't know that yet, so the new fast
 * is sent again. Alerts the user to a failure, and never rejects.
 */
export async function handleOngoingFastError(
  userId: string,
  client: ApolloClient,
  variables: CreateFastMutationVariables,
  attempt = 0,
) {
  try {
    // Keep the response out of the cache. The user may have just ended this fast, and it would appear again.
    const { data } = await client.query({ query: CurrentFastQuery, fetchPolicy: 'no-cache' });
    const fast = data?.currentFast;
    const isRecentlyEnded = fast && wasRecentlyEnded(fast.id);
    if (attempt === 0) {
      const reason = isRecentlyEnded ? 'recently deleted fast' : 'ongoing fast';
      void Analytics.track(Events.fast.ongoingFastError, { reason: fast ? reason : 'unknown' });
    }
    if (!fast || isRecentlyEnded) await retryCreateFast(userId, client, variables, attempt + 1);
    else adoptFast(userId, client, fast, attempt);
  } catch (failure) {
    void presentKWError(errors.ERROR_CREATING_FAST(failure));
  }
}

function adoptFast(userId: string, client: ApolloClient, fast: BasicFastFragment, retryAttempts: number) {
  client.writeFragment({ id: client.cache.identify(fast), fragment: BasicFast, data: fast });
  updateCacheForFastingStatusChange({ proxy: client, newCurrentFast: fast, currentUserId: userId });
  const fastAgeInSeconds = fast.start ? Math.floor(getFastingDuration(new Date(fast.start), new Date())) : 0;
  void Analytics.track(Events.fast.restoreOngoingFast, {
    result: 'resumed ongoing fast',
    fastAgeInSeconds,
    retryAttempts,
  });
  if (fastAgeInSeconds <= ageWorthAnAlert) return;
  showAlert(
    t('Ongoing Fast'),
    t('Looks like you already have a fast in progress! We’ll reflect that in your fasting screen.'),
    [{ text: t('OK') }],
  );
}

export async function retryCreateFast(
  userId: string,
  client: ApolloClient,
  variables: CreateFastMutationVariables,
  attempt: number,
) {
  // Another user may sign in during the delay, and must not get this fast.
  await whileSignedIn(() => new Promise((resolve) => setTimeout(resolve, delayWithBackOff(attempt))));
  try {
    const update = createFastUpdate(userId);
    const send = () => client.mutate({ mutation: CreateFastDocument, variables, update });
    await createFastOnce(client, variables, send, update);
  } catch (failure) {
    if (attempt >= mostRetries || !isOngoingFastError(failure)) throw failure;
    return handleOngoingFastError(userId, client, variables, attempt);
  }
  void Analytics.track(Events.fast.retryStartFastSuccess, { attempt });
}
