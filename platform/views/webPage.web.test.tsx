/*
 * Checks which messages, scripts and loads the browser version of the page view lets through. The
 * view listens on the app's own window, so the tests dispatch message events there and compare
 * what reaches the callback. The origin helpers are called directly, without rendering.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { View } from 'react-native';
import { inOrigin, originOf } from './pageOrigin';
import { WebPage } from './webPage.web';

const url = 'https://apps.example/surveys/?a=1';

test('messages are accepted only from the page itself, and only on its own origin', () => {
  const heard: string[] = [];
  render(<WebPage source={{ uri: url }} testID="page" loading={<View />} onMessage={(text) => heard.push(text)} />);
  const frame = screen.getByTestId<HTMLIFrameElement>('page').contentWindow;
  const post = (data: unknown, source: Window | null, origin: string) =>
    window.dispatchEvent(new MessageEvent('message', { data, source, origin }));

  post('its own', frame, 'https://apps.example');
  post('of another site in the frame', frame, 'https://evil.example');
  post('of another window', window, 'https://apps.example');
  // Sender and origin both match here, so only the check for text drops it.
  post({ no: 'text' }, frame, 'https://apps.example');
  expect(heard).toEqual(['its own']);
});

test.each([
  ['https://apps.example/a?b#c', 'https://apps.example'],
  ['about:blank', undefined],
  ['apps.example/a', undefined],
])('the origin of %s', (url, origin) => expect(originOf(url)).toBe(origin));

test('a script runs only on its own origin', () => {
  const ran: string[] = [];
  // An indirect eval runs in the global scope, so the script finds `ran` only as a property of the
  // window.
  Object.assign(window, { ran });
  for (const origin of [window.location.origin, 'https://evil.example', undefined]) {
    // biome-ignore lint/security/noGlobalEval: the native WebView also evaluates the script
    globalThis.eval(inOrigin(origin, `ran.push(${JSON.stringify(String(origin))})`));
  }
  expect(ran).toEqual([window.location.origin]);
});

test('an isolated page has no access to the app, and its load still counts', () => {
  const loaded = jest.fn();
  const page = { source: { uri: `${window.location.origin}/page` }, loading: <View /> };
  render(<WebPage {...page} isIsolated testID="isolated" onLoadEnd={loaded} />);
  const frame = screen.getByTestId<HTMLIFrameElement>('isolated');
  expect(frame.getAttribute('sandbox')).not.toContain('allow-same-origin');
  // jsdom ignores the sandbox, under which the browser denies access to the frame's window.
  Object.defineProperty(frame, 'contentWindow', { value: undefined });
  // The view can't read the page now. On a first load from the app's own origin that means
  // failure, without `onLoadEnd`, unless `isIsolated` is set.
  fireEvent.load(frame);
  expect(loaded).toHaveBeenCalled();
});
