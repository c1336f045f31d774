import { useState } from 'react';
import { extractBulkSettings, type TrackerRecord } from '../model/types';
import { notifier } from '../sync/events';
import { useTrackTileService } from '../sync/serviceContext';
import { movedTrackers } from './trackerPlaces';

/** Saves the places of the active trackers in the list; resolves to whether it worked. */
export function useSyncTrackerOrder() {
  const { upsertTrackers } = useTrackTileService();
  const [loading, setLoading] = useState(false);
  const [hasError, setHasError] = useState<boolean>();

  async function syncTrackerOrder(inOrder: TrackerRecord[]) {
    const moved = movedTrackers(inOrder);
    setHasError(false);
    if (moved.length === 0) return true;
    setLoading(true);
    const saved = await upsertTrackers(moved.map(extractBulkSettings)).then(
      () => true,
      () => false,
    );
    if (saved) notifier.emit('trackerChanged', ...moved);
    setHasError(!saved);
    setLoading(false);
    return saved;
  }
  return { syncTrackerOrder, loading, hasError };
}
