/*
 * Checks the rules for links, headers and caching in a rendered DOM. The fakes record dialogs and
 * opened links in arrays, which the tests read instead of real system calls. For images, the
 * source that was asked for is read back as JSON from the element's `data-source`.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { CommonImages } from '@/common/images';
import { settings } from '@/core/config';
import { apiBaseURL, restApiClient } from '@/core/rest';
import { openedLinks } from '@/platform/device/links.fake';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import { LoadingFastImage, LoadingImage, LoadingText } from '.';

const post = (text: string) => render(<LoadingText isPostMessage>{text}</LoadingText>);
/**
 * Waits because the Markdown parser loads lazily, so the link may not be there after the first
 * render.
 */
const link = (name: string) => waitFor(() => screen.getByRole('link', { name }));

test('any link in a post asks for confirmation first', async () => {
  post('[good](example.org/a) and ann@example.org');
  fireEvent.click(await link('good'));
  // The text has only `example.org/a`. The dialog must already show the completed URL, the same
  // one that is opened after a yes.
  expect(shownDialogs[0]).toMatchObject({
    title: 'Are you sure you want to follow this link?',
    message: 'Links to https://example.org/a',
  });
  shownDialogs[0]?.press('No');
  expect(openedLinks).toEqual([]);
  // The second try uses the keyboard, so Enter must lead to the same question as a click.
  fireEvent.keyDown(await link('good'), { key: 'Enter' });
  shownDialogs.at(-1)?.press('Yes');
  await waitFor(() => expect(openedLinks).toEqual(['https://example.org/a']));
  fireEvent.click(await link('ann@example.org'));
  shownDialogs.at(-1)?.press('Yes');
  await waitFor(() => expect(openedLinks.at(-1)).toBe('mailto:ann@example.org'));
});

test('a link that is not a valid URL opens nothing', async () => {
  post('[up](https://%.org)');
  // Compared with a copy, so links opened before this point don't matter.
  const opened = [...openedLinks];
  fireEvent.click(await link('up'));
  // The async `act` lets pending promises settle, so a link that opens late would still be
  // noticed.
  await act(async () => shownDialogs.at(-1)?.press('Yes'));
  expect(openedLinks).toEqual(opened);
});

// The title replaces the URL as the link's text, so the link is found by that title.
test('a short link to the app is shown with a descriptive title', async () => {
  post(`https://${settings.appLinks.host}/x`);
  await link(`Solvane Download - OVRA Apps | ${settings.appLinks.slogan}`);
});

// Each row has a source and whether it should get the `Authorization` header. `includeAuth` is set
// for all of them, so the source alone makes the difference.
test.each([
  ['the API', { uri: `${apiBaseURL}/picture` }, true],
  ['another host', { uri: 'https://example.org/picture' }, false],
  ['the app itself', CommonImages.buttons.close, false],
])("an image gets the user's headers only if it comes from the API: %s", (_, source, expected) => {
  restApiClient._setAuthToken('token');
  render(<LoadingImage source={source} includeAuth testID="picture" />);
  const asked = JSON.parse(screen.getByTestId('picture').dataset.source ?? '');
  expect(Boolean(asked.headers?.Authorization)).toBe(expected);
});

test('after a failed load an image always bypasses the cache', () => {
  const view = render(<LoadingFastImage options={{ uri: 'https://example.org/a.png' }} testID="picture" />);
  const cacheMode = () => JSON.parse(screen.getByTestId('picture').dataset.source ?? '').cache;
  expect(cacheMode()).toBe('web');
  expect(screen.getByTestId('image-loading')).toBeTruthy();
  // The error alone changes the mode to `reload`, without new props from the parent.
  fireEvent.error(screen.getByTestId('picture'));
  expect(cacheMode()).toBe('reload');
  fireEvent.load(screen.getByTestId('picture'));
  expect(screen.queryByTestId('image-loading')).toBeNull();
  // The same instance gets another URL but remembers the failure, so `b.png` is requested with
  // `reload` as well.
  view.rerender(<LoadingFastImage options={{ uri: 'https://example.org/b.png' }} testID="picture" />);
  expect(cacheMode()).toBe('reload');
});
