import { createContext, type ReactNode, useCallback, useContext, useEffect, useMemo, useRef, useState } from 'react';
import { useActiveAccount, useAuth, useRetryAfterFailure } from '@/common/contexts';
import { useLatestRequest } from '@/common/helpers/useLatestRequest';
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

type Integrations = {
  loading: boolean;
  /** Whether a request has finished, successfully or not. */
  hasFetched?: boolean;
  data?: WearableIntegrationList;
  error?: unknown;
};

export type WearablesRecord = Integrations & {
  appId: string;
  refetch: () => Promise<void>;
  syncConfig?: WearablesSyncConfig;
  backfillHealthData: BackfillHealthData;
};

const WearablesContext = createContext<WearablesRecord>({
  loading: true,
  appId,
  refetch: () => Promise.resolve(),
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
  const { accountHeaders, ovraAccountHeaders } = useActiveAccount().data ?? {};
  const [integrations, setIntegrations] = useState<Integrations>({ loading: true });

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

  const startRequest = useLatestRequest();
  const refetch = useCallback(async () => {
    if (!syncConfig) return;
    const isLatest = startRequest();
    const finish = (result: Partial<Integrations>) => {
      if (isLatest()) setIntegrations({ loading: false, hasFetched: true, ...result });
    };
    setIntegrations(({ hasFetched, data }) => ({ loading: true, hasFetched, data }));
    try {
      finish({ data: await syncConfig.getWearableIntegrations({ appId }) });
    } catch (failure) {
      logger.warn('Error fetching wearables', failure);
      finish({ error: failure });
    }
  }, [syncConfig, startRequest]);
  useEffect(() => void refetch(), [refetch]);
  // Without the list nothing is synced, and a sync reads only a week back.
  useRetryAfterFailure(integrations.error, refetch);

  const isHealthKitAllowed = useIsHealthKitAllowed();
  const backfill = useRef<BackfillHealthData>(null);
  const backfillHealthData = useCallback(async (start?: Date) => backfill.current?.(start) ?? false, []);

  const record = useMemo(
    () => ({ ...integrations, appId, refetch, syncConfig, backfillHealthData }),
    [integrations, refetch, syncConfig, backfillHealthData],
  );
  return (
    <WearablesContext value={record}>
      {isHealthKitAllowed && <HealthKitSync backfillRef={backfill} syncConfig={syncConfig} list={integrations.data} />}
      {children}
    </WearablesContext>
  );
}
