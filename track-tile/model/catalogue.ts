import { TRACKER_PILLAR_CODE_SYSTEM } from './constants';
import { metricKey, type TrackerInstall, type TrackerRecord } from './types';

export const isPillar = (tracker: TrackerRecord) => tracker.system === TRACKER_PILLAR_CODE_SYSTEM;

export const withInstall = (tracker: TrackerRecord, install: Partial<TrackerInstall>): TrackerRecord => ({
  ...tracker,
  metricId: install.metricId ?? tracker.metricId,
  unit: install.unit ?? tracker.unit,
  target: install.target ?? tracker.target,
  order: install.order ?? tracker.order,
});

export const withoutInstall = ({ target, unit, metricId, ...tracker }: TrackerRecord): TrackerRecord => ({
  ...tracker,
  id: metricId ?? tracker.id,
});

export function replaceTrackers(trackers: TrackerRecord[], changed: TrackerRecord[]) {
  const keys = new Set(changed.map(metricKey));
  return [...trackers.filter((tracker) => !keys.has(metricKey(tracker))), ...changed];
}

/** Installed trackers first, in the user's order. Those without an `order` are sorted by name. */
export const sortTrackers = (trackers: TrackerRecord[]) =>
  [...trackers].sort(
    (a, b) =>
      Number(Boolean(b.metricId)) - Number(Boolean(a.metricId)) ||
      compare(a.order ?? Number.POSITIVE_INFINITY, b.order ?? Number.POSITIVE_INFINITY) ||
      compare(a.name, b.name),
  );

const compare = <T extends string | number>(a: T, b: T) => (a < b ? -1 : Number(a > b));
