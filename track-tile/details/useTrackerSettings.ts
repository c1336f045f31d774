import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { isLastMoment, onLastMoment } from '@/core/async';
import { settingsOf, withInstall } from '../model/catalogue';
import { metricKey, type TrackerRecord } from '../model/types';
import { getPreferredUnitType } from '../model/units';
import { useTrackTileService } from '../sync/serviceContext';

/** What the user has changed and isn't saved yet. */
type Choices = { unit?: string; target?: number };
type OnError = (error: unknown) => void;

/**
 * Saves the chosen settings when the user leaves the screen or the app, or logs out. That also installs a tracker that
 * isn't installed. Returns the unsaved choices, a function that adds one, and one that saves them at once.
 */
export function useSyncTrackerSettingsEffect(tracker: TrackerRecord, onError?: OnError) {
  const service = useTrackTileService();
  const isFocused = useIsFocused();
  const [choices, setChoices] = useState<Choices>({});
  // A ref, because a page that is unloading doesn't render again. Undefined if there is nothing to save.
  const unsent = useRef<Choices | undefined>(tracker.metricId ? undefined : {});

  async function sync() {
    const sent = unsent.current;
    if (!sent) return;
    unsent.current = undefined;
    try {
      const install = await service.upsertTracker(metricKey(tracker), sent);
      service.notifier.emit('trackerChanged', withInstall(tracker, install));
    } catch (failure) {
      unsent.current = Object.assign({}, sent, unsent.current);
      onError?.(failure);
    }
    setChoices(unsent.current ?? {});
  }

  const onLeave = useEffectEvent(sync);
  useEffect(() => onLastMoment(() => onLeave()), []);
  useEffect(() => () => void onLeave(), []);
  // While another tab is shown, the screen stays mounted.
  useEffect(() => {
    if (!isFocused) void onLeave();
  }, [isFocused]);

  function choose(choice: Choices) {
    unsent.current = { ...unsent.current, ...choice };
    setChoices((shown) => ({ ...shown, ...choice }));
    // A field reports a typed target only when it loses the focus, which can be just after that.
    if (!isFocused || isLastMoment()) void sync();
  }
  return { choices, choose, sync };
}

/** The unit and target as the user has chosen them, and the tracker in that unit. */
export function useTrackerSettings(tracker: TrackerRecord, onError?: OnError) {
  const { choices, choose, sync } = useSyncTrackerSettingsEffect(tracker, onError);
  const { unit, target } = { ...settingsOf(tracker), ...choices };
  const shownTracker = { ...tracker, unit };
  return {
    shownTracker,
    unit: getPreferredUnitType(shownTracker),
    target,
    chooseUnit: (chosen: string) => choose({ unit: chosen }),
    setTarget: (chosen: number) => choose({ target: chosen }),
    saveSettings: sync,
  };
}
