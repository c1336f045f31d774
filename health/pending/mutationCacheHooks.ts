import { useCallback, useContext } from 'react';
import { injectProps } from '@/core/hocs';
import type { PillarTypes } from '@/graphql/coding';
import { isOptimistic } from '@/graphql/writes';
import { PendingDispatchContext, PendingMutationCacheContext, useVPFetcher } from './MutationResponseCacheContainer';
import type { EntryPeriod } from './OvraPointsFetcher';
import type { SavedRecord, SentRecord } from './pillarRecords';

/**
 * Call it after saving an entry, so that the day's points include it. Also pass the saved entry as `pending` if the
 * cached list of its week may lack it. The entry is then shown with that list, and added to it once it has loaded.
 */
export type AddResource<Pillar extends PillarTypes> = (
  resource: SentRecord<Pillar>,
  pending?: SavedRecord<Pillar> | null,
) => void;
export type DeleteResource = (id: string, period: EntryPeriod) => void;

const isSaved = ({ id }: { id?: string | null }) => Boolean(id && !isOptimistic({ id }));

export const usePendingLocalResourcesFromMutationCache = <Pillar extends PillarTypes>(pillar: Pillar) =>
  useContext(PendingMutationCacheContext)[pillar];

/** The ids of deleted entries, which an older response can still list. */
export const useDeletedResourcesFromMutationCache = (pillar: PillarTypes) => useVPFetcher().deletedFrom(pillar);

export function useAddResourceToMutationCache<Pillar extends PillarTypes>(pillar: Pillar): AddResource<Pillar> {
  const fetcher = useVPFetcher();
  const dispatch = useContext(PendingDispatchContext);
  return useCallback(
    (resource, pending) => {
      if (isSaved(resource)) fetcher.addResource(pillar, resource);
      if (pending && isSaved(pending)) dispatch({ type: 'ADD_PENDING', pillar, data: pending });
    },
    [pillar, dispatch, fetcher],
  );
}

export function useMarkResourceFromMutationCacheProcessed(pillar: PillarTypes) {
  const dispatch = useContext(PendingDispatchContext);
  return useCallback((id: string) => dispatch({ type: 'MARK_PROCESSED', pillar, id }), [pillar, dispatch]);
}

export function useDeleteResourceInMutationCache(pillar: PillarTypes): DeleteResource {
  const fetcher = useVPFetcher();
  const markProcessed = useMarkResourceFromMutationCacheProcessed(pillar);
  return useCallback(
    (id, period) => {
      fetcher.deleteResource(pillar, id, period);
      markProcessed(id);
    },
    [pillar, markProcessed, fetcher],
  );
}

export const withAddResourceToMutationCache = <Pillar extends PillarTypes>(pillar: Pillar) =>
  injectProps('WithAddResource', () => ({ addResourceToMutationCache: useAddResourceToMutationCache(pillar) }));

export const withDeleteResourceInMutationCache = (pillar: PillarTypes) =>
  injectProps('WithDeleteResource', () => ({
    deleteResourceInMutationCache: useDeleteResourceInMutationCache(pillar),
  }));
