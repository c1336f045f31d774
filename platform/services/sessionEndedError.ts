/**
 * The user who made a request has signed out, or another user has signed in. The next user must not see this error, so
 * `presentKWError` and `errorClient.notify` ignore it and callers need no check of their own. The app re-exports it from
 * `@/core/errors`.
 */
export class SessionEndedError extends Error {
  override name = 'SessionEndedError';

  constructor() {
    super('The session of the user who made this request has ended');
  }
}
