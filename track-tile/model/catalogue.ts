import { TRACKER_PILLAR_CODE_SYSTEM } from './constants';
import { metricKey, type TrackerInstall, type TrackerRecord } from './types';
import { getPreferredUnitType } from './units';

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

/** Applies the installs to the trackers that they belong to, which go to the end. */
export function withInstalls(trackers: TrackerRecord[], installs: Partial<TrackerInstall>[]) {
  const installOf = (tracker: TrackerRecord) => installs.find(({ metricId }) => metricId === metricKey(tracker));
  return [
    ...trackers.filter((tracker) => !installOf(tracker)),
    ...trackers.flatMap((tracker) => {
      const install = installOf(tracker);
      return install ? withInstall(tracker, install) : [];
    }),
  ];
}

/** The user's settings, or those that the catalogue proposes. */
export function settingsOf(tracker: TrackerRecord) {
  const { unit, target = 0 } = getPreferredUnitType(tracker);
  return { unit, target: tracker.target ?? target, order: tracker.order ?? Number.MAX_SAFE_INTEGER };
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
