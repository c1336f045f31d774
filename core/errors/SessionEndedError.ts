import { fieldOf } from './fieldOf';

/**
 * The user who made a request has signed out, or another user has signed in. The next user must not see this error, so
 * `presentKWError` and `errorClient.notify` ignore it and callers need no check of their own.
 */
export class SessionEndedError extends Error {
  override name = 'SessionEndedError';

  constructor() {
    super('The session of the user who made this request has ended');
  }
}

/** Compares names, because a `KWError` keeps only the name of the failure that it wraps. */
export const isSessionEnded = (failure: unknown) => fieldOf(failure, 'name') === 'SessionEndedError';
