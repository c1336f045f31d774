/*
 * Follows the session from the app into the web page, with fake pages whose visits run the
 * injected scripts on a given site's storage. The same storage is used across several visits,
 * because the rules under test concern what an earlier visit left there.
 */
import { act, screen, waitFor } from '@testing-library/react';
import { APIConfig } from '@/core/config';
import { tokenClaims } from '@/platform/device/crypto';
import { shownPages, siteStorage } from '@/platform/views/webPage.fake';
import { openComponent } from '@/testing';
import { ZRT_SESSION_STORAGE_KEY } from './webSession';
import { ZrtMeWebView } from './ZrtMeWebView';

const view = <ZrtMeWebView zrtMePath="profile" zrtMeParams={{ tab: '1' }} webViewTestID="page" />;

test('the web app is signed in once per hand-off, and no other site gets the session', async () => {
  const url = `${APIConfig.appsBaseUrl}/me/profile`;
  const ours = siteStorage();
  ours.setItem('left behind', 'by an earlier user');
  const { unmount, cloud } = await openComponent(view);
  await screen.findByTestId('page');
  const [page] = shownPages;
  if (!page) throw new Error('No page is open');
  const { search } = new URL(page.source.uri);
  expect(page.source.uri).toBe(url + search);
  // The parameter after the page's own is a version 1 UUID: 14 characters up to the second hyphen,
  // the version digit 1, and 21 more make 36.
  expect(search).toMatch(/^\?tab=1&knock-knock=[0-9a-f]{8}-[0-9a-f]{4}-1[0-9a-f-]{21}$/);

  act(() => page.visit({ url, localStorage: ours }));
  expect(ours.length).toBe(2);
  const session = JSON.parse(ours.getItem(ZRT_SESSION_STORAGE_KEY) ?? '');
  const { exp, client_id } = tokenClaims(session.accessToken);
  // The token's exp is in seconds, while expiresAt is in milliseconds.
  expect(session).toMatchObject({ isAuthenticated: true, expiresAt: Number(exp) * 1000, oauthClientId: client_id });

  const foreign = siteStorage();
  foreign.setItem('its own', 'item');
  act(() => page.visit({ url: 'https://evil.example/me/profile', localStorage: foreign }));
  // Still only its own item: nothing was added or removed.
  expect(foreign.length).toBe(1);

  // The user signs out in the web app, and opens another of its pages.
  ours.removeItem(ZRT_SESSION_STORAGE_KEY);
  act(() => page.visit({ url, localStorage: ours }));
  // A later visit within the same hand-off must not undo the sign-out.
  expect(ours.getItem(ZRT_SESSION_STORAGE_KEY)).toBeNull();

  // Mounting the view again starts a new hand-off with a new nonce, so now the session is expected
  // back.
  unmount();
  await openComponent(view, { cloud });
  await screen.findByTestId('page');
  act(() => shownPages[0]?.visit({ url, localStorage: ours }));
  expect(ours.getItem(ZRT_SESSION_STORAGE_KEY)).not.toBeNull();
});

test('without a session there is no page', async () => {
  const log = jest.spyOn(console, 'warn').mockImplementation();
  await openComponent(view, { as: null });
  // Waits for the warning about the failed hand-off first, as the page would also be absent before
  // that attempt has ended.
  await waitFor(() => expect(log).toHaveBeenCalled());
  expect(screen.queryByTestId('page')).toBeNull();
});
