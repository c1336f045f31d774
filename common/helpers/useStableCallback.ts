import { useCallback, useLayoutEffect, useRef } from 'react';

/** A function that keeps its identity and calls the latest `act`, so that memoised children don't render again for it. */
export function useStableCallback<Args extends unknown[]>(act?: (...args: Args) => void) {
  const latest = useRef(act);
  useLayoutEffect(() => {
    latest.current = act;
  });
  return useCallback((...args: Args) => latest.current?.(...args), []);
}
