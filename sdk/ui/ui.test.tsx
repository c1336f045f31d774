/*
 * Tests the ids for UI test tools, the order in which styles are merged, and the toast about a
 * lost connection. The toast tests render the provider and the host as two separate trees, so the
 * two can't share a React context and meet through the toast host's module alone. A fake network
 * drives them.
 */
import { act, render, renderHook, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Platform } from 'react-native';
import { setNetwork } from '@/platform/device/network.fake';
import { ToastHost } from '@/platform/views/toastHost';
import { NoInternetToastProvider } from './NoInternetToastProvider';
import { hideToast } from './NoticeToast';
import { BrandConfigProvider, createStyles, useStyles } from './styles';
import { tID } from './tID';

test.each([
  ['android', 'tiles-list', 'com.norvale.quorid:id/tiles-list'],
  ['android', 'com.norvale.quorid:id/tiles-list', 'com.norvale.quorid:id/tiles-list'],
  ['ios', 'com.norvale.quorid:id/tiles-list', 'tiles-list'],
  ['web', 'tiles-list', undefined],
  ['android', '', undefined],
] as const)('on %s the test id of "%s" is %s', (os, name, id) => {
  // `tID` reads `Platform.OS` on each call, so replacing the property is enough to switch
  // platforms.
  jest.replaceProperty(Platform, 'OS', os);
  expect(tID(name)).toBe(id);
});

test("a caller's styles win over the brand's, and those over the component's", () => {
  const set = createStyles('Card', () => ({ card: { margin: 1, padding: 1, height: 1 }, label: {} }));
  const config = { styles: { Card: { card: { margin: 2, padding: 2 } } } };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <BrandConfigProvider config={config}>{children}</BrandConfigProvider>
  );
  // All three layers set `margin`, so it goes from 1 to 2 to 3. `padding` stops at the brand's 2,
  // and `height` keeps the component's 1. `label` has no overrides and stays empty.
  const { result } = renderHook(() => useStyles(set, { card: { margin: 3 } }), { wrapper });
  expect(result.current.styles).toEqual({ card: { margin: 3, padding: 2, height: 1 }, label: {} });
});

describe('the toast about the lost connection', () => {
  const isShown = () => screen.queryByText('This app requires an internet connection.') !== null;
  // `act` lets the state update and the effects that follow it finish before the next expectation.
  const setConnected = (isConnected: boolean | null) => act(() => setNetwork({ isConnected }));
  const dismiss = () => act(hideToast);

  test('stays until the connection returns', () => {
    render(<NoInternetToastProvider />);
    render(<ToastHost />);
    setConnected(null);
    expect(isShown()).toBe(false);
    setConnected(false);
    expect(isShown()).toBe(true);
    dismiss();
    // Removing the notice calls the provider's `onHide`, which raises `timesHidden`. That runs its
    // effect again, and as the device is still offline, the toast returns.
    expect(isShown()).toBe(true);
    setConnected(null);
    // Null is neither true nor false, so the effect neither hides the toast nor shows a new one.
    expect(isShown()).toBe(true);
    setConnected(true);
    expect(isShown()).toBe(false);
  });

  test("doesn't come back if the host handles its dismissal", () => {
    const onHide = jest.fn();
    // The overrides are spread last, so this `onHide` replaces the one that counts dismissals, and
    // nothing runs the effect again. The inline object is stable enough here, because the
    // provider's own state changes leave its props as they are.
    render(<NoInternetToastProvider toastOverrides={{ onHide }} />);
    render(<ToastHost />);
    setConnected(false);
    dismiss();
    expect(isShown()).toBe(false);
    expect(onHide).toHaveBeenCalledTimes(1);
  });
});
