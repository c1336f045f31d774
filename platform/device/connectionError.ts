/** A server could not be reached, or its response never came. The app re-exports this from `@/core/errors`. */
export class ConnectionError extends Error {
  override name = 'ConnectionError';

  constructor(cause?: unknown) {
    super('Network Error', { cause });
  }
}
