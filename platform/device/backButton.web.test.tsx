/*
 * Checks who takes a browser Back press. The history module is mocked, so no real navigation
 * happens: `press` calls the callback that `connectBackButton` last passed to `watchBrowserBack`.
 */
import { act, render } from '@testing-library/react';
import { Modal } from 'react-native';
import { connectBackButton, onBackButton } from './backButton.web';
import { watchBrowserBack } from './browserHistory';

jest.mock('./browserHistory');

const press = () => act(() => void jest.mocked(watchBrowserBack).mock.lastCall?.[0]());

test('an open Modal gets the press before any listener, and the newest listener before the navigators', () => {
  const takers: string[] = [];
  // `push` returns the new length, which is at least 1, so a taker reports every press as handled
  // and nobody after it is asked.
  const taker = (name: string) => () => takers.push(name) > 0;
  connectBackButton(taker('navigators'));
  const { unmount } = render(<Modal onRequestClose={taker('modal')} />);
  const stops = [onBackButton(taker('older')), onBackButton(taker('newer'))];

  press();
  unmount();
  press();
  // Both listeners go before the last press, so that it falls through to the navigators. "older"
  // never appears, because "newer" took the second press.
  for (const stop of stops) stop();
  press();
  expect(takers).toEqual(['modal', 'newer', 'navigators']);
});

test('a press while a Modal slides in leaves the screen under it alone', () => {
  const goBack = jest.fn(() => true);
  connectBackButton(goBack);
  render(<Modal animationType="slide" />);
  press();
  expect(goBack).not.toHaveBeenCalled();
});
