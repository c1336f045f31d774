import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useLayoutEffect } from 'react';
import { LayoutAnimation } from 'react-native';
import { useOnAppStateChange } from '@/common/helpers';
import { Analytics, Events } from '@/core/analytics';
import { ZQWearablesSync } from '@/platform/device/healthStore';
import { logger } from '../logger';
import { useWearablesSync } from '../WearablesContext';
import type { SyncTypeSelections, WearableIntegration } from '../WearablesSyncConfig';
import { EHRType } from '../wearableTypes';
import { useWearableBackfill } from './useWearableBackfill';

/** The integrations, or those of one kind, and the changes that the user can make to them. */
export function useSyncData(ehrType?: string) {
  const { appId, data, error, loading, refetch, syncConfig, isSaving, whileSaving, backfillHealthData } =
    useWearablesSync();
  const { enabledBackfillWearables, backfillEHR } = useWearableBackfill(data);
  const allWearables = data?.items ?? [];
  const wearables = allWearables.filter((wearable) => !ehrType || wearable.ehrType === ehrType);

  // The user signs in to a source in a browser, so only the return to the app can show the result.
  useOnAppStateChange(refetch);
  useFocusEffect(useCallback(() => void refetch(), [refetch]));
  // biome-ignore lint/correctness/useExhaustiveDependencies: the spinner moves the list when it comes or goes
  useLayoutEffect(() => LayoutAnimation.easeInEaseOut(), [loading]);

  async function onToggleWearable(ehrId: string, enabled: boolean) {
    if (!syncConfig) return {};
    const response = await whileSaving(() => syncConfig.toggleWearableIntegration(ehrId, enabled, { appId }));
    const syncType = wearables.find((wearable) => wearable.ehrId === ehrId)?.ehrType;
    void Analytics.track(enabled ? Events.sync.toggledOn : Events.sync.toggledOff, { syncType });
    if (!enabled && syncType === EHRType.HealthKit) await stopBackgroundDelivery();
    return response;
  }

  async function onSyncTypeSelectionsUpdate(selections: SyncTypeSelections) {
    // A failed request may have been stored, and the next choice would undo it if the list didn't show it.
    if (syncConfig) await whileSaving(() => syncConfig.setSyncTypes(selections).finally(refetch));
  }

  async function onBackfillWearable(wearable: WearableIntegration) {
    if (wearable.ehrType !== EHRType.HealthKit) return backfillEHR(wearable.ehrId);
    // Not awaited: it runs on the phone and can take minutes. After a failure, the provider resumes it.
    void backfillHealthData();
    return true;
  }

  return {
    error,
    wearables,
    allWearables,
    // Disables the list. A second press would open another sign-in page, or save outdated choices.
    loading: loading || isSaving,
    enabledBackfillWearables,
    onToggleWearable,
    onSyncTypeSelectionsUpdate,
    onBackfillWearable,
    onRefreshNeeded: refetch,
  };
}

async function stopBackgroundDelivery() {
  if (!(await ZQWearablesSync.isHealthKitAllowed()) || !(await ZQWearablesSync.isObservingHealthKit())) return;
  await ZQWearablesSync.stopObservingHealthKit();
  logger.info({}, 'HealthKit background sync turned off when user toggled off');
}
