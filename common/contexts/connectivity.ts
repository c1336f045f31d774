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

/**
 * Retries a failed load when the connection is back or the app returns to the foreground. For providers, which can't
 * show a "Try Again" button.
 */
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
