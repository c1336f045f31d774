import { type ComponentType, createContext, useContext } from 'react';

export type ConnectivityRecord = {
  hasConnection: boolean;
  /** Asks the platform to read the state of the network again. */
  retryConnection?: () => Promise<void>;
  ToggleConnectionButton?: ComponentType;
};

export const ConnectivityContext = createContext<ConnectivityRecord>({ hasConnection: true });

export const useHasConnection = () => useContext(ConnectivityContext);
