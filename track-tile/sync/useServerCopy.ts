/*
 * Connects a React view to a server copy. It subscribes to the values and starts a load when the
 * keys are outdated. Values stay visible while they are updated, so loading and error concern
 * views that lack some of their keys.
 */
import { useCallback, useEffect, useMemo, useState, useSyncExternalStore } from 'react';
import { useLatestRequest } from '@/common/helpers';
import type { ServerCopy } from './serverCopy';

/** Milliseconds until a view that could not update what it shows tries again. Doubles with each attempt. */
const firstPause = 5000;

/** Returns the copy's values, and loads those of the keys whenever they are missing or outdated. */
export function useServerCopy<Value>(copy: ServerCopy<Value>, keys: string[]) {
  const values = useSyncExternalStore(copy.subscribe, copy.getValues);
  const outdatedSince = useSyncExternalStore(copy.subscribe, () => copy.outdatedSince(keys));
  const isLoaded = keys.every((key) => key in values);
  // Joined to a string, so that a new array with equal keys doesn't start another request. Keys
  // must not contain '|'.
  const joinedKeys = keys.join('|');
  const request = useMemo(
    () => ({ copy, keys: joinedKeys.split('|'), outdatedSince }),
    [copy, joinedKeys, outdatedSince],
  );
  const [lastFailure, setFailure] = useState<{ request: typeof request; error: unknown; pause: number }>();
  const failure = lastFailure?.request === request ? lastFailure : undefined;

  const startRequest = useLatestRequest();
  const load = useCallback(
    (pause = firstPause) => {
      const isLatest = startRequest();
      request.copy.load(request.keys).catch((error) => isLatest() && setFailure({ request, error, pause }));
    },
    [request, startRequest],
  );
  useEffect(() => {
    if (request.outdatedSince !== undefined) load();
  }, [request, load]);
  useEffect(() => {
    // Without values the view shows the error and waits for retry; with old values it tries again
    // after 5, 10, 20 seconds.
    if (!failure || !isLoaded) return undefined;
    const timer = setTimeout(load, failure.pause, 2 * failure.pause);
    return () => clearTimeout(timer);
  }, [failure, isLoaded, load]);

  function retry() {
    setFailure(undefined);
    load();
  }
  return { values, loading: !isLoaded && !failure, error: isLoaded ? undefined : failure?.error, retry };
}
