import { shallowEqual } from 'react-redux';
import { combineLatest, distinctUntilChanged, filter, map, Observable, type OperatorFunction, pairwise } from 'rxjs';
import { AuthState, type AuthStatus } from './appStateSlice';
import { type RootState, store } from './store';

type SignedIn = Extract<AuthStatus, { state: typeof AuthState.SignedIn }>;

export const isSignedIn = (status: AuthStatus): status is SignedIn => status.state === AuthState.SignedIn;

/** The user who is signed in or whose session has expired. */
export const userIdOf = (status: AuthStatus) => ('userId' in status ? status.userId : undefined);

/** Emits a slice's state on subscribe and after every dispatch, whether it changed or not. */
export const storeKeyObservable = <Key extends keyof RootState>(key: Key) =>
  new Observable<RootState[Key]>((subscriber) => {
    const emit = () => subscriber.next(store.getState()[key]);
    emit();
    return store.subscribe(emit);
  });

export const appStateObservable$ = storeKeyObservable('appState');
export const preferencesObservable$ = storeKeyObservable('preferences');

export const authChangedObservable$ = appStateObservable$.pipe(
  map(({ authStatus }) => authStatus),
  distinctUntilChanged(shallowEqual),
);

export const isAuthorizedObservable$ = authChangedObservable$.pipe(
  filter(({ state }) => state !== AuthState.Unknown),
  map(isSignedIn),
  distinctUntilChanged(),
);

/** Also emits when the user's e-mail address changes. */
export const signedInStateObservable$ = authChangedObservable$.pipe(filter(isSignedIn));

/** Doesn't emit for an expired session. */
export const signedOutStateObservable$ = authChangedObservable$.pipe(
  filter(({ state }) => state === AuthState.SignedOut),
);

/** Emits on sign-in, but not when a session is resumed at start-up. */
export const signInObservable$ = authChangedObservable$.pipe(
  pairwise(),
  filter(([before]) => before.state === AuthState.SignedOut),
  map(([, status]) => status),
  filter(isSignedIn),
);

/** Emits the user id once per session: again after signing out and in, but not after an e-mail change. */
export const userIdObservable$ = authChangedObservable$.pipe(
  distinctUntilChanged((before, after) =>
    isSignedIn(before) && isSignedIn(after) ? before.userId === after.userId : before.state === after.state,
  ),
  filter(isSignedIn),
  map(({ userId }) => userId),
);

/**
 * Emits when a session ends by sign-out, expiry or a change of user. It emits during the dispatch, so anything that
 * caches user data outside the signed-in screens can clear it before other code runs.
 */
export const sessionEndedObservable$ = authChangedObservable$.pipe(
  pairwise(),
  filter(([before, after]) =>
    userIdOf(before) === userIdOf(after) ? isSignedIn(before) && !isSignedIn(after) : userIdOf(before) !== undefined,
  ),
  map(() => undefined),
);

/** Emits when a user has signed out or another has signed in. An expired session stays its user's. */
export const userGoneObservable$ = authChangedObservable$.pipe(
  map(userIdOf),
  pairwise(),
  filter(([before, after]) => before !== undefined && before !== after),
  map(() => undefined),
);

const whileAuthorized =
  (wanted: boolean) =>
  <Value>(): OperatorFunction<Value, Value> =>
  (source) =>
    combineLatest([source, isAuthorizedObservable$]).pipe(
      filter(([, isAuthorized]) => isAuthorized === wanted),
      map(([value]) => value),
      distinctUntilChanged(),
    );

export const filterAuthed = whileAuthorized(true);
export const filterUnauthed = whileAuthorized(false);
