/*
 * Keeps HealthKit's background observation in step with the feature flag and the user's
 * connection. One effect listens for the store's events and forwards new samples to `onSamples`;
 * the other starts or stops the observation itself. Both start and stop first ask whether
 * HealthKit is being observed, so running the effect again is harmless.
 */
import { useEffect } from 'react';
import { useFeatures } from '@/common/contexts/projectFeatures';
import { device } from '@/platform/device/device';
import { onHealthStoreEvent, ZQWearablesSync } from '@/platform/device/healthStore';
import { logger, report } from '../logger';
import type { WearableStateSyncType } from '../wearableTypes';

type Options = {
  /**
   * An effect depends on this array's identity, so a new array at each render would run it each
   * time.
   */
  syncTypes: WearableStateSyncType[];
  /** The list has loaded, and has no enabled Apple Health integration. */
  isTurnedOff: boolean;
  isActive: boolean;
  /**
   * Should keep its identity between renders, or the listeners are removed and added again.
   */
  onSamples: () => void;
};

/** Lets HealthKit wake the app for new samples, until the user disconnects Apple Health. */
export function useBackgroundDelivery({ syncTypes, isTurnedOff, isActive, onSamples }: Options) {
  // False while the features are still loading.
  const isEnabled = Boolean(useFeatures().data?.healthKitBackgroundSync);

  useEffect(() => {
    if (!isEnabled || device.os !== 'ios') return;
    const subscriptions = [
      // The payload isn't logged, because it can contain measurements.
      onHealthStoreEvent('kw:healthkit:sample', () => {
        logger.info({}, 'HealthKit has new samples');
        onSamples();
      }),
      onHealthStoreEvent('kw:healthkit:error', (failure) => logger.warn('HealthKit observation failed', failure)),
    ];
    return () => {
      for (const unsubscribe of subscriptions) unsubscribe();
    };
  }, [isEnabled, onSamples]);

  useEffect(() => {
    // If neither branch applies, for example while the list is loading, the observation is left as
    // it is.
    if (isEnabled && isActive && syncTypes.length > 0)
      startObserving(syncTypes).catch(report('Error occurred setting up HealthKit background sync'));
    else if (isTurnedOff) stopObserving().catch(report('Error occurred disabling HealthKit background sync'));
  }, [isEnabled, isActive, syncTypes, isTurnedOff]);
}

async function startObserving(syncTypes: WearableStateSyncType[]) {
  if (await ZQWearablesSync.isObservingHealthKit()) return;
  const result = await ZQWearablesSync.startObservingHealthKit(syncTypes);
  logger.info({ result }, 'HealthKit background sync set up');
}

async function stopObserving() {
  // Usually there is nothing to stop, and then the warnings below aren't logged.
  if (!(await ZQWearablesSync.isObservingHealthKit())) return;
  logger.warn('Detected HealthKit continued background sync after toggling off - disabling now');
  await ZQWearablesSync.stopObservingHealthKit();
  logger.warn('HealthKit background sync turned off after being detected');
}
