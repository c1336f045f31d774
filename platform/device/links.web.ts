import type { AuthSessionResult } from './links';
import { isOpenable } from './openableAddress';

const incomingLinks = ['confirm-signup', 'forgot-password', 'invitationID'];

const addressAtStart = takeAddress();

/** Codes must not stay in the address bar, the history or a bookmark. */
function takeAddress() {
  const { href, pathname, search } = window.location;
  const parameters = new URLSearchParams(search);
  if (!incomingLinks.some((name) => parameters.has(name))) return null;
  window.history.replaceState(window.history.state, '', pathname);
  return href;
}

export async function openAddress(address: string) {
  if (!isOpenable(address)) throw new Error('This address can not be opened');
  // As people write it, it may be "Https://…", or "http:x", which a link would take for a page of this app.
  const { href, protocol } = new URL(address);
  const link = Object.assign(document.createElement('a'), { href, rel: 'noopener noreferrer' });
  // Mail and telephone open an app of their own; a new page would stay empty.
  if (protocol.startsWith('http')) link.target = '_blank';
  link.click();
}

export const canOpenAddress = async (address: string) => isOpenable(address);

export const openInAppBrowser = openAddress;

/** A page in a browser window can't lead back to the app's own address scheme, so this ends without an answer. */
export async function openAuthSession(address: string, _returnAddress: string): Promise<AuthSessionResult> {
  await openAddress(address);
  return { type: 'dismiss' };
}

export const initialAddress = async () => addressAtStart;

/** An address always starts the page anew. */
export const onAddress = (_listener: (address: string) => void) => () => {};
