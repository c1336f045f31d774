import type { Post, Rows } from '../rows';
import type { Table, Tables } from '../store/table';
import { daysBetween } from '../times';
import { dailyRecords, demo } from './demo';

const setting = 'demoStarts';

/** Only the demo itself continues later. The other data sets stay as they are. */
export const rememberStart = ({ settings }: Tables, now: Date, firstStart = now) =>
  settings.put({ id: setting, value: `${firstStart.toISOString()} ${now.toISOString()}` });

/**
 * Moves the demo on to a later date: fills in the days since the last start, and makes posts and notifications recent
 * again. Whatever a user has changed stays, together with the rest of its day or thread.
 */
export function continueDemo(store: Tables, now: Date) {
  const [firstStart, lastStart] = (store.settings.get(setting)?.value.split(' ') ?? []).map((time) => new Date(time));
  if (!firstStart || !lastStart || daysBetween(lastStart, now) < 1) return;
  const rowsAt = (time: Date) => ({ ...demo(time), ...dailyRecords(time, firstStart) });
  const [before, after] = [rowsAt(lastStart), rowsAt(now)];

  const threadOf = ({ id, parentId, circleId }: Post): string => {
    const parent = store.posts.get(parentId);
    if (parent) return threadOf(parent);
    return circleId ? id : parentId;
  };
  const hasPatient = ({ patientId }: { patientId: string }) => store.patients.get(patientId) !== undefined;
  renew(store.observations, before.observations, after.observations.filter(hasPatient), (record) =>
    trackerOn(record, record.effectiveDateTime),
  );
  renew(store.procedures, before.procedures, after.procedures.filter(hasPatient), (record) =>
    trackerOn(record, record.performedPeriod?.end),
  );
  renew(store.fasts, before.fasts, after.fasts, ({ userId }) => userId);
  renew(store.posts, before.posts, after.posts, threadOf);
  renew(store.notifications, before.notifications, after.notifications, ({ id }) => id);
  renew(store.challenges, before.challenges, after.challenges, ({ id }) => id);
  rememberStart(store, now, firstStart);
}

type HealthRecord = Pick<Rows['observations' | 'procedures'], 'patientId' | 'code'>;

/** A user's entry for a tracker keeps the demo from adding to that tracker's day. */
const trackerOn = ({ patientId, code }: HealthRecord, time: string | null | undefined) =>
  [patientId, code?.coding?.at(-1)?.code, time && new Date(time).toDateString()].join(' ');

/** Stores the demo's current rows, but leaves alone each group that a user has changed. */
function renew<Row extends { id: string }>(
  table: Table<Row>,
  before: Row[] = [],
  after: Row[] = [],
  groupOf: (row: Row) => string,
) {
  const [stored, known, current] = [groupsOf(table.all()), groupsOf(before), groupsOf(after)];
  for (const group of new Set([...known.keys(), ...current.keys()])) {
    const old = known.get(group) ?? [];
    const next = current.get(group) ?? [];
    if (!isSame(stored.get(group) ?? [], old) || isSame(old, next)) continue;
    for (const row of next) table.put(row);
  }

  function groupsOf(rows: Row[]) {
    const groups = new Map<string, Row[]>();
    for (const row of rows) groups.set(groupOf(row), [...(groups.get(groupOf(row)) ?? []), row]);
    return groups;
  }
}

/** By content, as it is saved. */
const isSame = (a: object, b: object) => JSON.stringify(a) === JSON.stringify(b);
