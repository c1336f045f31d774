/*
 * Runs `useWearablesSync` against a fake cloud and fake health stores, and checks what is posted,
 * committed, logged and shown. Samples go into the fake store, an app event or a direct call
 * starts a sync, and the test then looks at the cloud's records. Several tests hold back one read,
 * so that a sign-in, a disconnection or a second sync can fall between reading and posting.
 */
import { inspect } from 'node:util';
import { act, screen, waitFor } from '@testing-library/react';
import { jonasId, mayaId } from '@/cloud/seeds/people';
import { connectedWearable } from '@/cloud/seeds/wearables';
import { authExpiredSession, store } from '@/core/store';
import { goToBackground, returnToForeground } from '@/platform/device/appState.fake';
import { device } from '@/platform/device/device.fake';
import {
  addHealthKitSample,
  addSamsungHealthSample,
  allowHealthStore,
  BackgroundSync,
  deleteHealthKitSample,
  emitHealthStoreEvent,
  ZQWearablesSync,
} from '@/platform/device/healthStore.fake';
import { setNetwork } from '@/platform/device/network.fake';
import { storage } from '@/platform/device/storage';
import { serviceCalls } from '@/platform/services/serviceCalls';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import { type AppCloud, openCloud, openHook, settled } from '@/testing';
import { useWearablesSync } from '../WearablesContext';
import { fillDeletedProcedures } from './deletedProcedures';
import { requestImmunizations, resumeSyncIfNeeded } from './resumeSyncIfNeeded';
import { parseSamsungHealthData } from './samsungHealth';

const INGESTION = 'webhook-updates';
const DAY = 86_400_000;
let cloud: AppCloud;
let logged: unknown[];

beforeEach(async () => {
  logged = [];
  for (const level of ['log', 'info', 'warn', 'error'] as const)
    jest.spyOn(console, level).mockImplementation((...line) => void logged.push(line));
  cloud = await openCloud({ seed: 'appleHealth' });
});

async function open(healthStore: 'healthKit' | 'shealth' | 'none' = 'healthKit') {
  if (healthStore !== 'none') allowHealthStore(healthStore);
  const opened = await openHook(useWearablesSync, { cloud });
  await waitFor(() => expect(opened.result.current.data).toBeDefined());
  return opened;
}

/** Opens the app and waits for the sync that follows its start. */
async function openSynced() {
  // Spied on before the app opens, or the first commit could be missed. That commit is included
  // wherever a test later counts them.
  const commit = jest.spyOn(ZQWearablesSync, 'commitLastHealthKitAnchors');
  const opened = await open();
  await waitFor(() => expect(commit).toHaveBeenCalled());
  return opened;
}

/**
 * The filter keeps seeded records out. Procedures come before observations, and IDs are in lower
 * case even where a test adds the sample as `S0`.
 */
const stored = () =>
  [...cloud.data.procedures.all(), ...cloud.data.observations.all()]
    .map(({ id }) => id)
    .filter((id) => /^s\d/.test(id));
/**
 * `to` is excluded: `names(25, 60)` gives `s25` to `s59`.
 */
const names = (from: number, to: number) => Array.from({ length: to - from }, (_, index) => `s${from + index}`);
const alerts = () => shownDialogs.map(({ title }) => title);

function reactivate() {
  act(goToBackground);
  act(returnToForeground);
}

function reconnect() {
  act(() => setNetwork({ isConnected: false, isInternetReachable: false }));
  act(() => setNetwork());
}

/** Holds back the result of the next limited read until the returned function is called. */
function holdNextRead(name: `getNewLimitedHealthKitData${'' | 'ForQueryKey'}` = 'getNewLimitedHealthKitData') {
  const read = ZQWearablesSync[name];
  // Resolves once the read has been made, which tells the test that the sync is now between
  // reading and posting. Await it before changing the state that the sync should run into.
  return new Promise<() => void>((onHeld) =>
    jest.spyOn(ZQWearablesSync, name).mockImplementationOnce(async (...query: unknown[]) => {
      // The store is read at once and only the answer waits, so samples added in the meantime
      // aren't part of it.
      const results = await Reflect.apply(read, undefined, query);
      await new Promise<void>((release) => onHeld(release));
      return results;
    }),
  );
}

describe('the foreground sync', () => {
  test('reads on after a pass that held only too short sleep', async () => {
    // The first 25 samples last 5 minutes and fill the whole first read, so it leaves nothing to
    // post. The sync must still go on to the next one.
    for (let index = 0; index < 60; index++)
      addHealthKitSample('sleepAnalysis', `S${index}`, { minutes: index < 25 ? 5 : 400 });
    const commit = jest.spyOn(ZQWearablesSync, 'commitLastHealthKitAnchors');
    const authorize = jest.spyOn(ZQWearablesSync, 'authorizeHealthKit');
    await open();
    await screen.findByText('Apple Health data synced successfully');
    expect(stored()).toEqual(names(25, 60));
    expect(cloud.data.procedures.get('s25')?.patientId).toBe('demo-norvaleovra');
    // Reads of 25, 25 and 10 samples, and a last one that finds none, make four commits.
    // Permission is asked for once, not for each read.
    expect(commit).toHaveBeenCalledTimes(4);
    expect(authorize.mock.calls).toEqual([[['bodyMass', 'sleepAnalysis', 'workout']]]);
  });

  test('posts a failed pass again, and logs neither a token nor a measurement', async () => {
    for (const id of names(0, 25)) addHealthKitSample('bodyMass', id, { body: { value: 71.4321 } });
    cloud.mode('504', { match: INGESTION, times: 1 });
    await open();
    await waitFor(() => expect(alerts()).toEqual(['Error syncing Apple Health']));
    // The fake 504 stores the batch and then reports failure, so the first 10 samples are there
    // although the pass failed.
    expect(stored()).toEqual(names(0, 10));
    // By default `inspect` shortens long arrays and stops at a shallow depth, which could hide a
    // leaked value. `eyJ` is how an encoded JWT begins.
    expect(inspect([logged, serviceCalls], { depth: 20, maxArrayLength: null })).not.toMatch(/Bearer|eyJ|71\.4321/);

    reactivate();
    await screen.findByText('Apple Health data synced successfully');
    expect(stored()).toEqual(names(0, 25));
    // One request failed, and the repeated pass sends all 25 samples in batches of 10, 10 and 5:
    // four in total. The 10 that were already stored don't appear twice.
    expect(cloud.requests(INGESTION)).toHaveLength(4);
  });

  test("posts and commits nothing once another user has signed in, and doesn't alert them", async () => {
    addHealthKitSample('bodyMass', 's0');
    const commit = jest.spyOn(ZQWearablesSync, 'commitLastHealthKitAnchors');
    const held = holdNextRead();
    await open();
    const release = await held;
    // The sample was read for the first user, but the answer arrives in the session of the second,
    // so posting it could file it under the wrong person.
    act(() => void cloud.openSession('jonas'));
    release();
    await waitFor(() => expect(inspect(logged)).toContain('Error in syncing wearables data'));
    expect([cloud.requests(INGESTION), commit.mock.calls, alerts()]).toEqual([[], [], []]);
  });

  test.each([
    ['the app returns to the foreground', reactivate],
    ['the connection is back', reconnect],
  ])("starts although the list couldn't be loaded at first, once %s", async (_, recover) => {
    addHealthKitSample('bodyMass', 's0');
    allowHealthStore('healthKit');
    cloud.mode('500', { match: 'GET /v1/wearables' });
    const { result } = await openHook(useWearablesSync, { cloud });
    await waitFor(() => expect(result.current.error).toBeDefined());
    cloud.mode('normal');
    recover();
    await waitFor(() => expect(stored()).toEqual(['s0']));
  });

  test('follows background events silently, and stops observing when Apple Health is turned off', async () => {
    device.os = 'ios';
    const { result } = await openSynced();
    await waitFor(async () => expect(await ZQWearablesSync.isObservingHealthKit()).toBe(true));
    act(goToBackground);
    addHealthKitSample('bodyMass', 's0');
    act(() => emitHealthStoreEvent('kw:healthkit:sample', { value: 71.4321 }));
    // One commit from the start, one for the read with `s0` and one for the empty read after it.
    await waitFor(() => expect(ZQWearablesSync.commitLastHealthKitAnchors).toHaveBeenCalledTimes(3));
    expect(stored()).toEqual(['s0']);
    expect(screen.queryByText(/synced successfully/)).toBeNull();
    expect(inspect(logged, { depth: 20 })).not.toContain('71.4321');

    cloud.data.wearables.put(connectedWearable('healthKit', { enabled: false }));
    await act(result.current.refetch);
    await waitFor(async () => expect(await ZQWearablesSync.isObservingHealthKit()).toBe(false));
  });
});

describe('the backfill', () => {
  // Where the start of an unfinished backfill is stored, under the patient's ID. A backfill that
  // has finished leaves no entry.
  const unfinished = 'demo-norvaleovra:backfill-start-date';

  test('keeps its start after a failure, and resumes when the app becomes active', async () => {
    // Both samples are too old for the foreground sync. The backfill reaches the one from 20 days
    // ago but not the one from 31 days ago.
    addHealthKitSample('workout', 's0', { changedAt: Date.now() - 20 * DAY });
    addHealthKitSample('workout', 's1', { changedAt: Date.now() - 31 * DAY });
    const { result } = await openSynced();
    cloud.mode('500', { match: INGESTION, times: 1 });
    const { backfillHealthData } = result.current;
    // Only one request is set to fail, so two results of false show that the overlapping calls
    // share one run.
    expect(await Promise.all([backfillHealthData(), backfillHealthData()])).toEqual([false, false]);
    expect(await storage.getItem(unfinished)).not.toBeNull();
    expect([stored(), alerts()]).toEqual([[], []]);

    reactivate();
    await screen.findByText('Historical Apple Health data synced successfully');
    expect(stored()).toEqual(['s0']);
    expect(await storage.getItem(unfinished)).toBeNull();
  });

  test("that outlives an expired session doesn't share a pass with the one that resumes it", async () => {
    for (const id of names(0, 30)) addHealthKitSample('workout', id, { changedAt: Date.now() - 20 * DAY });
    const { result } = await openSynced();
    const held = holdNextRead('getNewLimitedHealthKitDataForQueryKey');
    void result.current.backfillHealthData();
    const release = await held;
    const authorize = jest.spyOn(ZQWearablesSync, 'authorizeHealthKit');
    act(() => void store.dispatch(authExpiredSession({ userId: mayaId })));
    act(() => void cloud.openSession());
    // Once for the foreground sync, and once for the resumed backfill.
    await waitFor(() => expect(authorize).toHaveBeenCalledTimes(2));
    // The single call is the held read. The resumed backfill waits in the queue of
    // `backfillAnchors` until that pass has ended; reading earlier would let one pass commit the
    // other's samples.
    expect(ZQWearablesSync.getNewLimitedHealthKitDataForQueryKey).toHaveBeenCalledTimes(1);
    release();
    await waitFor(async () => expect(await storage.getItem(unfinished)).toBeNull());
    expect(stored()).toEqual(names(0, 30));
  });

  test('ends for good when the user disconnects Apple Health', async () => {
    for (const id of names(0, 60)) addHealthKitSample('workout', id, { changedAt: Date.now() - 20 * DAY });
    const { result } = await openSynced();
    const held = holdNextRead('getNewLimitedHealthKitDataForQueryKey');
    const backfill = result.current.backfillHealthData();
    const release = await held;
    const connected = connectedWearable('healthKit', { syncTypes: ['workout'] });
    cloud.data.wearables.put({ ...connected, enabled: false });
    await act(result.current.refetch);
    release();
    await backfill;
    // The 25 samples already read are still posted, but no pass follows for the other 35.
    expect(stored()).toEqual(names(0, 25));
    expect(screen.queryByText(/synced successfully/)).toBeNull();

    // Connecting again must not bring the old backfill back, so its stored start has to be gone by
    // now.
    cloud.data.wearables.put(connected);
    await act(result.current.refetch);
    await settled();
    expect(stored()).toEqual(names(0, 25));
  });

  test("that is unfinished isn't continued for the next user, and neither is the consent to immunizations", async () => {
    addHealthKitSample('workout', 's0', { changedAt: Date.now() - 20 * DAY });
    // The second user has Apple Health connected as well, so a sync does start for them and the
    // checks at the end have something to catch.
    cloud.data.wearables.put({
      ...connectedWearable('healthKit', { syncTypes: ['workout'] }),
      id: 'b',
      userId: jonasId,
    });
    const { client, result } = await openSynced();
    await requestImmunizations(client);
    cloud.mode('500', { match: INGESTION, times: 1 });
    await result.current.backfillHealthData();

    const authorize = jest.spyOn(ZQWearablesSync, 'authorizeHealthKit');
    act(() => void cloud.openSession('jonas'));
    await waitFor(() => expect(authorize).toHaveBeenCalled());
    await resumeSyncIfNeeded(client);
    await settled();
    expect(stored()).toEqual([]);
    expect(authorize.mock.calls.flat(2)).not.toContain('immunization');
  });

  test('resumes after a restart, even if its stored start is unreadable', async () => {
    addHealthKitSample('workout', 's0', { changedAt: Date.now() - 20 * DAY });
    // An unreadable start must not end the backfill: the sample is 20 days old, so the foreground
    // sync alone wouldn't deliver it.
    await storage.setItem(unfinished, 'nonsense');
    await open();
    await waitFor(() => expect(stored()).toEqual(['s0']));
  });
});

describe('the resume sync', () => {
  test('without a health store, calls nothing further', async () => {
    const authorize = jest.spyOn(ZQWearablesSync, 'authorizeHealthKit');
    const { client, result } = await open('none');
    cloud.clear();
    // The six empty lists are those of `PillarSyncChanges`. An undefined result would give no
    // lists and fail here.
    expect(Object.values((await resumeSyncIfNeeded(client)) ?? {})).toEqual([[], [], [], [], [], []]);
    expect(await result.current.backfillHealthData()).toBe(false);
    expect([cloud.requests('wearables'), authorize.mock.calls]).toEqual([[], []]);
  });

  test('returns the periods of the pillars, and posts deletions', async () => {
    addHealthKitSample('workout', 'S0');
    const { client } = await open();
    await screen.findByText('Apple Health data synced successfully');
    // Has to run while the health record of `S0` still exists, because the period comes from
    // there. `unknown` has no record and drops out.
    const deletions = [{ readType: 'workout', samples: [], deleted: [{ id: 'S0' }, { id: 'unknown' }] }];
    const period = { start: expect.any(String), end: expect.any(String) };
    expect((await fillDeletedProcedures(client, deletions))[0]?.deleted).toEqual([{ id: 'S0', ...period }]);

    const category_type = 'HKCategoryTypeIdentifierSleepAnalysis';
    addHealthKitSample('sleepAnalysis', 'S1', { body: { category_type, category_value: 'InBed' } });
    addHealthKitSample('sleepAnalysis', 'S2', { body: { category_type, category_value: 'Asleep' } });
    deleteHealthKitSample('workout', 'S0');
    expect(await resumeSyncIfNeeded(client)).toMatchObject({
      sleep: [{ id: 's1', ...period }],
      activity: [],
      activityDeletes: [{ id: 's0' }],
    });
    expect(stored()).toEqual(['s1', 's2']);
    expect(cloud.requests('GET /v1/wearables').at(-1)?.url).toContain('include=shealth&appId=ovra-quorid');
  });

  test('waits for a foreground sync, so that its commit covers no samples whose posting fails', async () => {
    const { client } = await openSynced();
    const held = holdNextRead();
    reactivate();
    const release = await held;
    // Added after the held read, so the foreground sync doesn't know of it. If that sync's commit
    // came after the resume sync's read, it would cover `s0`, and the sample would be lost when
    // its posting fails.
    addHealthKitSample('immunization', 's0');
    cloud.mode('500', { match: INGESTION, times: 1 });
    const failing = resumeSyncIfNeeded(client);
    await waitFor(() => expect(cloud.requests('GetPatientIdQuery')[0]?.status).toBe(200));
    // A sync that didn't wait would have read the store by now.
    await settled();
    release();
    await waitFor(() => expect(alerts()).toEqual(['Error syncing wearable data']));
    // The start and the released sync make two commits. The failed one adds none, so the next
    // resume sync finds `s0` again.
    await waitFor(() => expect(ZQWearablesSync.commitLastHealthKitAnchors).toHaveBeenCalledTimes(2));
    shownDialogs[0]?.press('OK');
    await failing;

    await resumeSyncIfNeeded(client);
    expect(stored()).toEqual(['s0']);
  });

  test('a canceled permission sheet shows no alert, and lets an applet ask again', async () => {
    const { client } = await openSynced();
    const authorize = jest.spyOn(ZQWearablesSync, 'authorizeHealthKit');
    authorize.mockRejectedValueOnce(new Error('The user canceled authorization.'));
    // The first request is canceled, the second asks again, and the third finds the consent
    // stored: two calls for three requests.
    for (let time = 0; time < 3; time++) await requestImmunizations(client);
    expect(authorize.mock.calls).toEqual(Array(2).fill([expect.arrayContaining(['immunization'])]));
    expect(alerts()).toEqual([]);
  });

  test('reads Samsung Health from its last sync, and keeps that time if the data is unreadable', async () => {
    const lastSync = new Date(Date.now() - DAY).toISOString();
    cloud.data.wearables.put(connectedWearable('shealth', { syncTypes: ['sleepAnalysis', 'bodyMass'], lastSync }));
    addSamsungHealthSample('sleep', 'datauuid=s0 start_time=1700000000000 end_time=1700020000000');
    // Changed before `lastSync`, so it must not be read.
    addSamsungHealthSample('weight', 'datauuid=s1 weight=72.5', Date.now() - 2 * DAY);
    const { client } = await open('shealth');
    const read = jest.spyOn(BackgroundSync, 'startBackgroundSync');
    read.mockImplementationOnce((_type, _start, _fields, onData) => onData('weight=71.4321'));
    const failing = resumeSyncIfNeeded(client);
    await waitFor(() => expect(shownDialogs[0]?.message).toBe('Error syncing Samsung Health data'));
    shownDialogs[0]?.press('OK');
    await failing;
    expect(inspect([logged, serviceCalls], { depth: 20 })).not.toContain('71.4321');

    expect((await resumeSyncIfNeeded(client))?.sleep).toEqual([
      { id: 's0', start: '2023-11-14T22:13:20.000Z', end: '2023-11-15T03:46:40.000Z' },
    ]);
    // The second sync still starts from the old `lastSync`, since the failed one didn't move it.
    expect(read.mock.lastCall?.slice(1, 3)).toEqual([lastSync, { sleep: ['end_time'], weight: ['weight'] }]);
    expect(stored()).toEqual(['s0']);
    await screen.findByText('Samsung Health data synced successfully');
  });

  test('parses the texts of Samsung Health', () => {
    // The instant stays the same and only its notation changes: an offset of 3,600,000 ms is one
    // hour, so 22:13:20 UTC becomes 23:13:20+01:00.
    const startAt = (offset: number) =>
      parseSamsungHealthData(`start_time=1700000000000 time_offset=${offset}`).start_time;
    expect([0, 3_600_000, -19_800_000].map(startAt)).toEqual([
      '2023-11-14T22:13:20.000Z',
      '2023-11-14T23:13:20.000+01:00',
      '2023-11-14T16:43:20.000-05:30',
    ]);
    // An ID of digits stays text, while the weight becomes a number. Text after a second `=` is
    // dropped, and a time of 0 stays 0 instead of becoming a date. `toEqual` treats an undefined
    // `flag` like a missing one.
    expect(parseSamsungHealthData('datauuid=12 weight=72.5=x end_time=0 note= flag')).toEqual({
      datauuid: '12',
      weight: 72.5,
      end_time: 0,
      note: '',
      flag: undefined,
    });
  });
});
