import { type ComponentType, createContext, useContext } from 'react';

export type ConnectivityRecord = {
  hasConnection: boolean;
  /** Checks the network state again. */
  retryConnection?: () => Promise<void>;
  ToggleConnectionButton?: ComponentType;
};

export const ConnectivityContext = createContext<ConnectivityRecord>({ hasConnection: true });

export const useHasConnection = () => useContext(ConnectivityContext);
