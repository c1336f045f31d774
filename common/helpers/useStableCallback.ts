import { useCallback, useLayoutEffect, useRef } from 'react';

/** A callback with a stable identity that calls the latest `act`, so that memoised children don't re-render. */
export function useStableCallback<Args extends unknown[], Result>(act?: (...args: Args) => Result) {
  const latest = useRef(act);
  useLayoutEffect(() => {
    latest.current = act;
  });
  return useCallback((...args: Args) => latest.current?.(...args), []);
}
