import type { AuthSessionResult } from './links';
import { isOpenable, openableUrl } from './openableUrl';

const incomingLinks = ['confirm-signup', 'forgot-password', 'invitationID'];

const linkAtStart = takeLink();

/** Removes a deep link's query, because its codes must not stay in the address bar, the history or a bookmark. */
function takeLink() {
  const { href, pathname, search } = window.location;
  const parameters = new URLSearchParams(search);
  if (!incomingLinks.some((name) => parameters.has(name))) return null;
  window.history.replaceState(window.history.state, '', pathname);
  return href;
}

export async function openLink(url: string) {
  const { href, protocol } = openableUrl(url);
  const link = Object.assign(document.createElement('a'), { href, rel: 'noopener noreferrer' });
  // mailto: and tel: links open another app, so a new tab would stay blank.
  if (protocol.startsWith('http')) link.target = '_blank';
  link.click();
}

export async function openPopUp(url: string) {
  // With "noopener", `window.open` returns null even if the tab has opened, so the link is cut afterwards instead.
  const tab = window.open(openableUrl(url).href, '_blank');
  if (!tab) throw new Error('The browser has blocked a new tab');
  tab.opener = null;
}

export const canOpenLink = async (url: string) => isOpenable(url);

export const openInAppBrowser = openLink;

/** A browser tab can't redirect to the app's URL scheme, so the result is always "dismiss". */
export async function openAuthSession(url: string, _returnUrl: string): Promise<AuthSessionResult> {
  await openLink(url);
  return { type: 'dismiss' };
}

export const initialLink = async () => linkAtStart;

/** On the web a deep link always reloads the page, so it arrives through `initialLink`. */
export const onLink = (_listener: (url: string) => void) => () => {};
