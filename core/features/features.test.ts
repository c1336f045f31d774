/*
 * Tests the flags from storage through to the queries, with each test as an app start of its own.
 * `start` loads fresh modules over chosen storage contents and replaces the server calls with
 * promises that the test resolves by hand. A test thereby decides in which order restore,
 * overrides and responses happen. Flag functions come from the object that `start` returns,
 * because a static import would belong to another set of modules with another store.
 */
import { ConnectionError } from '@/platform/device/connectionError';
import { settled } from '@/testing/settled';

/**
 * Spelled out rather than imported, so that a changed key, which would lose the flags saved on
 * users' devices, fails these tests.
 */
const remotesKey = 'R:NORVALE.FEATURES:Mobile:ovra';
const overridesKey = 'O:NORVALE.FEATURES:Mobile:ovra';

/** Simulates an app restart with the given contents in storage. */
async function start(saved: Record<string, string> = {}) {
  // Renews the state kept in modules: the store, the task queue and the request counters.
  jest.resetModules();
  const { storage } = await import('@/platform/device/storage.fake');
  await storage.multiSet(Object.entries(saved));
  const { restApiClient } = await import('@/core/rest');
  const { callsTo } = await import('@/platform/services/serviceCalls');
  // Counts the reports that were recorded earlier, so that `reports` covers this start alone.
  const reportsBefore = callsTo('crashReporter', 'notify').length;
  const responses: ((response: { data: unknown }) => void)[] = [];
  const getList = jest.fn((_project: string, _tag: string) => new Promise((resolve) => responses.push(resolve)));
  // Both lists share one mock, so the request numbers passed to `respond` count public and
  // signed-in requests together, from 0 in the order of sending.
  Object.assign(restApiClient, { getFeatureFlags: getList, getPublicFeatureFlags: getList });
  return {
    ...(await import('.')),
    storage,
    getList,
    respond: async (request: number, data: unknown) => {
      // Gives the app time to finish the restore and send the request. Without this, there might
      // be no resolver yet, and the response would be silently skipped.
      await settled();
      responses[request]?.({ data });
      await settled();
    },
    reports: () => callsTo('crashReporter', 'notify').length - reportsBefore,
  };
}

test('overrides set during start-up do not overwrite the saved flags', async () => {
  const app = await start({ [remotesKey]: '{"trackTile":true}', [overridesKey]: '{"moodTracking":true}' });
  await Promise.all([app.overrideFeature('subscriptionCircles', false), app.overrideFeature('trackTile', true)]);
  expect(app.queryFeatures('trackTile', 'moodTracking', 'subscriptionCircles')).toEqual({
    trackTile: true,
    moodTracking: true,
    subscriptionCircles: false,
  });
  expect(await app.storage.getItem(remotesKey)).toBe('{"trackTile":true}');
  // `trackTile` was set to its remote value, so it adds no override. `subscriptionCircles` is
  // unknown to the saved remote flags, so even false is stored.
  expect(await app.storage.getItem(overridesKey)).toBe('{"moodTracking":true,"subscriptionCircles":false}');
});

test('the first start waits for the remote flags', async () => {
  const app = await start();
  // Nothing is saved, so the sync waits although it was told not to. It can't be awaited before
  // the response is given.
  const synced = app.syncFeatures({ waitForRemoteUpdates: false });
  await app.respond(0, { trackTile: true });
  await synced;
  expect(app.getList).toHaveBeenCalledWith('Mobile', 'ovra');
  expect(app.hasFeatures('trackTile')).toBe(true);
  // Asking for no flags holds, since `every` is true for an empty list.
  expect(app.hasFeatures()).toBe(true);
  expect(app.hasFeatures('moodTracking')).toBe(false);
  expect(await app.storage.getItem(remotesKey)).toBe('{"trackTile":true}');
});

test('later starts use the saved flags at once, send one request, and notify observers of the response', async () => {
  const app = await start({ [remotesKey]: '{"trackTile":true}' });
  await app.syncFeatures({ waitForRemoteUpdates: false });
  // The first request is still unanswered, so this sync shares it instead of sending another.
  await app.syncFeatures({ waitForRemoteUpdates: false });
  expect(app.getList).toHaveBeenCalledTimes(1);
  const seen: boolean[] = [];
  const observer = app.addFeaturesObserver(({ trackTile }) => seen.push(trackTile), 'trackTile');
  await app.respond(0, { trackTile: false });
  observer.removeObserver();
  await app.overrideFeature('trackTile', true);
  // The first value comes from the immediate call when the observer is added, and the second from
  // the response. The override comes after the removal and isn't seen.
  expect(seen).toEqual([true, false]);
});

test('when the server is unreachable, the saved flags and overrides apply', async () => {
  const app = await start({ [remotesKey]: '{"trackTile":true}', [overridesKey]: '{"moodTracking":true}' });
  app.getList.mockRejectedValue(new ConnectionError());
  await app.syncFeatures();
  await app.syncFeatures({ waitForRemoteUpdates: false, getPublicList: true });
  expect(app.hasFeatures('trackTile', 'moodTracking')).toBe(true);
  expect(await app.storage.getItem(remotesKey)).toBe('{"trackTile":true}');
});

test("a late response with the public flags doesn't replace the user's flags", async () => {
  // Even an empty saved object counts as known flags, so the public sync below returns without its
  // response.
  const app = await start({ [remotesKey]: '{}' });
  await app.syncFeatures({ waitForRemoteUpdates: false, getPublicList: true });
  const synced = app.syncFeatures();
  // Request 1 belongs to the signed-in user and is answered first. Request 0, the public one, then
  // has the lower number and is ignored.
  await app.respond(1, { trackTile: true });
  await synced;
  await app.respond(0, { trackTile: false });
  expect(app.hasFeatures('trackTile')).toBe(true);
});

test("a test run's flags override the server's", async () => {
  const app = await start({ [remotesKey]: '{"trackTile":true}' });
  const { setTestFlags } = await import('@/platform/device/testFlags.fake');
  setTestFlags({ isTestRun: true, overrides: { trackTile: false, moodTracking: true } });
  await app.syncFeatures({ waitForRemoteUpdates: false });
  expect(app.queryFeatures('trackTile', 'moodTracking')).toEqual({ trackTile: false, moodTracking: true });
});

test('an update is forced when this version is unsupported, and suggested when the server lacks a flag', async () => {
  const app = await start({ [remotesKey]: '{}' });
  const needsWith = async (request: number, names: readonly string[]) => {
    await app.syncFeatures({ waitForRemoteUpdates: false });
    // Sends the given names, all of them false except `versionIsSupported`.
    await app.respond(request, Object.fromEntries(names.map((name) => [name, name === 'versionIsSupported'])));
    return { forced: app.hasForceUpdate(), suggested: app.hasOutdatedLocalFeatures() };
  };
  // `versionIsSupported` isn't among the names sent here, and an absent flag counts as off, which
  // forces the update. The second response turns it on but lacks the other features.
  expect(await needsWith(0, app.OvraFeatures)).toEqual({ forced: true, suggested: false });
  expect(await needsWith(1, ['versionIsSupported'])).toEqual({ forced: false, suggested: true });
});

test.each<[string, { storageFails?: boolean; saved?: string; response?: unknown }]>([
  ['storage', { storageFails: true }],
  ['the saved text', { saved: 'no JSON' }],
  ['the response', { response: '<html>Sign in to this network</html>' }],
])('a failure of %s is reported, and the app continues', async (_, { storageFails, saved = '', response = {} }) => {
  jest.spyOn(console, 'warn').mockImplementation();
  const app = await start({ [remotesKey]: saved });
  // Set after `start`, which itself writes to this storage.
  if (storageFails) app.storage.failWith(new Error('broken'));
  const synced = app.syncFeatures();
  await app.respond(0, response);
  await synced;
  // The exact number is left open, because a broken storage can be reported by both the restore
  // and the write.
  expect(app.reports()).toBeGreaterThan(0);
  expect(app.allAppFeatures()).toEqual([]);
});
