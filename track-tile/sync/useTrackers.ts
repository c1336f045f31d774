import { useEffect, useMemo } from 'react';
import { loadingFlags, useLoaded } from '@/common/helpers';
import { isPillar, replaceTrackers, sortTrackers, withoutInstall } from '../model/catalogue';
import { isInstalledMetric, metricKey } from '../model/types';
import { useTrackTileService } from './serviceContext';

export function useTrackers() {
  const { fetchTrackers, notifier } = useTrackTileService();
  const { change, ...request } = useLoaded(fetchTrackers);
  const value = request.kind === 'ready' ? request.value : undefined;

  useEffect(
    () =>
      notifier.addListener('trackerChanged', (...trackers) =>
        change((held) => replaceTrackers(held, trackers.filter(isInstalledMetric))),
      ),
    [notifier, change],
  );
  useEffect(
    () =>
      notifier.addListener('trackerRemoved', (removed) =>
        change((held) =>
          held.map((tracker) => (metricKey(tracker) === removed.metricId ? withoutInstall(tracker) : tracker)),
        ),
      ),
    [notifier, change],
  );

  const sorted = useMemo(() => sortTrackers(value ?? []), [value]);
  const trackers = useMemo(() => sorted.filter((tracker) => !isPillar(tracker)), [sorted]);
  const pillarTrackers = useMemo(() => sorted.filter(isPillar), [sorted]);
  return { trackers, pillarTrackers, ...loadingFlags(request) };
}
