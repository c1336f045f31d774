/*
 * Holds the context through which components read the active account and the headers that name it
 * in requests. The provider hands on the value of the context around it.
 */
import type { UseQueryResult } from '@tanstack/react-query';
import { createContext, type PropsWithChildren, useContext } from 'react';
import type { Account } from './useAccounts';

export type AccountHeaders = { 'Norvale-Account': string };

export type ActiveAccountContextValue = {
  account?: Account;
  /**
   * Undefined until an account is known. The hooks that read an account's data wait for it before
   * they send a request.
   */
  accountHeaders?: AccountHeaders;
  /** The accounts that take part in research, in the server's order. */
  accountsWithProduct: Account[];
  refetch: () => Promise<UseQueryResult<Account[]>>;
  setActiveAccountId: (accountId: string) => Promise<void>;
  isLoading: boolean;
  isFetched: boolean;
  error?: Error | null;
};

/**
 * The default for the actions: a call without a surrounding value rejects instead of passing
 * unnoticed.
 */
const fail = () => Promise.reject();

const ActiveAccountContext = createContext<ActiveAccountContextValue>({
  accountsWithProduct: [],
  refetch: fail,
  setActiveAccountId: fail,
  isLoading: true,
  isFetched: false,
});

export const useActiveAccount = () => useContext(ActiveAccountContext);

type Props = PropsWithChildren<{ accountIdToSelect?: string }>;

export function ActiveAccountContextProvider({ children }: Props) {
  return <ActiveAccountContext value={useActiveAccount()}>{children}</ActiveAccountContext>;
}
