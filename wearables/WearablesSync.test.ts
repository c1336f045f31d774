/*
 * Runs `WearablesSync` and the paged Apple Health sync against a fake axios adapter, without a
 * network. `service` builds a new client, config and sync on each call and captures what they
 * send: record posts in `posted`, the closing timestamps in `lastSyncs`. The tests then check the
 * order and size of the requests, the sleep filter, what a failure leaves undone, and where a
 * regular sync starts.
 */
import axios from 'axios';
import { addHealthKitSample, ZQWearablesSync } from '@/platform/device/healthStore.fake';
import { defaultAnchors } from './health-store/anchors';
import { syncHealthKitChanges } from './health-store/syncHealthKitChanges';
import { regularSyncStart } from './periods';
import { DeletionForm, type WearableReadResult, type WearableRecord, WearablesSync } from './WearablesSync';
import { WearablesSyncConfig } from './WearablesSyncConfig';
import type { EHRType } from './wearableTypes';

function service({ deletionForm, status = 200 }: { deletionForm?: DeletionForm; status?: number } = {}) {
  const posted: WearableRecord[][] = [];
  const lastSyncs: string[] = [];
  const logger = { error: jest.fn(), info() {} };
  const load = { now: 0, most: 0 };
  const client = axios.create({
    baseURL: 'https://api.example/v1',
    async adapter(config) {
      const { records, lastSync } = JSON.parse(config.data);
      // Both kinds of request pass through this adapter; only the one from `setLastSync` has a
      // `lastSync` field.
      if (lastSync) lastSyncs.push(lastSync);
      else posted.push(records.map(({ content }: { content: WearableRecord }) => content));
      // The await below holds the request open for a moment, so a second one sent without waiting
      // for the first would lift `most` to 2.
      load.most = Math.max(load.most, ++load.now);
      await Promise.resolve();
      load.now -= 1;
      return { status, data: {}, config, statusText: '', headers: {} };
    },
  });
  const wearablesSyncConfig = new WearablesSyncConfig({ client, logger });
  const wearablesSync = new WearablesSync({ client, wearablesSyncConfig, logger, deletionForm });
  const sync = (getData: () => Promise<WearableReadResult[]>, ehrType: EHRType = 'healthKit') =>
    wearablesSync.syncData({ ehrId: 'a', ehrType, patientId: 'p', getData });
  return { wearablesSync, sync, posted, lastSyncs, logger, load };
}

const ids = (count: number) => Array.from({ length: count }, (_, index) => ({ id: `ID-${index}` }));
const changes = (samples: number, deleted: number) => async () => [
  { readType: 'bodyMass', samples: ids(samples).map((header) => ({ header })), deleted: ids(deleted) },
];
const schema = (name: string) => ({ namespace: 'norvale', name, version: '1.0' });

afterEach(() => jest.restoreAllMocks());

test('batch deletions come before the samples, with 100 IDs in each', async () => {
  const { sync, posted } = service();
  await sync(changes(5, 250));
  const batch = (from: number, to: number) => ({
    header: { schema_id: schema('batch-delete-bodyMass') },
    body: {
      ids: ids(to)
        .slice(from)
        .map(({ id }) => id),
    },
  });
  // Three deletion records and five samples make 8 records, which fit in one request of ten.
  expect(posted).toEqual([[batch(0, 100), batch(100, 200), batch(200, 250), ...ids(5).map((header) => ({ header }))]]);
});

test('single deletions come after the samples, in requests of ten', async () => {
  const { sync, posted } = service({ deletionForm: DeletionForm.Single });
  await sync(changes(5, 250));
  // 5 samples and 250 deletions are 255 records: 25 full requests and one of 5.
  expect(posted.map(({ length }) => length)).toEqual([...Array(25).fill(10), 5]);
  expect(posted[0]?.slice(4, 6)).toEqual([
    { header: { id: 'ID-4' } },
    { header: { id: 'ID-0', schema_id: schema('deleted-bodyMass') }, body: {} },
  ]);
});

const lasting = (minutes: number): WearableRecord => {
  const time_interval = {
    start_date_time: new Date(0).toISOString(),
    end_date_time: new Date(minutes * 60_000).toISOString(),
  };
  return { body: { effective_time_frame: { time_interval } } };
};

// Both limits are exclusive: exactly 5 minutes and exactly 1440 (24 hours) are dropped. The filter
// needs both HealthKit and sleep, so the other two rows keep all four samples.
test.each<[EHRType, string, number[]]>([
  ['healthKit', 'sleepAnalysis', [6, 1439]],
  ['healthKit', 'workout', [5, 6, 1439, 1440]],
  ['shealth', 'sleepAnalysis', [5, 6, 1439, 1440]],
])('of %s, %s keeps the samples of %j minutes', async (ehrType, readType, kept) => {
  const { sync, posted } = service();
  const [result] = await sync(
    async () => [{ readType, samples: [5, 6, 1439, 1440].map(lasting), deleted: [] }],
    ehrType,
  );
  expect(posted).toEqual([kept.map(lasting)]);
  // `syncData` replaces `samples` on the result itself, so the caller sees the filtered list too.
  expect(result?.samples).toHaveLength(kept.length);
});

test('even an empty sync is recorded, with the time before its read', async () => {
  const { sync, posted, lastSyncs } = service();
  let readAt = 0;
  await sync(async () => {
    readAt = Date.now();
    // Without this delay, a time taken after the read could fall in the same millisecond as
    // `readAt` and still pass.
    await new Promise((resolve) => setTimeout(resolve, 10));
    return changes(0, 0)();
  });
  expect(posted).toEqual([]);
  expect(Date.parse(lastSyncs[0] ?? '')).toBeLessThanOrEqual(readAt);
});

test('any status but 200 stops the sync', async () => {
  const { sync, posted, lastSyncs, logger } = service({ status: 202 });
  await expect(sync(changes(25, 0))).rejects.toThrow('Unexpected status code from wearables fetch: 202');
  // 25 samples would take three requests. The first is captured before its 202 is checked; then
  // the error ends the loop, and `setLastSync` is not reached.
  expect([posted.length, lastSyncs.length]).toEqual([1, 0]);
  // `ingestData` logs and rethrows, then `syncData` logs the same error again.
  expect(logger.error.mock.calls.map(([message]) => message)).toEqual([
    'Error occurred ingesting wearable data',
    'Error occurred syncing wearable data',
  ]);
});

test('a long history is read 25 samples at a time, and posted one request at a time', async () => {
  const { wearablesSync, posted, load } = service();
  for (const { id } of ids(10_000)) addHealthKitSample('bodyMass', id);
  const read = jest.spyOn(ZQWearablesSync, 'getNewLimitedHealthKitData');
  const start = new Date(0).toISOString();
  await syncHealthKitChanges(
    { wearablesSync, ehrId: 'a', patientId: 'p', syncTypes: ['bodyMass'] },
    defaultAnchors,
    start,
  );
  expect(read).toHaveBeenLastCalledWith(start, ['bodyMass'], {}, 25);
  // 10,000 samples are 400 pages of 25, plus one last read. Each page is posted as 10, 10 and 5,
  // which gives 1200 requests.
  expect([read.mock.calls.length, posted.length, load.most]).toEqual([401, 1200, 1]);
});

// With 13 March as the current day, the earliest start is midnight UTC on 6 March. A later begin
// is returned as written, offset included; an earlier or unparsable one gives way to that limit.
test.each([
  ['2026-02-20T10:00:00Z', '2026-03-06T00:00:00.000Z'],
  ['2026-03-12T10:00:00+02:00', '2026-03-12T10:00:00+02:00'],
  ['nonsense', '2026-03-06T00:00:00.000Z'],
])('turned on at %s, a regular sync starts at %s', (begin, start) =>
  expect(regularSyncStart(begin, new Date('2026-03-13T23:30:00Z'))).toBe(start),
);
