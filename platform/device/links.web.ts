import type { AuthSessionResult } from './links';
import { isOpenable } from './openableAddress';

const incomingLinks = ['confirm-signup', 'forgot-password', 'invitationID'];

const addressAtStart = takeAddress();

/** Removes a deep link's query, because its codes must not stay in the address bar, the history or a bookmark. */
function takeAddress() {
  const { href, pathname, search } = window.location;
  const parameters = new URLSearchParams(search);
  if (!incomingLinks.some((name) => parameters.has(name))) return null;
  window.history.replaceState(window.history.state, '', pathname);
  return href;
}

export async function openAddress(address: string) {
  if (!isOpenable(address)) throw new Error('This address can not be opened');
  // Normalize typed URLs such as "Https://…" or "http:x", which an anchor would resolve relative to the app.
  const { href, protocol } = new URL(address);
  const link = Object.assign(document.createElement('a'), { href, rel: 'noopener noreferrer' });
  // mailto: and tel: links open another app, so a new tab would stay blank.
  if (protocol.startsWith('http')) link.target = '_blank';
  link.click();
}

export async function openPopUp(address: string) {
  if (!isOpenable(address)) throw new Error('This address can not be opened');
  // With "noopener", `window.open` returns null even if the tab has opened, so the link is cut afterwards instead.
  const tab = window.open(new URL(address).href, '_blank');
  if (!tab) throw new Error('The browser has blocked a new tab');
  tab.opener = null;
}

export const canOpenAddress = async (address: string) => isOpenable(address);

export const openInAppBrowser = openAddress;

/** A browser tab can't redirect to the app's URL scheme, so the result is always "dismiss". */
export async function openAuthSession(address: string, _returnAddress: string): Promise<AuthSessionResult> {
  await openAddress(address);
  return { type: 'dismiss' };
}

export const initialAddress = async () => addressAtStart;

/** On the web a deep link always reloads the page, so it arrives through `initialAddress`. */
export const onAddress = (_listener: (address: string) => void) => () => {};
