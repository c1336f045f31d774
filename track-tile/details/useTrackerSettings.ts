import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { onLastMoment } from '@/core/async';
import { isInBackground } from '@/platform/device/appState';
import { withInstall } from '../model/catalogue';
import { metricKey, type TrackerRecord } from '../model/types';
import { getPreferredUnitType } from '../model/units';
import { useTrackTileService } from '../sync/serviceContext';

type Settings = { unit: string; target: number };
type OnError = (error: unknown) => void;

/**
 * Installs the tracker with the chosen settings, if they changed, when the user leaves the screen or the app, or logs
 * out. Returns a function to call with each new choice, because a page that is unloading doesn't render again.
 */
export function useSyncTrackerSettingsEffect(tracker: TrackerRecord, initial: Settings, onError?: OnError) {
  const service = useTrackTileService();
  const isFocused = useIsFocused();
  const chosen = useRef(initial);
  const sent = useRef<Partial<Settings>>(tracker);

  async function sync() {
    const settings = chosen.current;
    if (sent.current.unit === settings.unit && sent.current.target === settings.target) return;
    sent.current = settings;
    try {
      const install = await service.upsertTracker(metricKey(tracker), settings);
      service.notifier.emit('trackerChanged', withInstall(tracker, install));
    } catch (failure) {
      sent.current = {};
      onError?.(failure);
    }
  }

  const onLeave = useEffectEvent(sync);
  useEffect(() => onLastMoment(() => onLeave()), []);
  useEffect(() => () => void onLeave(), []);
  // While another tab is shown, the screen stays mounted.
  useEffect(() => {
    if (!isFocused) void onLeave();
  }, [isFocused]);

  return (settings: Settings) => {
    chosen.current = settings;
    // A field reports a typed target only when it loses the focus, which can be just after that.
    if (!isFocused || isInBackground()) void sync();
  };
}

/** The unit and target that the user chooses, and the tracker in that unit. */
export function useTrackerSettings(tracker: TrackerRecord, onError?: OnError) {
  const [settings, setSettings] = useState((): Settings => {
    const { unit, target = 0 } = getPreferredUnitType(tracker);
    return { unit, target: tracker.target ?? target };
  });
  const remember = useSyncTrackerSettingsEffect(tracker, settings, onError);
  function choose(next: Settings) {
    setSettings(next);
    remember(next);
  }
  const shownTracker = { ...tracker, unit: settings.unit };
  return {
    shownTracker,
    unit: getPreferredUnitType(shownTracker),
    target: settings.target,
    chooseUnit: (unit: string) => choose({ ...settings, unit }),
    setTarget: (target: number) => choose({ ...settings, target }),
  };
}
