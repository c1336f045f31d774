import { type ComponentType, createContext, useContext, useEffect, useEffectEvent } from 'react';
import { onForeground } from '@/platform/device/appState';

export type ConnectivityRecord = {
  hasConnection: boolean;
  /** Checks the network state again. */
  retryConnection?: () => Promise<void>;
  ToggleConnectionButton?: ComponentType;
};

export const ConnectivityContext = createContext<ConnectivityRecord>({ hasConnection: true });

export const useHasConnection = () => useContext(ConnectivityContext);

/** For a provider's load, which has no button: retries it when the connection is back or the app is opened again. */
export function useRetryAfterFailure(error: unknown, retry: () => unknown) {
  const { hasConnection } = useHasConnection();
  const retryIfFailed = useEffectEvent(() => {
    if (error) retry();
  });
  useEffect(() => {
    if (hasConnection) retryIfFailed();
  }, [hasConnection]);
  useEffect(() => onForeground(() => retryIfFailed()), []);
}
