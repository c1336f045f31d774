import { useCallback, useEffect, useState } from 'react';
import type { Loadable } from './loadable';
import { useLatestRequest } from './useLatestRequest';

type Loaded<T> = Loadable<{ value: T }>;

/**
 * Calls `load` on mount and whenever it changes, so it must be memoised. `change` updates the loaded value in place,
 * and does nothing before there is one.
 */
export function useLoaded<T>(load: () => Promise<T>): Loaded<T> & { change: (update: (value: T) => T) => void } {
  const startRequest = useLatestRequest();
  const [result, setResult] = useState<{ load: typeof load; state: Loaded<T> }>();

  useEffect(() => {
    function request() {
      const isLatest = startRequest();
      const settle = (state: Loaded<T>) => isLatest() && setResult({ load, state });
      const retry = () => {
        if (!isLatest()) return;
        setResult(undefined);
        request();
      };
      load().then(
        (value) => settle({ kind: 'ready', value }),
        (error) => settle({ kind: 'failed', error, retry }),
      );
    }
    setResult(undefined);
    request();
  }, [load, startRequest]);

  const change = useCallback((update: (value: T) => T) => {
    setResult((held) =>
      held?.state.kind === 'ready' ? { ...held, state: { kind: 'ready', value: update(held.state.value) } } : held,
    );
  }, []);

  // The effect runs after the first render with another `load`, which must not show the previous one's result.
  return result?.load === load ? { ...result.state, change } : { kind: 'loading', change };
}
