import { defer, firstValueFrom, type Observable, pairwise, Subject, takeUntil } from 'rxjs';
import { SessionEndedError } from '@/core/errors/SessionEndedError';
import { AuthState, authChangedObservable$, userIdOf } from '@/core/store';

/**
 * Represents the user a request belongs to. It never emits; it errors with a `SessionEndedError`, for late subscribers
 * too, once that user has signed out or another has signed in. An expired session keeps its owner, so a pending write
 * is still sent if the same user signs in again.
 */
export type RequestOwner = Observable<never>;

let owner = new Subject<never>();

authChangedObservable$.pipe(pairwise()).subscribe(([before, after]) => {
  if (userIdOf(before) && userIdOf(before) !== userIdOf(after)) owner.error(new SessionEndedError());
  // Keep the failed owner while signed out: a request made then is the last user's unfinished work, such as a save on
  // unmount, and must not wait for the next user's token.
  if (owner.hasError && after.state !== AuthState.SignedOut) owner = new Subject();
});

/** The owner of the requests that start now. Before the first sign-in, that is the first user who signs in. */
export const requestOwner = (): RequestOwner => owner;

/**
 * Runs `work` for a user. If that user has signed out, before or during the work, it rejects immediately and drops the
 * result.
 */
export const whileSignedIn = <Result>(work: () => Promise<Result>, user = requestOwner()) =>
  firstValueFrom(defer(work).pipe(takeUntil(user)));
