/*
 * Keeps the feature flags in the store in step with device storage and the server. Remote values
 * and local overrides are saved under separate keys. Restores, overrides and server responses
 * change the flags in one task queue, and observers are notified once the store has changed.
 * `syncFeatures` runs the whole path: restore, fetch, then the overrides of a test run.
 */
import { createSharedRequests, createTaskQueue } from '@/core/async';
import { isCurrentAppZQ } from '@/core/config';
import { errorClient } from '@/core/monitoring';
import { restApiClient } from '@/core/rest';
import { getAuthUserId, store } from '@/core/store';
import { storage } from '@/platform/device/storage';
import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';
import type { Feature } from './featureNames';
import {
  debugFeaturesSelector,
  type FeatureValues,
  featuresActions,
  overriddenFeaturesSelector,
  remoteFeaturesSelector,
} from './featuresSlice';
import { notifyFeaturesObservers } from './queries';
import { getFeatureFlagOverrides, isAppiumTestRun } from './testRun';

const PROJECT = 'Mobile';
const appTag = isCurrentAppZQ() ? 'zq' : 'ovra';
/**
 * The app tag is part of both keys, so flags saved under one tag are not read under the other.
 */
const REMOTES_KEY = `R:NORVALE.FEATURES:${PROJECT}:${appTag}`;
const OVERRIDES_KEY = `O:NORVALE.FEATURES:${PROJECT}:${appTag}`;

let queue = createTaskQueue();
let isRestoreQueued = false;
const shareRequest = createSharedRequests<void>();

resetBeforeTest(() => {
  queue = createTaskQueue();
  isRestoreQueued = false;
});

/**
 * Serializes all reads and writes of the flags, starting with the restore from storage. Otherwise an override set
 * during start-up would overwrite the saved flags with an empty state.
 */
function inTurn<Result>(task: () => Promise<Result>): Promise<Result> {
  // The restore isn't awaited here: it enters the queue ahead of `task`, which is enough to make
  // it run first.
  if (!isRestoreQueued) void restoreCachedFeatureToggles();
  return queue(task);
}

export function restoreCachedFeatureToggles(): Promise<boolean> {
  // Set before queueing, so that later calls of `inTurn` don't add another restore. A direct call
  // of this function still queues one each time.
  isRestoreQueued = true;
  return queue(restore);
}

async function restore() {
  try {
    const saved = new Map(await storage.multiGet([OVERRIDES_KEY, REMOTES_KEY]));
    // Both texts are parsed before the first dispatch, so if either is malformed, neither is used
    // and the flags start out empty.
    const overrides = parseFlags(saved.get(OVERRIDES_KEY));
    const remotes = parseFlags(saved.get(REMOTES_KEY));
    store.dispatch(featuresActions.setOverrides(overrides ?? {}));
    store.dispatch(featuresActions.setRemoteFeatures(remotes));
    // True if either entry was saved, even as `{}`, because an empty object is truthy.
    return Boolean(overrides ?? remotes);
  } catch (failure) {
    errorClient.notify(failure);
    store.dispatch(featuresActions.setOverrides({}));
    store.dispatch(featuresActions.setRemoteFeatures(null));
    return false;
  }
}

const parseFlags = (text: string | null | undefined) => (text ? flagsIn(JSON.parse(text)) : null);

function flagsIn(value: unknown): FeatureValues {
  // Valid JSON or a successful response may still be something else, such as the HTML page of a
  // network's sign-in, which arrives as a string. Spreading that would turn its characters into
  // flags.
  if (typeof value !== 'object' || value === null || Array.isArray(value)) throw new Error('Not a list of features');
  return { ...value };
}

/**
 * Runs inside queued tasks, so it must not call `inTurn` itself: a task that waits for a later one
 * in the same queue would never finish.
 */
async function write() {
  const state = store.getState();
  const remotes = remoteFeaturesSelector(state);
  try {
    await storage.multiSet([
      [OVERRIDES_KEY, JSON.stringify(overriddenFeaturesSelector(state))],
      [REMOTES_KEY, remotes ? JSON.stringify(remotes) : ''],
    ]);
  } catch (failure) {
    // A failed write is reported but not thrown, so the flags in the store stay in force and the
    // queued task completes.
    console.warn('There was a problem writing the current feature toggles to the cache');
    errorClient.notify(failure);
  }
}

export const writeUpdatedFeaturesToCache = () => inTurn(write);

export const overrideFeature = (feature: Feature, value: boolean) => override(feature, value);

async function override(feature: string, value: boolean) {
  await inTurn(async () => {
    store.dispatch(featuresActions.overrideFeature({ feature, value }));
    await write();
  });
  notifyFeaturesObservers();
}

export async function clearAllFeatureOverrides() {
  await inTurn(async () => {
    store.dispatch(featuresActions.setOverrides({}));
    // The store is already cleared at this point, so a failed removal is reported and the
    // observers are still notified.
    await storage.removeItem(OVERRIDES_KEY).catch(errorClient.notify);
  });
  notifyFeaturesObservers();
}

/** Awaits the response if `wait` is set, or if no flags are known yet. */
export async function fetchRemoteFeatureFlags(wait: boolean, isPublic: boolean) {
  const mustWait = wait || !remoteFeaturesSelector(store.getState());
  const userId = isPublic ? undefined : getAuthUserId();
  // Start-up resumes the session several times, so those calls share a request. A caller that waits, such as sign-in,
  // needs a fresh response.
  const fetched = shareRequest(userId, () => fetchAndKeep(isPublic), { isFresh: wait });
  // Without the wait, the request goes on in the background. Its promise can be dropped without an
  // unhandled rejection, because `fetchAndKeep` catches its own failures.
  if (mustWait) await fetched;
}

let lastRequest = 0;
let requestInForce = 0;

async function fetchAndKeep(isPublic: boolean) {
  // Numbers the requests in the order of sending, which may differ from the order of the
  // responses.
  const request = ++lastRequest;
  const getList = isPublic ? restApiClient.getPublicFeatureFlags : restApiClient.getFeatureFlags;
  try {
    const { data } = await getList(PROJECT, appTag);
    // A response without data sets the remote flags back to null, so the next fetch waits for its
    // response again.
    const remotes = data ? flagsIn(data) : null;
    await inTurn(async () => {
      // The public flags may arrive after those of a user who has signed in since: ignore the older response.
      if (request < requestInForce) return;
      // Once request 2 is in force, a late response to request 1 is dropped. A request that fails
      // doesn't get here, so it can't block an older one that still succeeds.
      requestInForce = request;
      store.dispatch(featuresActions.setRemoteFeatures(remotes));
      await write();
    });
    notifyFeaturesObservers();
  } catch (failure) {
    errorClient.notify(failure);
  }
}

async function applyTestRunOverrides() {
  if (!isAppiumTestRun()) return;
  await Promise.all(Object.entries(getFeatureFlagOverrides()).map(([feature, value]) => override(feature, value)));
}

export async function syncFeatures({ waitForRemoteUpdates = true, getPublicList = false } = {}) {
  try {
    await restoreCachedFeatureToggles();
    await fetchRemoteFeatureFlags(waitForRemoteUpdates, getPublicList);
    // Comes after the restore, which replaces all overrides in the store and would discard these.
    await applyTestRunOverrides();
    errorClient.leaveBreadcrumb('Sync Features Completed', debugFeaturesSelector(store.getState()));
  } catch (failure) {
    errorClient.notify(failure);
  }
  // The restore doesn't notify anyone itself, so this tells observers about the saved flags, and
  // it also runs after a failure.
  notifyFeaturesObservers();
}
