/*
 * Checks which of two failures the hook reports when the requests for two days fail in reverse
 * order.
 */
import { act, renderHook } from '@testing-library/react';
import { createServerCopy } from './serverCopy';
import { useServerCopy } from './useServerCopy';

test('a failure stays visible when a request for another day fails after it', async () => {
  const failures = new Map<string, (error: Error) => void>();
  const copy = createServerCopy<number>(
    ([day = '']) => new Promise((_resolve, reject) => void failures.set(day, reject)),
  );
  const { result, rerender } = renderHook(({ day }) => useServerCopy(copy, [day]), { initialProps: { day: 'monday' } });
  await act(async () => rerender({ day: 'tuesday' }));
  // Tuesday is the current day; Monday's request is no longer the latest, so its later failure
  // must not replace Tuesday's.
  for (const day of ['tuesday', 'monday']) await act(async () => failures.get(day)?.(new Error(day)));
  expect(result.current).toMatchObject({ loading: false, error: new Error('tuesday') });
});
