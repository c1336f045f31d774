/*
 * Checks the browser's `Picture` against a stubbed `fetch` and stubbed object URLs: how components
 * share a download, when its URL is revoked and what a failure leaves behind. Rendering only
 * starts a request. Each test therefore awaits an empty `act`, so that promises and state updates
 * settle before it looks at the `img` elements.
 */
import { act, render } from '@testing-library/react';
import { Picture } from './picture.web';

const source = { uri: 'https://example.org/a.png', headers: { Authorization: 'Bearer x' } };
const renderedUrls = (container: HTMLElement) =>
  [...container.querySelectorAll('img')].map((picture) => picture.getAttribute('src'));

beforeEach(() => {
  // The count restarts for each test, so `blob:1` is the first object URL that the running test
  // creates.
  let count = 0;
  URL.createObjectURL = jest.fn(() => `blob:${++count}`);
  URL.revokeObjectURL = jest.fn();
});

test('an image with headers is fetched once, and its object URL is revoked after the last unmount', async () => {
  const fetch = jest.fn(async () => ({ ok: true, blob: async () => new Blob() }));
  Object.assign(globalThis, { fetch });
  const pictures = (count: number) => Array.from({ length: count }, (_, key) => <Picture key={key} source={source} />);
  const view = render(pictures(2));
  await act(async () => {});
  expect(fetch).toHaveBeenCalledTimes(1);
  expect(fetch).toHaveBeenCalledWith(source.uri, expect.objectContaining({ headers: source.headers }));
  expect(renderedUrls(view.container)).toEqual(['blob:1', 'blob:1']);

  // One of two users unmounts, which takes the shared entry from 2 users to 1, so the remaining
  // picture must keep its URL.
  view.rerender(pictures(1));
  await act(async () => {});
  expect(URL.revokeObjectURL).not.toHaveBeenCalled();
  view.unmount();
  await act(async () => {});
  expect(URL.revokeObjectURL).toHaveBeenCalledWith('blob:1');
});

test('an unreadable cross-origin image is reloaded and rendered from its own URL', async () => {
  // An opaque response has `ok: false` and status 0 even when the request succeeded, so neither
  // may count as a failure here.
  const fetch = jest.fn(async () => ({ ok: false, status: 0, type: 'opaque' }));
  Object.assign(globalThis, { fetch });
  const { container } = render(<Picture source={{ uri: source.uri, cache: 'reload' }} />);
  await act(async () => {});
  expect(fetch).toHaveBeenCalledWith(source.uri, { cache: 'reload', mode: 'no-cors' });
  expect(renderedUrls(container)).toEqual([source.uri]);
});

test('a failed image request is an error and renders nothing, and the next component requests the image again', async () => {
  const fetch = jest.fn(async () => ({ ok: false, status: 403, blob: async () => new Blob() }));
  Object.assign(globalThis, { fetch });
  const onError = jest.fn();
  const { container } = render(<Picture source={source} onError={onError} />);
  await act(async () => {});
  expect(onError).toHaveBeenCalledTimes(1);
  expect(renderedUrls(container)).toEqual([]);

  // The failed component is still mounted, so the new request happens only if the failure itself
  // removed the shared entry.
  fetch.mockImplementation(async () => ({ ok: true, status: 200, blob: async () => new Blob() }));
  const next = render(<Picture source={source} />);
  await act(async () => {});
  expect(renderedUrls(next.container)).toEqual(['blob:1']);
});
