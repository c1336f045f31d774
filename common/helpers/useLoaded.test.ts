/*
 * Drives `useLoaded` with promises that the test settles by hand, so that it controls the order in
 * which responses arrive. `act` is awaited around each settling, because the state changes in a
 * promise callback.
 */
import { act, renderHook } from '@testing-library/react';
import { useLoaded } from './useLoaded';

/** Returns a `load` function, and functions that resolve or reject its latest promise. */
function manualLoad() {
  // Each `load` replaces `resolve` and `reject` on this object, so call them as `request.resolve`.
  // A destructured copy would stay the initial no-op.
  const request = {
    resolve(_: string) {},
    reject(_: unknown) {},
    load: () => new Promise<string>((resolve, reject) => Object.assign(request, { resolve, reject })),
  };
  return request;
}

test('a slow response of the previous load does not replace the current one', async () => {
  const [monday, tuesday] = [manualLoad(), manualLoad()];
  const { result, rerender } = renderHook(useLoaded<string>, { initialProps: monday.load });
  rerender(tuesday.load);
  await act(async () => tuesday.resolve('Tuesday'));
  await act(async () => monday.resolve('Monday'));
  expect(result.current).toMatchObject({ kind: 'ready', value: 'Tuesday' });

  // The stored result belongs to `tuesday.load`, so going back shows loading until Monday's new
  // promise settles.
  rerender(monday.load);
  expect(result.current.kind).toBe('loading');
});

test('a failure can be retried, even one without a reason', async () => {
  const request = manualLoad();
  const { result } = renderHook(() => useLoaded(request.load));
  await act(async () => request.reject(undefined));
  expect(result.current.kind).toBe('failed');

  act(() => void (result.current.kind === 'failed' && result.current.retry()));
  expect(result.current.kind).toBe('loading');
  await act(async () => request.resolve('Monday'));
  expect(result.current).toMatchObject({ kind: 'ready', value: 'Monday' });
});
