import { createContext, type ReactNode, useCallback, useContext, useEffect, useMemo, useState } from 'react';
import { useActiveAccount, useAuth } from '@/common/contexts';
import { useLatestRequest } from '@/common/helpers/useLatestRequest';
import { App, bundleId, currentApp } from '@/core/config';
import { reducedFailure } from '@/core/monitoring';
import { restApiClient } from '@/core/rest';
import { type WearableIntegrationList, type WearablesLogger, WearablesSyncConfig } from './WearablesSyncConfig';

const isResearchApp = currentApp() === App.Quorid;

/** The app's ID at the wearables service. */
const appId = isResearchApp ? 'doderaz-outcomes' : bundleId.toLowerCase();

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
};

export const WearablesContext = createContext<WearablesRecord>({
  loading: true,
  appId,
  refetch: () => Promise.resolve(),
});

export const useWearablesSync = () => useContext(WearablesContext);

const logger: WearablesLogger = {
  // An axios error contains the user's token, so only a reduced copy is logged.
  error: (message, error, ...context) => console.error(message, reducedFailure(error), ...context),
  info: (details, message) => console.info(message, details),
};

/** Provides the signed-in user's integrations. */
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
      finish({ error: failure });
    }
  }, [syncConfig, startRequest]);
  useEffect(() => void refetch(), [refetch]);

  const record = useMemo(() => ({ ...integrations, appId, refetch, syncConfig }), [integrations, refetch, syncConfig]);
  return <WearablesContext value={record}>{children}</WearablesContext>;
}
