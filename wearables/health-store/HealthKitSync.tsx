/*
 * Turns the loaded list into what HealthKit's three kinds of sync need, and renders nothing. The
 * enabled HealthKit integration, the patient and the service's config make up one target, which
 * the foreground sync and the backfill share. Samples announced by background delivery go through
 * the foreground sync's own `requestSync`.
 */
import { type Ref, useImperativeHandle, useMemo } from 'react';
import { useActiveAccount } from '@/common/contexts';
import { useCurrentAppState, useStableCallback } from '@/common/helpers';
import { isResearchApp } from '../appIdentity';
import { appNativeSyncTypes } from '../appNativeSyncTypes';
import { logger } from '../logger';
import { WearablesSync } from '../WearablesSync';
import type { WearableIntegrationList, WearablesSyncConfig } from '../WearablesSyncConfig';
import { EHRType } from '../wearableTypes';
import { type BackfillHealthData, useBackfill } from './useBackfill';
import { useBackgroundDelivery } from './useBackgroundDelivery';
import { useForegroundSync } from './useForegroundSync';

type Props = {
  syncConfig?: WearablesSyncConfig;
  list?: WearableIntegrationList;
  backfillRef: Ref<BackfillHealthData>;
};

/** Keeps Apple Health in sync. It is a component so that the provider can load it lazily, only where HealthKit exists. */
export default function HealthKitSync({ syncConfig, list, backfillRef }: Props) {
  const account = useActiveAccount().data;
  const patientId = isResearchApp ? account?.ovraPatientMapping?.patientId : account?.patientId;
  const isActive = useCurrentAppState().currentAppState === 'active';

  const integration = list?.items.find(({ ehrType, enabled }) => ehrType === EHRType.HealthKit && enabled);
  // Stays false until the list has loaded, so that a list still on its way isn't taken for a
  // disconnection.
  const isTurnedOff = Boolean(list) && !integration;
  const isDisconnected = useStableCallback(() => isTurnedOff);
  // Drops types that aren't in `appNativeSyncTypes`: `workout` and `immunization` leave only
  // `workout`. Without an integration the list is empty.
  const syncTypes = useMemo(
    () => integration?.syncTypes?.filter((type) => appNativeSyncTypes.includes(type)) ?? [],
    [integration],
  );
  // Undefined until the config, the integration and the patient are all known. Memoized so that a
  // render alone doesn't create another `WearablesSync`.
  const target = useMemo(() => {
    if (!syncConfig || !integration || !patientId) return undefined;
    const wearablesSync = new WearablesSync({ client: syncConfig.client, wearablesSyncConfig: syncConfig, logger });
    return { wearablesSync, ehrId: integration.ehrId, patientId, syncTypes, isDisconnected };
  }, [syncConfig, integration, patientId, syncTypes, isDisconnected]);

  const requestSync = useForegroundSync(target, integration?.meta?.syncBeginTimestamp, isActive);
  useBackgroundDelivery({ syncTypes, isTurnedOff, isActive, onSamples: requestSync });
  const backfill = useBackfill({ target, patientId, isTurnedOff, isActive });
  useImperativeHandle(backfillRef, () => backfill, [backfill]);
  return null;
}
