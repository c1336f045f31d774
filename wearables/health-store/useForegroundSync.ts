/*
 * Runs the regular Apple Health sync in response to triggers. A trigger sets `needsSync`, and the
 * second effect turns it into a call of `sync` once there is a target with types to read.
 * `isSyncing` keeps two syncs from overlapping, and `sync` handles its own failures, so the effect
 * needn't wait for it.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { showSnackbar } from '@/common/toast';
import { errorClient, errorWithInfo, isSessionEnded, presentKWError } from '@/core/errors';
import { t } from '@/core/i18n';
import { reducedFailure } from '@/core/monitoring';
import { currentAppState } from '@/platform/device/appState';
import { logger } from '../logger';
import { regularSyncStart } from '../periods';
import { defaultAnchors } from './anchors';
import { type SyncTarget, syncHealthKitChanges } from './syncHealthKitChanges';
import { appleHealthSynced } from './texts';

/** Syncs whenever the app becomes active, or the returned function is called. A trigger waits until there is a target. */
export function useForegroundSync(target: SyncTarget | undefined, beginsAt: string | undefined, isActive: boolean) {
  const [needsSync, setNeedsSync] = useState(false);
  // A ref, because the effect must see the change at once and no render depends on it.
  const isSyncing = useRef(false);

  useEffect(() => {
    if (isActive) setNeedsSync(true);
  }, [isActive]);

  useEffect(() => {
    // `needsSync` stays set here, so the effect starts the sync when a usable target arrives.
    if (!needsSync || !target?.syncTypes.length) return;
    setNeedsSync(false);
    // This trigger is dropped, but the running sync goes on reading until a read is empty.
    if (isSyncing.current) return logger.info({}, 'HealthKit sync already in progress');
    if (!beginsAt) return;
    isSyncing.current = true;
    void sync(target, regularSyncStart(beginsAt)).finally(() => {
      isSyncing.current = false;
    });
  }, [needsSync, target, beginsAt]);

  // The function keeps its identity, so effects that depend on it don't run again.
  return useCallback(() => setNeedsSync(true), []);
}

async function sync(target: SyncTarget, start: string) {
  // Taken before the sync: one that began in the background stays silent even if the user opens
  // the app meanwhile.
  const isInForeground = currentAppState() === 'active';
  try {
    const hasChanged = await syncHealthKitChanges(target, defaultAnchors, start);
    if (hasChanged && isInForeground) showSnackbar(appleHealthSynced());
  } catch (failure) {
    logger.error('Error in syncing wearables data for resumeSyncIfNeeded', failure);
    // Check for an ended session here. `syncError` changes the error's name, by which `presentKWError` would recognise
    // it.
    if (isInForeground && !isSessionEnded(failure)) void presentKWError(syncError(failure));
    else errorClient.notify(failure);
  }
}

const syncError = (failure: unknown) =>
  errorWithInfo(
    { name: 'Wearables Sync Error', message: reducedFailure(failure).message },
    {
      title: t('Error syncing Apple Health'),
      description: t(
        'There was a problem syncing Apple Health Data. Make sure you have internet access and try again.',
      ),
    },
  );
