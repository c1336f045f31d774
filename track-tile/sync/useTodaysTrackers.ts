import { useEffect } from 'react';
import { errorClient } from '@/core/monitoring';
import { onForeground } from '@/platform/device/appState';
import type { TrackerValuesContext } from '../model/types';
import { onEntriesChanged } from './events';
import { useTrackers } from './useTrackers';
import { useTrackerValues } from './useTrackerValues';

/**
 * The data that a tile shows. It is read again after changes on other screens, and when the user returns to the app,
 * because another device may have changed it. `retry` is defined if any of it failed to load.
 */
export function useTodaysTrackers(valuesContext: TrackerValuesContext) {
  const { trackers, pillarTrackers, ...catalogue } = useTrackers();
  const { trackerValues, refresh, ...today } = useTrackerValues(valuesContext);
  useEffect(() => {
    // If this fails, the tile keeps what it shows.
    const readAgain = () => void refresh().catch(errorClient.notify);
    const stops = [onForeground(readAgain), onEntriesChanged(readAgain)];
    return () => {
      for (const stop of stops) stop();
    };
  }, [refresh]);
  const failed = [catalogue, today].filter(({ error }) => error);
  const retry = () => {
    for (const each of failed) each.retry();
  };
  return {
    trackers,
    pillarTrackers,
    values: trackerValues[0] ?? {},
    loadingTrackers: catalogue.loading,
    loadingValues: today.loading,
    retry: failed.length > 0 ? retry : undefined,
  };
}
