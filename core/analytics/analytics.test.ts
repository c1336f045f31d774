/*
 * Tests the event fan-out with hand-made services, and the two real services against the store and
 * a log of platform service calls. Those tests build a service, dispatch store actions, let
 * pending promises settle and then compare the logged calls, whose order matters in several of
 * them.
 */
import {
  AuthState,
  authSignIn,
  authSignOut,
  localeStateChange,
  readLocaleState,
  setAuthStatus,
  store,
} from '@/core/store';
import { callsTo, serviceCalls } from '@/platform/services/serviceCalls';
import { settled } from '@/testing/settled';
import { Events } from './events';
import { IterableService } from './IterableService';
import { MixpanelService } from './MixpanelService';
import { TestableAnalytics } from './TestableAnalytics';

let stop = () => {};

/**
 * Starts from an unknown sign-in state, since the store is shared between tests. Clearing the log
 * after settling removes the calls made during start-up, so a test sees only what it causes
 * itself.
 */
async function start<Service extends { _cleanup(): void }>(build: (key: string) => Service) {
  store.dispatch(setAuthStatus({ state: AuthState.Unknown }));
  const service = build('key');
  stop = service._cleanup;
  await settled();
  serviceCalls.length = 0;
  return service;
}

// Unsubscribes the service from the shared store, or it would go on logging calls in later tests.
afterEach(() => stop());

test('every service receives the event, and an awaiting caller gets the error', async () => {
  const calls: unknown[] = [];
  const service = (name: string, failure?: Error) => ({
    async track(...event: unknown[]) {
      calls.push([name, ...event]);
      if (failure) throw failure;
    },
  });
  // The failing service comes first, which shows that its error doesn't keep the event from the
  // second.
  const analytics = new TestableAnalytics([service('a', new Error('full')), service('b')]);
  await expect(analytics.track('Opened', { id: 1 })).rejects.toThrow('full');
  expect(calls).toEqual([
    ['a', 'Opened', { id: 1 }],
    ['b', 'Opened', { id: 1 }],
  ]);
});

test('product analytics identifies a resumed user, and aliases a new sign-in to the anonymous id', async () => {
  await start(MixpanelService);
  // A sign-in straight from the unknown state counts as a resumed session, so there is an identify
  // but no alias.
  store.dispatch(authSignIn({ userId: 'ann', email: 'ann@example.org' }));
  await settled();
  expect(callsTo('productAnalytics', 'identify')).toEqual([['ann']]);
  expect(callsTo('productAnalytics', 'alias')).toEqual([]);

  // Only a sign-in that follows a signed-out state is new and leads to an alias.
  store.dispatch(authSignOut());
  store.dispatch(authSignIn({ userId: 'ben', email: 'ben@example.org' }));
  await settled();
  // The alias must point to an ID that belongs to neither user, which requires the reset after
  // ann's sign-out.
  expect(callsTo('productAnalytics', 'alias')).toEqual([['ben', expect.not.stringMatching(/^(ann|ben)$/)]]);
  expect(callsTo('productAnalytics', 'setProfile')).toContainEqual(['email', 'ben@example.org']);
  // One session event for each of the two users; the sign-out adds none.
  expect(callsTo('productAnalytics', 'track')).toHaveLength(2);
});

test('the marketing service receives only allowed events, in order, and only after sign-in', async () => {
  const { track } = await start(IterableService);
  // Not awaited yet, because the two allowed events stay pending until the sign-in below. signIn
  // isn't on the list and resolves at once.
  const tracked = Promise.all([
    track(Events.auth.signUp),
    track(Events.auth.signIn),
    track(Events.fast.start, { hours: 16 }),
  ]);
  await settled();
  expect(serviceCalls).toEqual([]);

  store.dispatch(authSignIn({ userId: 'ann', email: 'ann@example.org' }));
  await tracked;
  // The session event precedes the waiting ones, which keep their order. Omitted properties arrive
  // as an empty object, except in the service's own session event.
  expect(callsTo('marketing', 'track')).toEqual([
    [Events.auth.signedInSessionBegan, undefined],
    [Events.auth.signUp, {}],
    [Events.fast.start, { hours: 16 }],
  ]);
});

test('the marketing service follows the time zone of the user', async () => {
  const moveTo = (preferredTimeZone: string) =>
    store.dispatch(localeStateChange({ ...readLocaleState(), preferredTimeZone }));
  // Sets a known zone before the service starts, so the first update is predictable.
  moveTo('UTC');
  await start(IterableService);
  store.dispatch(authSignIn({ userId: 'ann', email: 'ann@example.org' }));
  await settled();
  // The repeated Asia/Tokyo must not cause a second update, so three moves add two entries to the
  // initial UTC.
  for (const zone of ['Asia/Tokyo', 'Asia/Tokyo', 'UTC']) moveTo(zone);
  const zones = callsTo('marketing', 'updateProfile').map(([fields]) => fields);
  expect(zones).toEqual([{ userId: 'ann' }, { timeZone: 'UTC' }, { timeZone: 'Asia/Tokyo' }, { timeZone: 'UTC' }]);
});
