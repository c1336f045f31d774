import { useMemo } from 'react';
import { isPillar, sortTrackers } from '../model/catalogue';
import { metricKey, type TrackerRecord } from '../model/types';
import { TRACKERS } from './installs';
import { useTrackTileService } from './serviceContext';
import { useServerCopy } from './useServerCopy';

const keys = [TRACKERS];

export function useTrackers() {
  const { values, ...request } = useServerCopy(useTrackTileService().trackers, keys);
  const sorted = useMemo(() => sortTrackers(values[TRACKERS] ?? []), [values]);
  const trackers = useMemo(() => sorted.filter((tracker) => !isPillar(tracker)), [sorted]);
  const pillarTrackers = useMemo(() => sorted.filter(isPillar), [sorted]);
  return { trackers, pillarTrackers, ...request };
}

/** The tracker as it is now. A screen gets the one that was pressed, whose settings may have changed since. */
export function useCurrentTracker(opened: TrackerRecord) {
  const { values } = useServerCopy(useTrackTileService().trackers, keys);
  return values[TRACKERS]?.find((tracker) => metricKey(tracker) === metricKey(opened)) ?? opened;
}
