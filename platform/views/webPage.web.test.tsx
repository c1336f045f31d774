import { render, screen } from '@testing-library/react';
import { View } from 'react-native';
import { inOrigin, originOf } from './pageOrigin';
import { WebPage } from './webPage.web';

const address = 'https://apps.example/surveys/?a=1';

test('only the page itself is heard, and only while it shows its own site', () => {
  const heard: string[] = [];
  render(<WebPage source={{ uri: address }} testID="page" loading={<View />} onMessage={(text) => heard.push(text)} />);
  const frame = screen.getByTestId<HTMLIFrameElement>('page').contentWindow;
  const post = (data: unknown, source: Window | null, origin: string) =>
    window.dispatchEvent(new MessageEvent('message', { data, source, origin }));

  post('its own', frame, 'https://apps.example');
  post('of another site in the frame', frame, 'https://evil.example');
  post('of another window', window, 'https://apps.example');
  post({ no: 'text' }, frame, 'https://apps.example');
  expect(heard).toEqual(['its own']);
});

test.each([
  ['https://apps.example/a?b#c', 'https://apps.example'],
  ['about:blank', undefined],
  ['apps.example/a', undefined],
])('the site of %s', (address, origin) => expect(originOf(address)).toBe(origin));

test('a script runs on its own site only', () => {
  const ran: string[] = [];
  Object.assign(window, { ran });
  for (const origin of [window.location.origin, 'https://evil.example', undefined]) {
    // biome-ignore lint/security/noGlobalEval: a phone's web view does the same
    globalThis.eval(inOrigin(origin, `ran.push(${JSON.stringify(String(origin))})`));
  }
  expect(ran).toEqual([window.location.origin]);
});
