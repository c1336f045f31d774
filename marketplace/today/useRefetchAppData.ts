/*
 * Gives a screen one function that reloads the tasks, the active account and the app config, and a
 * flag that is true while it runs. A failure is logged and reported instead of reaching the
 * caller, and the flag is reset either way.
 */
import { useCallback, useContext, useState } from 'react';
import { useActiveAccount, useAppConfig } from '@/common/contexts';
import { errorClient, reducedFailure } from '@/core/monitoring';
import { RefetchTodayContext } from './TodayContainer';

/** Refetches everything that the home screen shows. */
export function useRefetchAppData() {
  const { refetch: refetchAppConfig } = useAppConfig();
  const { refetch: refetchAccount } = useActiveAccount();
  const refetchToday = useContext(RefetchTodayContext);
  const [refetching, setRefetching] = useState(false);

  const refetchAppData = useCallback(async () => {
    setRefetching(true);
    try {
      // These two are only started. The flag follows the app config, which is the one call
      // awaited.
      refetchToday();
      refetchAccount();
      await refetchAppConfig();
    } catch (failure) {
      console.warn('The app data could not be read again', reducedFailure(failure));
      errorClient.notify(failure);
    } finally {
      setRefetching(false);
    }
  }, [refetchAppConfig, refetchAccount, refetchToday]);

  return { refetchAppData, refetching };
}
