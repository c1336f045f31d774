import { useCallback, useLayoutEffect, useRef } from 'react';

/** One function for good that does what the latest one does: its receivers needn't be drawn anew for it. */
export function useStableCallback<Args extends unknown[]>(act?: (...args: Args) => void) {
  const latest = useRef(act);
  useLayoutEffect(() => {
    latest.current = act;
  });
  return useCallback((...args: Args) => latest.current?.(...args), []);
}
