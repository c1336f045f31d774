/*
 * Simulates a phone's health stores in memory. Tests add or delete samples, which become an
 * ordered list of changes for each type; `read` returns those after the committed anchors, and
 * `commit` makes the anchors of the last read permanent. Samsung Health samples sit in a separate
 * list that is filtered by time alone, without anchors. All of this lives in `phone`, which the
 * reset replaces as a whole, while event subscriptions stay.
 */
import { createListeners } from '@/platform/listeners';
import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';
import type {
  HealthKitSample,
  HealthStore,
  HealthStoreChanges,
  HealthStoreEvent,
  SamsungHealthReader,
} from './healthStoreTypes';

/**
 * `time` is when the store received the change, not when the activity took place.
 */
type Change = { time: number } & ({ sample: HealthKitSample } | { deletedId: string });
/** For each kind of data, how many of its changes have been read. */
type Anchors = Record<string, number>;

const emptyPhone = () => ({
  allowed: new Set<'healthKit' | 'shealth'>(),
  isObserving: false,
  changes: new Map<string, Change[]>(),
  committed: new Map<string, Anchors>(),
  lastRead: new Map<string, Anchors>(),
  samsungSamples: [] as { type: string; text: string; time: number }[],
});

/**
 * Functions must look up `phone` when they are called, because a kept reference would point to the
 * old phone after a reset.
 */
let phone = emptyPhone();
const { subscribe, notify } = createListeners<[name: HealthStoreEvent, payload: unknown]>();
/**
 * Calls without a query key share this one set of anchors.
 */
const DEFAULT_KEY = '';

resetBeforeTest(() => {
  phone = emptyPhone();
});

/**
 * The limit covers all types together, in the order given. With a limit of 3, two changes of the
 * first type and four of the second, it returns two and one, and the anchors become 2 and 1.
 */
async function read(key: string, start: string, types: string[], limit = Number.POSITIVE_INFINITY) {
  // A copy, so that reading again without a commit returns the same changes. It also carries over
  // the anchors of types that aren't part of this read.
  const anchors = { ...phone.committed.get(key) };
  let remaining = limit;
  const results = types.map((readType) => {
    const result: HealthStoreChanges = { readType, samples: [], deleted: [] };
    let position = anchors[readType] ?? 0;
    for (const change of phone.changes.get(readType)?.slice(position) ?? []) {
      // Checked before the position moves, so the first change beyond the limit is left for the
      // next read.
      if (remaining === 0) break;
      position += 1;
      // A change from before `start` is passed over for good once committed, but doesn't use up
      // the limit.
      if (change.time < Date.parse(start)) continue;
      remaining -= 1;
      // A native module returns fresh objects, which its caller may change.
      if ('sample' in change) result.samples.push({ ...change.sample });
      else result.deleted.push({ id: change.deletedId });
    }
    anchors[readType] = position;
    return result;
  });
  phone.lastRead.set(key, anchors);
  return results;
}

/**
 * Without an earlier read for the key, this stores empty anchors, so the next read begins with the
 * first change.
 */
const commit = async (key: string) => void phone.committed.set(key, phone.lastRead.get(key) ?? {});

/** Use `jest.spyOn` to see its calls, or to make one fail. */
export const ZQWearablesSync: HealthStore = {
  isHealthKitAllowed: async () => phone.allowed.has('healthKit'),
  isSamsungHealthAllowed: async () => phone.allowed.has('shealth'),
  async authorizeHealthKit() {},
  async requestPermissions() {},
  getNewHealthKitData: (start, types) => read(DEFAULT_KEY, start, types),
  getNewLimitedHealthKitData: (start, types, _options, limit) => read(DEFAULT_KEY, start, types, limit),
  getNewLimitedHealthKitDataForQueryKey: (key, start, types, _options, limit) => read(key, start, types, limit),
  commitLastHealthKitAnchors: () => commit(DEFAULT_KEY),
  commitLastHealthKitAnchorsForQueryKey: commit,
  isObservingHealthKit: async () => phone.isObserving,
  async startObservingHealthKit() {
    phone.isObserving = true;
    return true;
  },
  async stopObservingHealthKit() {
    phone.isObserving = false;
  },
};

export const BackgroundSync: SamsungHealthReader = {
  // Reports success only and never calls `onError`. Each requested type gets an entry, with an
  // empty list if nothing has changed since `start`.
  startBackgroundSync(_ehrType, start, fields, onData) {
    const changed = phone.samsungSamples.filter(({ time }) => time >= Date.parse(start));
    const textsOf = (wanted: string) => changed.filter(({ type }) => type === wanted).map(({ text }) => text);
    const json = JSON.stringify(Object.fromEntries(Object.keys(fields).map((type) => [type, textsOf(type)])));
    // Deferred, so that the callback never runs before the caller has returned, as with a real
    // native module.
    queueMicrotask(() => onData(json));
  },
};

export const onHealthStoreEvent = (wanted: HealthStoreEvent, listener: (payload: unknown) => void) =>
  subscribe((name, payload) => name === wanted && listener(payload));

export const emitHealthStoreEvent = notify;

/** By default the phone has neither store. */
export function allowHealthStore(store: 'healthKit' | 'shealth') {
  phone.allowed.add(store);
}

function addChange(type: string, change: Change) {
  const changes = phone.changes.get(type) ?? [];
  changes.push(change);
  phone.changes.set(type, changes);
}

type SampleOptions = { minutes?: number; changedAt?: number; body?: HealthKitSample['body'] };

/** Adds a sample that lasted `minutes` and ended when the store received it. */
export function addHealthKitSample(type: string, id: string, options: SampleOptions = {}) {
  // With the default 30 minutes and a change at 12:00, the sample runs from 11:30 to 12:00.
  const { minutes = 30, changedAt: time = Date.now(), body } = options;
  const time_interval = {
    start_date_time: new Date(time - minutes * 60_000).toISOString(),
    end_date_time: new Date(time).toISOString(),
  };
  const header = { id, schema_id: { namespace: 'norvale', name: type, version: '1.0' } };
  // `body` is spread last, so a test can replace even the time frame.
  addChange(type, { time, sample: { header, body: { effective_time_frame: { time_interval }, ...body } } });
}

/**
 * Appends a change and leaves the sample's own in the list, so one read can return an id both as a
 * sample and as deleted.
 */
export const deleteHealthKitSample = (type: string, id: string) => addChange(type, { time: Date.now(), deletedId: id });

export function addSamsungHealthSample(type: string, text: string, changedAt = Date.now()) {
  phone.samsungSamples.push({ type, text, time: changedAt });
}
