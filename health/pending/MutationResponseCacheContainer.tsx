/*
 * Gives the components below it two records of the user's changes: the saved entries that wait for
 * their list, as reducer state, and a fetcher that reloads the points. State, dispatch and fetcher
 * have separate contexts, so a component that only dispatches doesn't render again when the
 * pending entries change.
 */
import { useApolloClient } from '@apollo/client/react';
import { createContext, type Dispatch, type ReactNode, useContext, useMemo, useReducer } from 'react';
import { App, currentApp } from '@/core/config';
import { Feature, useFeatures } from '@/core/features';
import { OvraPointsFetcher } from './OvraPointsFetcher';
import { noPendingMutations, type PendingAction, pendingMutationsReducer } from './pendingMutationsReducer';

export const PendingMutationCacheContext = createContext(noPendingMutations);
export const PendingDispatchContext = createContext<Dispatch<PendingAction>>(() => {});
const FetcherContext = createContext<OvraPointsFetcher | undefined>(undefined);

/** Remembers the pillar entries that the user creates and deletes, until the server and the cached lists have them. */
export function MutationResponseCacheContainer({ children }: { children: ReactNode }) {
  const client = useApolloClient();
  const { refetchVPAfterMutations } = useFeatures(Feature.refetchVPAfterMutations);
  // When this is false, the fetcher still records entries but sends no request by itself.
  const autoRefresh = refetchVPAfterMutations && currentApp() !== App.Tarvel;
  // The fetcher keeps its entries in its own fields, so it must outlive a render. A new client
  // brings a new one with empty lists.
  const fetcher = useMemo(() => new OvraPointsFetcher(client, autoRefresh), [client, autoRefresh]);
  const [pending, dispatch] = useReducer(pendingMutationsReducer, noPendingMutations);
  return (
    <PendingMutationCacheContext value={pending}>
      <PendingDispatchContext value={dispatch}>
        <FetcherContext value={fetcher}>{children}</FetcherContext>
      </PendingDispatchContext>
    </PendingMutationCacheContext>
  );
}

export function useVPFetcher() {
  const fetcher = useContext(FetcherContext);
  if (!fetcher) throw new Error('Trying to use mutation cache without container');
  return fetcher;
}
