import type { TrackerValuesContext } from '../model/types';
import { useTrackers } from './useTrackers';
import { useTrackerValues } from './useTrackerValues';

/** The data that a tile shows. `retry` is defined if any of it failed to load. */
export function useTodaysTrackers(valuesContext: TrackerValuesContext) {
  const { trackers, pillarTrackers, ...catalogue } = useTrackers();
  const { trackerValues, ...today } = useTrackerValues(valuesContext);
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
