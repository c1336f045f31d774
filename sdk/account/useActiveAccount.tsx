import type { UseQueryResult } from '@tanstack/react-query';
import {
  createContext,
  type PropsWithChildren,
  useCallback,
  useContext,
  useLayoutEffect,
  useMemo,
  useState,
} from 'react';
import { useAuth } from '../sign-in/useAuth';
import { type Account, useAccounts } from './useAccounts';
import { useStoredId } from './useStoredId';

type AccountHeaders = { 'Norvale-Account': string };

type ActiveAccountContextValue = {
  account?: Account;
  accountHeaders?: AccountHeaders;
  /** The accounts that take part in research, in the server's order. */
  accountsWithProduct: Account[];
  refetch: () => Promise<UseQueryResult<Account[]>>;
  setActiveAccountId: (accountId: string) => Promise<void>;
  isLoading: boolean;
  isFetched: boolean;
  error?: Error | null;
};

const fail = () => Promise.reject();

const ActiveAccountContext = createContext<ActiveAccountContextValue>({
  accountsWithProduct: [],
  refetch: fail,
  setActiveAccountId: fail,
  isLoading: true,
  isFetched: false,
});

export const useActiveAccount = () => useContext(ActiveAccountContext);

const researchProduct = 'QD';

type Props = PropsWithChildren<{
  /** The account to begin with, in place of the one that the user chose last. */
  accountIdToSelect?: string;
}>;

export function ActiveAccountContextProvider({ accountIdToSelect, children }: Props) {
  const { isLoggedIn } = useAuth();
  const { data: accounts, refetch, isLoading, isFetched, error } = useAccounts();
  const { id: storedId, isLoading: isReading, storeId } = useStoredId('selectedAccountId');
  const [account, setAccount] = useState<Account>();
  // A host may keep this provider mounted while the user changes.
  if (account && !isLoggedIn) setAccount(undefined);
  const accountsWithProduct = useMemo(
    () => accounts?.filter(({ products }) => products?.includes(researchProduct)) ?? [],
    [accounts],
  );

  // A layout effect, so that no screen shows the moment in which there are accounts and none is active.
  useLayoutEffect(() => {
    if (isReading || account) return;
    const wantedId = accountIdToSelect ?? storedId;
    const chosen = accountsWithProduct.find(({ id }) => id === wantedId) ?? accountsWithProduct[0];
    if (!chosen) return;
    setAccount(chosen);
    // If it isn't stored, the next start chooses again.
    storeId(chosen.id).catch(() => undefined);
  }, [isReading, account, accountIdToSelect, storedId, accountsWithProduct, storeId]);

  const setActiveAccountId = useCallback(
    async (accountId: string) => {
      const chosen = accountsWithProduct.find(({ id }) => id === accountId);
      if (!chosen) {
        console.warn('Ignoring attempt to set invalid accountId', accountId);
        return;
      }
      setAccount(chosen);
      try {
        await storeId(accountId);
      } catch (failure) {
        console.warn('Unable to set active account', failure);
      }
    },
    [accountsWithProduct, storeId],
  );

  const value = useMemo(
    () => ({
      account,
      accountHeaders: account && { 'Norvale-Account': account.id },
      accountsWithProduct,
      refetch,
      setActiveAccountId,
      isLoading,
      isFetched,
      error,
    }),
    [account, accountsWithProduct, refetch, setActiveAccountId, isLoading, isFetched, error],
  );
  return <ActiveAccountContext value={value}>{children}</ActiveAccountContext>;
}
