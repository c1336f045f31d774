import { useState } from 'react';
import type { TrackerRecord } from '../model/types';
import { useTrackTileService } from '../sync/serviceContext';
import { movedTrackers } from './trackerPlaces';

/** Saves the order of the active trackers, and resolves to whether it succeeded. */
export function useSyncTrackerOrder() {
  const { upsertTrackers, fetchTrackers, notifier } = useTrackTileService();
  const [loading, setLoading] = useState(false);
  const [hasError, setHasError] = useState<boolean>();

  /** Sends only the order: the list's units and targets date from when reordering started and may be stale. */
  async function savePlaces(moved: TrackerRecord[]) {
    await upsertTrackers(moved.map(({ metricId, order }) => ({ metricId, order })));
    const saved = (await fetchTrackers()).filter((tracker) =>
      moved.some(({ metricId }) => metricId === tracker.metricId),
    );
    notifier.emit('trackerChanged', ...saved);
  }

  async function syncTrackerOrder(inOrder: TrackerRecord[]) {
    const moved = movedTrackers(inOrder);
    setHasError(false);
    if (moved.length === 0) return true;
    setLoading(true);
    const saved = await savePlaces(moved).then(
      () => true,
      () => false,
    );
    setHasError(!saved);
    setLoading(false);
    return saved;
  }
  return { syncTrackerOrder, loading, hasError };
}
