import { defer, firstValueFrom, type Observable, Subject, takeUntil } from 'rxjs';
import { SessionEndedError } from '@/core/errors/SessionEndedError';
import { AuthState, store, userIdOf } from '@/core/store';

/**
 * Represents the user a request belongs to. It never emits; it errors with a `SessionEndedError`, for late subscribers
 * too, once that user has signed out or another has signed in. An expired session keeps its owner, so a pending write
 * is still sent if the same user signs in again.
 */
export type RequestOwner = Observable<never>;

let owner = new Subject<never>();
let status = store.getState().appState.authStatus;

function followStore() {
  const before = status;
  status = store.getState().appState.authStatus;
  if (status === before) return;
  if (userIdOf(before) && userIdOf(before) !== userIdOf(status)) owner.error(new SessionEndedError());
  // Keep the failed owner while signed out: a request made then is the last user's unfinished work, such as a save on
  // unmount, and must not wait for the next user's token.
  if (owner.hasError && status.state !== AuthState.SignedOut) owner = new Subject();
}
store.subscribe(followStore);

/** The owner of the requests that start now. Before the first sign-in, that is the first user who signs in. */
export function requestOwner(): RequestOwner {
  // Others may have subscribed to the store before, and start a request as soon as a user signs in.
  followStore();
  return owner;
}

/**
 * Runs `work` for a user. If that user has signed out, before or during the work, it rejects immediately and drops the
 * result.
 */
export const whileSignedIn = <Result>(work: () => Promise<Result>, user = requestOwner()) =>
  firstValueFrom(defer(work).pipe(takeUntil(user)));

/** Calls `stop` once the present user has signed out. */
export const atSessionEnd = (stop: () => void) => requestOwner().subscribe({ error: stop });
