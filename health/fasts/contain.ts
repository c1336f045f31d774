import { reducedFailure } from '@/core/monitoring';

/** Runs one update of the cache. If it fails, the screens load the change from the server later. */
export function contain(message: string, update: () => void) {
  try {
    update();
  } catch (failure) {
    if (__DEV__) console.warn(message, reducedFailure(failure).message);
  }
}
