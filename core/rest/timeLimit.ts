/** Milliseconds after which a request that has left is given up, so that no screen waits for ever. */
export const ANSWER_TIME_LIMIT = 30_000;

/** For a request or a client: running out of time has a code of its own, and the words of a lost connection. */
export const timeLimit = {
  timeout: ANSWER_TIME_LIMIT,
  timeoutErrorMessage: 'Network Error',
  transitional: { clarifyTimeoutError: true },
};
