import { useCallback, useEffect, useState } from 'react';

type Result<T> = {
  load: () => Promise<T>;
  value?: T;
  error?: unknown;
};

/** What `load` gave. Another `load` starts anew: a late answer of the former one is dropped. */
export function useLoaded<T extends object>(load: () => Promise<T>) {
  const [attempt, setAttempt] = useState(0);
  const [result, setResult] = useState<Result<T>>();
  const current = result?.load === load ? result : undefined;

  // biome-ignore lint/correctness/useExhaustiveDependencies: another attempt loads again
  useEffect(() => {
    let wanted = true;
    const settle = (answer: Omit<Result<T>, 'load'>) => {
      if (wanted) setResult({ load, ...answer });
    };
    load().then(
      (value) => settle({ value }),
      (failure) => settle({ error: failure }),
    );
    return () => {
      wanted = false;
    };
  }, [load, attempt]);

  const retry = useCallback(() => {
    setResult(undefined);
    setAttempt((count) => count + 1);
  }, []);
  const change = useCallback((update: (value: T) => T) => {
    setResult((held) => (held?.value ? { ...held, value: update(held.value) } : held));
  }, []);

  return { value: current?.value, error: current?.error, loading: !current, retry, change };
}
