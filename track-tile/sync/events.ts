import { createListeners } from '@/core/async';
import type { TrackerRecord, TrackerValueRecord, TrackerValuesContext } from '../model/types';
import type { TrackTileService } from './trackTileService';

export type TrackerValuesChange = {
  valuesContext: TrackerValuesContext;
  metricId: string;
  /** The value that was saved or deleted. */
  tracker: TrackerValueRecord;
  /** The value was deleted. */
  drop?: boolean;
  /** False keeps the value out of the recent ones. */
  saveToRecent?: boolean;
};

type ServiceEvents = {
  trackerChanged: TrackerRecord[];
  /** The tracker as it was while installed. */
  trackerRemoved: [TrackerRecord];
  valuesChanged: [TrackerValuesChange[]];
};

type EditorEvents = {
  /** Emitted by a host's save button. The editor calls back with the saved value, or with nothing after a deletion. */
  saveEditTrackerValue: [onSuccess: (saved?: TrackerValueRecord) => void, onFailure: (error: unknown) => void];
};

type Listener<Details extends unknown[]> = (...details: Details) => void;

export class TrackTileEmitter<Events extends Record<keyof Events, unknown[]> = ServiceEvents> {
  private readonly listeners: { [Event in keyof Events]?: Set<Listener<Events[Event]>> } = {};

  /** Returns a function that removes the listener. */
  addListener<Event extends keyof Events>(event: Event, listener: Listener<Events[Event]>) {
    const listeners = this.listeners[event] ?? new Set();
    this.listeners[event] = listeners.add(listener);
    return () => this.removeListener(event, listener);
  }

  removeListener<Event extends keyof Events>(event: Event, listener: Listener<Events[Event]>) {
    this.listeners[event]?.delete(listener);
  }

  emit<Event extends keyof Events>(event: Event, ...details: Events[Event]) {
    for (const listener of [...(this.listeners[event] ?? [])]) listener(...details);
  }
}

export const editorNotifier = new TrackTileEmitter<EditorEvents>();

export const notifySaveEditTrackerValue = (...callbacks: EditorEvents['saveEditTrackerValue']) =>
  editorNotifier.emit('saveEditTrackerValue', ...callbacks);

/** For a host that has uninstalled a tracker of this service. */
export function notifyTrackerRemoved(tracker: TrackerRecord, { notifier, trackers }: TrackTileService) {
  trackers.expire();
  notifier.emit('trackerRemoved', tracker);
}

/** For values that were changed or deleted without a service, as entries of a pillar are. */
export const { subscribe: onEntriesChanged, notify: notifyEntriesChanged } = createListeners();
