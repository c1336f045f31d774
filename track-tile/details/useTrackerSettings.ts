import { useEffect, useEffectEvent, useState } from 'react';
import { getAuthUserId } from '@/core/store';
import { withInstall } from '../model/catalogue';
import { isInstalledMetric, metricKey, type TrackerRecord } from '../model/types';
import { getPreferredUnitType, getStoredUnitType } from '../model/units';
import { notifier } from '../sync/events';
import { useTrackTileService } from '../sync/serviceContext';

/** Installs the tracker with the chosen settings when the screen is left, unless it already has them. */
export function useSyncTrackerSettingsEffect(
  tracker: TrackerRecord,
  { unit, target }: { unit: string; target: number },
  onError?: (error: unknown) => void,
) {
  const service = useTrackTileService();
  const sync = useEffectEvent(async () => {
    if (tracker.unit === unit && tracker.target === target) return;
    // Left by signing out: there is no session to save with.
    if (!getAuthUserId()) return;
    // A tracker that has no place yet goes to the end.
    const order = (isInstalledMetric(tracker) ? tracker.order : undefined) ?? Number.MAX_SAFE_INTEGER;
    try {
      const install = await service.upsertTracker(metricKey(tracker), { unit, target, order });
      notifier.emit('trackerChanged', withInstall(tracker, install));
    } catch (failure) {
      onError?.(failure);
    }
  });
  useEffect(() => () => void sync(), []);
}

/** The unit and target that the user chooses; the tracker as they make it. */
export function useTrackerSettings(tracker: TrackerRecord) {
  const [unit, setUnit] = useState(() => getPreferredUnitType(tracker));
  const [target, setTarget] = useState(tracker.target ?? unit.target ?? 0);
  const chooseUnit = (name: string) =>
    setUnit(tracker.units.find((entry) => entry.unit === name) ?? getStoredUnitType(tracker));
  return { unit, chooseUnit, target, setTarget, shownTracker: { ...tracker, unit: unit.unit } };
}
