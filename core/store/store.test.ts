/*
 * Drives the shared store with real actions and compares what the selectors and the session
 * streams make of them. Each table row gives a series of actions and the expected result, so the
 * rows also document how the streams differ from one another.
 */
import { Subject } from 'rxjs';
import { setDeviceLocale } from '@/platform/device/locale.fake';
import {
  appStateSelectors,
  authExpiredSession,
  authSignIn,
  authSignOut,
  buildStore,
  filterAuthed,
  isAuthorizedObservable$,
  localeStateChange,
  networkStateChange,
  readLocaleState,
  reset,
  setFailedNetworkCall,
  signedOutStateObservable$,
  signInObservable$,
  store,
  userIdObservable$,
} from '.';

// Puts the session back to Unknown. The streams start from that state, which is why a first
// authSignIn counts as a resumed session and not as a sign-in.
beforeEach(() => store.dispatch(reset()));

const unreachable = { isConnected: true, isInternetReachable: false };
const reachable = { isConnected: true, isInternetReachable: true };

// In the last row the reachable report clears the earlier failure, so the next unreachable report
// alone isn't enough to count as offline.
test.each([
  ['nothing known yet', [], null],
  ['unreachable, but no request has failed', [networkStateChange(unreachable)], true],
  ['a request has found it out as well', [networkStateChange(unreachable), setFailedNetworkCall()], false],
  ['reachable again', [setFailedNetworkCall(), networkStateChange(reachable), networkStateChange(unreachable)], true],
])('online, %s', (_, actions, expected) => {
  for (const action of actions) store.dispatch(action);
  expect(appStateSelectors.selectIsOnline(store.getState())).toBe(expected);
});

test('formatters are rebuilt only when the locale changes', () => {
  // A store of its own keeps the German locale out of the shared one.
  const separateStore = buildStore();
  const formatter = () => appStateSelectors.selectDateFormatter(separateStore.getState());
  const first = formatter();
  // Creates a new app state but leaves the three locale inputs untouched, so the memoised
  // formatter must be the same object.
  separateStore.dispatch(setFailedNetworkCall());
  expect(formatter()).toBe(first);
  setDeviceLocale({ tags: ['de-DE'], timeZone: 'Europe/Berlin' });
  // Changing the device alone has no effect on the store; the new snapshot has to be dispatched.
  separateStore.dispatch(localeStateChange(readLocaleState()));
  expect(formatter()).not.toBe(first);
});

describe('session observables', () => {
  const ada = { userId: 'ada', email: 'ada@example.org' };
  const ben = { userId: 'ben' };

  // signIns stays empty unless SignedOut came directly before. A restored session emits its user
  // again, because the state has changed in between, whereas a new e-mail address for the same
  // user doesn't.
  test.each([
    ['resumed at start', [authSignIn(ada)], { authorized: [true], signIns: [], users: ['ada'], signOuts: 0 }],
    [
      'the same user again',
      [authSignOut(), authSignIn(ada), authSignOut(), authSignIn(ada)],
      { authorized: [false, true, false, true], signIns: ['ada', 'ada'], users: ['ada', 'ada'], signOuts: 2 },
    ],
    [
      'another e-mail, then another user',
      [authSignIn(ada), authSignIn({ ...ada, email: 'new@example.org' }), authSignIn(ben)],
      { authorized: [true], signIns: [], users: ['ada', 'ben'], signOuts: 0 },
    ],
    [
      'an expired session that is restored',
      [authSignIn(ada), authExpiredSession(ada), authSignIn(ada)],
      { authorized: [true, false, true], signIns: [], users: ['ada', 'ada'], signOuts: 0 },
    ],
  ])('%s', (_, actions, expected) => {
    const seen = { authorized: [] as boolean[], signIns: [] as string[], users: [] as string[], signOuts: 0 };
    const subscriptions = [
      isAuthorizedObservable$.subscribe((isAuthorized) => seen.authorized.push(isAuthorized)),
      signInObservable$.subscribe(({ userId }) => seen.signIns.push(userId)),
      userIdObservable$.subscribe((userId) => seen.users.push(userId)),
      signedOutStateObservable$.subscribe(() => seen.signOuts++),
    ];
    for (const action of actions) store.dispatch(action);
    for (const subscription of subscriptions) subscription.unsubscribe();
    // Would add entries to the lists if a subscription were still alive.
    store.dispatch(authSignIn({ userId: 'nobody listens any more' }));
    expect(seen).toEqual(expected);
  });

  // "before" is lost because "signed out" replaces it as the latest value while nobody is signed
  // in. Signing in releases "signed out", and its repetition is then dropped as a duplicate.
  test('values wait for a signed-in user, and only the latest is emitted', () => {
    const source = new Subject<string>();
    const passed: string[] = [];
    const subscription = source.pipe(filterAuthed()).subscribe((value) => passed.push(value));
    source.next('before');
    store.dispatch(authSignOut());
    source.next('signed out');
    store.dispatch(authSignIn(ada));
    source.next('signed out');
    source.next('signed in');
    subscription.unsubscribe();
    expect(passed).toEqual(['signed out', 'signed in']);
  });
});
