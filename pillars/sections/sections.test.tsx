import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { CoachCategory } from '@/common/theme';
import { authSignIn, store } from '@/core/store';
import { useCoachingFeaturesEnabled } from '@/marketplace';
import { returnToForeground } from '@/platform/device/appState.fake';
import { ToastHost } from '@/platform/views/toastHost';
import { openCloud, openComponent } from '@/testing';
// Compiled here, because a first compilation can take longer than a test waits.
import './ConnectContent';
import { ConnectSection } from './ConnectSection';
import { ListItemInfo } from './ListItemInfo';
import { celebrateDailyTarget } from './toastContainer';
import { useLastShownDate } from './useLastShownDate';

// react-native-web's mock of `Animated` can't run a toast that closes itself.
jest.mock('react-native-web/dist/vendor/react-native/Animated/AnimatedMock', () =>
  jest.requireActual('react-native-web/dist/vendor/react-native/Animated/AnimatedImplementation'),
);

describe('on a Saturday evening', () => {
  beforeEach(() => {
    jest.useFakeTimers({ now: new Date(2026, 4, 16, 22) });
    store.dispatch(authSignIn({ userId: 'ana', email: undefined }));
  });
  afterEach(() => jest.useRealTimers());

  async function sleepUntilSunday() {
    jest.setSystemTime(new Date(2026, 4, 17, 9));
    await act(async () => returnToForeground());
  }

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
      await Promise.all([celebrateDailyTarget('activity'), celebrateDailyTarget('activity')]);
      await celebrateDailyTarget('activity');
    });
    expect(toasts()).toHaveLength(1);
    await sleepUntilSunday();
    await act(() => celebrateDailyTarget('activity'));
    expect(toasts()).toHaveLength(2);
  });
});

test('a selected row is deselected only where that is possible', () => {
  const [onSelect, onDeselect] = [jest.fn(), jest.fn()];
  const row = { title: 'Swimming', isSelected: true, isExpanded: true, infoText: 'Spares the joints.', onSelect };
  const view = render(<ListItemInfo {...row} />);
  expect(screen.getByText('Spares the joints.')).toBeTruthy();
  expect(screen.queryByRole('button')).toBeNull();
  fireEvent.click(screen.getByRole('radio', { name: 'Swimming', checked: true }));
  view.rerender(<ListItemInfo {...row} onDeselect={onDeselect} />);
  fireEvent.click(screen.getByRole('radio'));
  expect([onSelect, onDeselect].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});

const coaches = <ConnectSection category={CoachCategory.Activity} sourceScreen="Activity" subtitle="Fitness Coaches" />;

test('the coaches have a section unless they fail to load', async () => {
  const { cloud, unmount } = await openComponent(coaches);
  await screen.findByRole('button', { name: /Connect/ });
  expect(screen.getByText('CONNECT WITH')).toBeTruthy();
  unmount();

  cloud.mode('500', { match: 'GetInitializationData' });
  await openComponent(coaches, { cloud });
  await screen.findByText('Fitness Coaches');
  await waitFor(() => expect(screen.queryByText('Fitness Coaches')).toBeNull());
});

const Coaching = () => <Text>{useCoachingFeaturesEnabled().loading ? 'Loading' : 'Known'}</Text>;

test('an organisation that has turned coaching off sees no coaches', async () => {
  const cloud = await openCloud();
  for (const account of cloud.data.accounts.all())
    cloud.data.accounts.put({ ...account, features: ['minimizeCoachingFeatures'] });
  await openComponent(
    <>
      <Coaching />
      {coaches}
    </>,
    { cloud },
  );
  await screen.findByText('Known');
  expect(screen.queryByText('Fitness Coaches')).toBeNull();
});
