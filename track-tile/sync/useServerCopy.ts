import { useCallback, useEffect, useState, useSyncExternalStore } from 'react';
import type { ServerCopy } from './serverCopy';

/** Milliseconds until a view that could not update what it shows tries again. */
const pause = 2000;

/** Returns the copy's values, and loads those of the keys whenever they are missing or outdated. */
export function useServerCopy<Value>(copy: ServerCopy<Value>, keys: string[]) {
  const values = useSyncExternalStore(copy.subscribe, copy.getValues);
  const isCurrent = useSyncExternalStore(copy.subscribe, () => copy.isCurrent(keys));
  const isLoaded = keys.every((key) => key in values);
  const joinedKeys = keys.join('|');
  const load = useCallback(() => copy.load(joinedKeys.split('|')), [copy, joinedKeys]);
  const [lastFailure, setFailure] = useState<{ load: typeof load; error: unknown }>();
  const failure = lastFailure?.load === load ? lastFailure : undefined;
  const retry = useCallback(() => setFailure(undefined), []);

  useEffect(() => {
    if (!isCurrent && !failure) load().catch((error) => setFailure({ load, error }));
  }, [load, isCurrent, failure]);

  useEffect(() => {
    if (!failure || !isLoaded) return undefined;
    const timer = setTimeout(retry, pause);
    return () => clearTimeout(timer);
  }, [failure, isLoaded, retry]);

  return { values, loading: !isLoaded && !failure, error: isLoaded ? undefined : failure?.error, retry };
}
