import { useCallback, useEffect, useRef } from 'react';

/**
 * Guards against responses that arrive out of order. Call `startRequest()` before each request: the `isLatest` that it
 * returns turns false at the next call, and when the component unmounts.
 */
export function useLatestRequest() {
  const count = useRef(0);
  const startRequest = useCallback(() => {
    const request = ++count.current;
    return () => request === count.current;
  }, []);
  useEffect(() => () => void startRequest(), [startRequest]);
  return startRequest;
}
