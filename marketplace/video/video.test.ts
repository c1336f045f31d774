/*
 * Checks how video IDs are found in links, which addresses the embedded player may load, and that
 * a URL stays inside its attribute in the player's page.
 */
import { onShouldStartLoadWithRequest, playerHtml } from './playerPage';
import { findVideoId } from './videoSite';

/**
 * Passed in place of the configured site, so the cases don't depend on the settings. `findVideoId`
 * reads only the hosts and the short link host.
 */
const site = { embedBaseUrl: '', hosts: ['tube.example', 'tube-nocookie.example'], shortLinkHost: 'tu.example' };
/**
 * Both have the required eleven characters, and the first also covers `_` and `-`. The second is a
 * decoy that must lose when a later part of the URL matches too.
 */
const [id, other] = ['aB3_-aB3_-x', 'ZZZZZZZZZZZ'];

test.each([
  [`https://tu.example/${id}?t=4`, id],
  [`https://www.tube.example/watch?feature=share&v=${id}`, id],
  [`https://tube-nocookie.example/embed/${id}`, id],
  [`https://tube.example/v/${id}`, id],
  [`https://tube.example/user/x#p/u/1/${id}`, id],
  [`https://tube.example/embed/${other}?v=${id}`, id],
  [`https://tube.example/watch?from=tu.example/${other}&v=${id}`, id],
  ['https://tube.example/watch?v=tooShort', undefined],
  [`https://tubeXexample/v/${id}`, undefined],
  [`https://news.example/watch?v=${id}`, undefined],
])('the video ID in %s', (url, found) => expect(findVideoId(url, site)).toBe(found));

test.each([
  ['about:blank', true],
  [`https://tube.example/embed/${id}`, true],
  [`https://tube.example/watch?v=${id}`, false],
])('whether the player may load %s', (url, isAllowed) => {
  const stopLoading = jest.fn();
  // A refused address must also stop the load that is under way, so the result and the call are
  // checked together.
  expect(onShouldStartLoadWithRequest({ stopLoading }, { url })).toBe(isAllowed);
  expect(stopLoading).toHaveBeenCalledTimes(isAllowed ? 0 : 1);
});

test("the player's URL cannot end its attribute", () => {
  // Unescaped, the quote would close `src` and the rest would become markup. Reading the same URL
  // back from the parsed page also shows that nothing is escaped twice.
  const url = 'https://tube.example/embed/a?b&copy="><script>';
  const page = new DOMParser().parseFromString(playerHtml(url), 'text/html');
  expect(page.querySelector('iframe')?.getAttribute('src')).toBe(url);
});
