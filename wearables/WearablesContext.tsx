import { createContext, type ReactNode, useCallback, useContext, useEffect, useMemo, useRef, useState } from 'react';
import { useActiveAccount, useAuth, useRetryAfterFailure } from '@/common/contexts';
import { useBusy } from '@/common/helpers/useBusy';
import { useLatestRequest } from '@/common/helpers/useLatestRequest';
import { useNewest } from '@/common/helpers/useNewest';
import { lazyPart } from '@/common/navigation';
import { restApiClient } from '@/core/rest';
import { ZQWearablesSync } from '@/platform/device/healthStore';
import { appId, isResearchApp } from './appIdentity';
import type { BackfillHealthData } from './health-store/useBackfill';
import { logger } from './logger';
import { type WearableIntegrationList, WearablesSyncConfig } from './WearablesSyncConfig';

const HealthKitSync = lazyPart(
  () => import('./health-store/HealthKitSync'),
  () => null,
);

type Progress = {
  loading: boolean;
  /** Whether a request has finished, successfully or not. */
  hasFetched?: boolean;
  /** Why the last request failed. */
  error?: unknown;
};

export type WearablesRecord = Progress & {
  appId: string;
  /** The last list that could be loaded. */
  data?: WearableIntegrationList;
  refetch: () => Promise<void>;
  syncConfig?: WearablesSyncConfig;
  /** Whether a change to the list is being saved. It may have been made on a screen that the user has left since. */
  isSaving: boolean;
  whileSaving: ReturnType<typeof useBusy>[1];
  backfillHealthData: BackfillHealthData;
};

const WearablesContext = createContext<WearablesRecord>({
  loading: true,
  appId,
  refetch: () => Promise.resolve(),
  isSaving: false,
  whileSaving: (work) => work(),
  backfillHealthData: () => Promise.resolve(false),
});

export const useWearablesSync = () => useContext(WearablesContext);

function useIsHealthKitAllowed() {
  const [isAllowed, setIsAllowed] = useState(false);
  useEffect(() => {
    ZQWearablesSync.isHealthKitAllowed().then(setIsAllowed, (failure) =>
      logger.warn('Error checking for HealthKit', failure),
    );
  }, []);
  return isAllowed;
}

/** Provides the signed-in user's integrations, and syncs Apple Health on a phone that has it. */
export function WearablesContextProvider({ children }: { children?: ReactNode }) {
  const { loading: authLoading } = useAuth();
  const { accountId, accountHeaders, ovraAccountHeaders } = useActiveAccount().data ?? {};
  const [progress, setProgress] = useState<Progress>({ loading: true });

  // The consumer apps store wearable data in the selected account, the research app in the user's own.
  useEffect(() => {
    if (isResearchApp || !accountHeaders) return;
    const { request } = restApiClient.client.interceptors;
    const interceptor = request.use((config) => {
      if (/\/(wearables|ehr)/.test(config.url ?? '')) config.headers.set(accountHeaders);
      return config;
    });
    return () => request.eject(interceptor);
  }, [accountHeaders]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each account has its own integrations
  const syncConfig = useMemo(
    () =>
      authLoading || !ovraAccountHeaders
        ? undefined
        : new WearablesSyncConfig({ client: restApiClient.client, logger }),
    [authLoading, ovraAccountHeaders, accountHeaders],
  );

  const [data, followList] = useNewest<WearableIntegrationList | undefined>(undefined, accountId);
  const startRequest = useLatestRequest();
  const refetch = useCallback(async () => {
    if (!syncConfig) return;
    const isLatest = startRequest();
    setProgress(({ hasFetched }) => ({ loading: true, hasFetched }));
    let error: unknown;
    try {
      await followList(syncConfig.getWearableIntegrations({ appId }));
    } catch (failure) {
      logger.warn('Error fetching wearables', failure);
      error = failure;
    }
    if (isLatest()) setProgress({ loading: false, hasFetched: true, error });
  }, [syncConfig, followList, startRequest]);
  useEffect(() => void refetch(), [refetch]);
  // Without the list nothing is synced, and a sync reads only a week back.
  useRetryAfterFailure(progress.error, refetch);

  const [isSaving, whileSaving] = useBusy();
  const isHealthKitAllowed = useIsHealthKitAllowed();
  const backfill = useRef<BackfillHealthData>(null);
  const backfillHealthData = useCallback(async (start?: Date) => backfill.current?.(start) ?? false, []);

  const record = useMemo(
    () => ({ ...progress, data, appId, refetch, syncConfig, isSaving, whileSaving, backfillHealthData }),
    [progress, data, refetch, syncConfig, isSaving, whileSaving, backfillHealthData],
  );
  return (
    <WearablesContext value={record}>
      {isHealthKitAllowed && <HealthKitSync backfillRef={backfill} syncConfig={syncConfig} list={data} />}
      {children}
    </WearablesContext>
  );
}
