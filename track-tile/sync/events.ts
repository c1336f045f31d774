import type { TrackerRecord, TrackerValueRecord, TrackerValuesContext } from '../model/types';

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

type TrackTileEvents = {
  trackerChanged: TrackerRecord[];
  /** The tracker as it was while installed. */
  trackerRemoved: [TrackerRecord];
  /** Emitted by a host's save button. The editor calls back with the saved value, or with nothing after a deletion. */
  saveEditTrackerValue: [onSuccess: (saved?: TrackerValueRecord) => void, onFailure: (error: unknown) => void];
  valuesChanged: [TrackerValuesChange[]];
};

type Listener<Event extends keyof TrackTileEvents> = (...details: TrackTileEvents[Event]) => void;

class TrackTileEmitter {
  private readonly listeners: { [Event in keyof TrackTileEvents]: Set<Listener<Event>> } = {
    trackerChanged: new Set(),
    trackerRemoved: new Set(),
    saveEditTrackerValue: new Set(),
    valuesChanged: new Set(),
  };

  /** Returns a function that removes the listener. */
  addListener<Event extends keyof TrackTileEvents>(event: Event, listener: Listener<Event>) {
    this.listeners[event].add(listener);
    return () => this.removeListener(event, listener);
  }

  removeListener<Event extends keyof TrackTileEvents>(event: Event, listener: Listener<Event>) {
    this.listeners[event].delete(listener);
  }

  emit<Event extends keyof TrackTileEvents>(event: Event, ...details: TrackTileEvents[Event]) {
    for (const listener of [...this.listeners[event]]) listener(...details);
  }
}

/** Emit here after saving a tracker or a value, so that every view that shows it updates without refetching. */
export const notifier = new TrackTileEmitter();

export const notifyTrackerRemoved = (tracker: TrackerRecord) => notifier.emit('trackerRemoved', tracker);

export const notifySaveEditTrackerValue = (...callbacks: TrackTileEvents['saveEditTrackerValue']) =>
  notifier.emit('saveEditTrackerValue', ...callbacks);
