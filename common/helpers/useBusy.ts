import { useCallback, useState } from 'react';

/** Returns whether work is running, and a function that runs it. */
export function useBusy() {
  const [count, setCount] = useState(0);
  const whileBusy = useCallback(async <Result>(work: () => Promise<Result>) => {
    setCount((current) => current + 1);
    try {
      return await work();
    } finally {
      setCount((current) => current - 1);
    }
  }, []);
  return [count > 0, whileBusy] as const;
}
