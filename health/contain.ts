import { reducedFailure } from '@/core/monitoring';

/**
 * Runs one update of the cache, whose failure must not keep the others from running. The screens then load the change
 * from the server. Unlike `safeCacheUpdate` it reports nothing, because mostly the result just isn't cached yet.
 */
export function contain(
  message: string,
  update: () => void,
  log: (message: string, cause: string) => void = console.warn,
) {
  try {
    update();
  } catch (failure) {
    if (__DEV__) log(message, reducedFailure(failure).message);
  }
}
