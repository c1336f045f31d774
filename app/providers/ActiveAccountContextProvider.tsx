import { useApolloClient } from '@apollo/client/react';
import { type ReactNode, useCallback, useEffect, useEffectEvent, useMemo, useState } from 'react';
import {
  type Account,
  ActiveAccountContext,
  type ActiveAccountRecord,
  useAuth,
  useHasConnection,
  useRetryAfterFailure,
} from '@/common/contexts';
import { useLatestRequest } from '@/common/helpers';
import { ConnectionError } from '@/core/errors';
import { t } from '@/core/i18n';
import { errorClient, reducedFailure } from '@/core/monitoring';
import { restApiClient } from '@/core/rest';
import { GetAccountsQueryDocument } from '@/graphql/mainApiDocuments.generated';
import { storage } from '@/platform/device/storage';
import { showAlert } from '@/platform/views/dialogs';
import { activeAccountFields, loadResearchAccounts } from './loadResearchAccounts';

/** Survives sign-out: the next user starts in the same account, if they belong to it. */
export const selectedAccountIdKey = 'selectedAccountId';

type Load = Pick<ActiveAccountRecord, 'loading' | 'error' | 'data'>;

export function ActiveAccountContextProvider({ children }: { children: ReactNode }) {
  const { loading: authLoading, coreBaseUri } = useAuth();
  const { hasConnection } = useHasConnection();
  const client = useApolloClient();
  const [state, setState] = useState<Load>({ loading: true });
  /** The account that the user has joined since the last successful load. */
  const [joined, setJoined] = useState<{ id: string }>();

  const read = useEffectEvent((joinedId?: string) =>
    loadResearchAccounts({
      accounts: async () => {
        const response = await restApiClient.client.get<{ accounts: Account[] } | undefined>(
          `${coreBaseUri}/v1/accounts`,
        );
        if (!response.data) throw new Error('No account data');
        return response.data.accounts;
      },
      mappedAccounts: async () => {
        const response = await client.query({
          query: GetAccountsQueryDocument,
          fetchPolicy: 'network-only',
          // Don't join a request that was sent before the user joined the account: its response wouldn't have that
          // account.
          context: { queryDeduplication: false },
        });
        if (!response.data) throw response.error ?? new Error('No account data');
        return response.data.accounts ?? [];
      },
      selectedId: () => storage.getItem(selectedAccountIdKey),
      // Full storage must not lock the user out of the app.
      select: (id) => storage.setItem(selectedAccountIdKey, id).catch(errorClient.notify),
      joinedId,
    }),
  );

  const due = state.loading && !authLoading && hasConnection;
  const startRequest = useLatestRequest();
  useEffect(() => {
    if (!due) return;
    const isLatest = startRequest();
    let isInterrupted = false;
    read(joined?.id).then(
      (data) => {
        // The user may have joined an account after this request was sent, and then a newer one is on its way.
        if (!isLatest()) return;
        setJoined(undefined);
        setState({ loading: false, data });
      },
      (failure) => {
        if (isInterrupted) return;
        setState({ loading: false, error: failure });
        showLoadFailure(failure);
      },
    );
    // Runs on a sign-out or a lost connection. The request's failure isn't shown then, and reconnecting sends a new
    // one.
    return () => {
      isInterrupted = true;
    };
  }, [due, joined, startRequest]);

  const refetch = useCallback(() => setState({ loading: true }), []);
  const joinAccount = useCallback(
    (id: string) => {
      setJoined({ id });
      refetch();
    },
    [refetch],
  );
  useRetryAfterFailure(state.error, refetch);

  const record = useMemo(() => {
    const setActiveAccountId = async (id: string) => {
      const { data } = state;
      const active = data?.hasQDAccount && activeAccountFields(id, data);
      if (!active) return console.warn('This account cannot become the active one');
      try {
        await storage.setItem(selectedAccountIdKey, id);
        setState((current) =>
          current.data?.hasQDAccount ? { ...current, data: { ...current.data, ...active } } : current,
        );
      } catch (failure) {
        console.warn('The active account could not be changed', reducedFailure(failure));
      }
    };
    return { ...state, refetch, setActiveAccountId, joinAccount };
  }, [state, refetch, joinAccount]);
  return <ActiveAccountContext value={record}>{children}</ActiveAccountContext>;
}

function showLoadFailure(error: unknown) {
  const { message } = reducedFailure(error);
  errorClient.notify(error);
  if (error instanceof ConnectionError) return;
  showAlert(
    t('Error occurred fetching account info'),
    t('Error occurred: "{{message}}"\n\nPlease let the project admin know.', { message }),
  );
}
