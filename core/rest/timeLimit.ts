/** The request timeout in milliseconds, so that no screen waits forever. */
export const REQUEST_TIME_LIMIT = 30_000;

/** For a request that carries a picture, which can take minutes on a slow connection. */
export const UPLOAD_TIME_LIMIT = 3 * 60_000;

/** axios options that give a timeout its own error code and the same message as a lost connection. */
export const timeLimit = {
  timeout: REQUEST_TIME_LIMIT,
  timeoutErrorMessage: 'Network Error',
  transitional: { clarifyTimeoutError: true },
};
