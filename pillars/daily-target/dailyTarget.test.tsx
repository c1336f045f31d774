/*
 * Runs the record hook and the toast against a fake clock that starts late on a Saturday, so that
 * one step to Sunday morning crosses a day and a Sunday-based week but stays within the month. The
 * tests share user ids and the key 'activity', and empty or async act calls let storage reads and
 * writes finish before each check.
 */
import { act, render, renderHook, screen } from '@testing-library/react';
import { authSignIn, store } from '@/core/store';
import { returnToForeground } from '@/platform/device/appState.fake';
import { ToastHost } from '@/platform/views/toastHost';
import { celebrateDailyTarget } from './celebrateDailyTarget';
import { useLastShownDate } from './useLastShownDate';

// react-native-web's mock of `Animated` can't run a toast that closes itself.
jest.mock('react-native-web/dist/vendor/react-native/Animated/AnimatedMock', () =>
  jest.requireActual('react-native-web/dist/vendor/react-native/Animated/AnimatedImplementation'),
);

describe('on a Saturday evening', () => {
  beforeEach(() => {
    // Months count from 0, so this is 16 May 2026 at 22:00, a Saturday.
    jest.useFakeTimers({ now: new Date(2026, 4, 16, 22) });
    store.dispatch(authSignIn({ userId: 'ana', email: undefined }));
  });
  afterEach(() => jest.useRealTimers());

  // Setting the clock runs no timers, so the return to the foreground is simulated as well, inside
  // act so that the resulting updates are applied.
  async function sleepUntilSunday() {
    jest.setSystemTime(new Date(2026, 4, 17, 9));
    await act(async () => returnToForeground());
  }

  // Both hooks share one stored date, because the period isn't part of the storage key. The user
  // id is, and it is read during rendering, hence the rerender after each sign-in.
  test('each user has a record of what was shown in this period', async () => {
    const hook = renderHook(() => [useLastShownDate('activity'), useLastShownDate('activity', 'month')] as const);
    const ran = () => hook.result.current.map(({ hasRunToday }) => hasRunToday);
    expect(hook.result.current[0].loadingLastRunDate).toBe(true);
    await act(async () => {});
    expect(hook.result.current[0].loadingLastRunDate).toBe(false);
    expect(ran()).toEqual([false, false]);

    await act(async () => hook.result.current.map(({ signalEventHappened }) => signalEventHappened()));
    expect(ran()).toEqual([true, true]);
    store.dispatch(authSignIn({ userId: 'ben', email: undefined }));
    await act(async () => hook.rerender());
    expect(ran()).toEqual([false, false]);
    store.dispatch(authSignIn({ userId: 'ana', email: undefined }));
    await act(async () => hook.rerender());
    await sleepUntilSunday();
    // Ana's record is from Saturday 16 May: another day than Sunday 17 May, but the same month.
    expect(ran()).toEqual([false, true]);
  });

  test('a new week of records starts on Sunday', async () => {
    const { result } = renderHook(() => useLastShownDate('activity', 'week'));
    await act(async () => result.current.signalEventHappened());
    expect(result.current.hasRunToday).toBe(true);
    await sleepUntilSunday();
    expect(result.current.hasRunToday).toBe(false);
  });

  test('the daily target is celebrated once a day', async () => {
    render(<ToastHost />);
    const toasts = () => screen.queryAllByText('Wahoo - you hit your daily target! 💥');
    await act(async () => {
      // The second call returns early because the first still holds the key. The third, made after
      // both have ended, finds today's date in storage instead.
      await Promise.all([celebrateDailyTarget('activity'), celebrateDailyTarget('activity')]);
      await celebrateDailyTarget('activity');
    });
    expect(toasts()).toHaveLength(1);
    await sleepUntilSunday();
    await act(() => celebrateDailyTarget('activity'));
    expect(toasts()).toHaveLength(2);
  });
});
