import { useCallback, useRef, useState } from 'react';

/**
 * For a value that is reloaded while it is shown. Returns the value of the latest request that has succeeded, and a
 * function that takes each request's promise and passes on its failure. With another `source`, such as another account,
 * the value is `initial` again.
 */
export function useNewest<T>(initial: T, source?: unknown) {
  const count = useRef(0);
  const [newest, setNewest] = useState({ value: initial, request: 0, source });
  const follow = useCallback(
    async (response: Promise<T>) => {
      const request = ++count.current;
      const value = await response;
      setNewest((current) => (current.request > request ? current : { value, request, source }));
    },
    [source],
  );
  return [newest.source === source ? newest.value : initial, follow] as const;
}
