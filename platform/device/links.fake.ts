/*
 * Records opened URLs instead of leaving the app, and lets tests decide what comes back: the
 * launch URL, incoming links and the outcome of a sign-in. Unless a test sets one, a sign-in ends
 * as dismissed. The reset restores these defaults, but not the subscriptions made with `onLink`.
 */
import { createListeners } from '@/platform/listeners';
import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';
import type { AuthSessionResult } from './links';
import { isOpenable, openableUrl } from './openableUrl';

/** Every opened URL, including sign-in pages, newest last. */
export const openedLinks: string[] = [];

const dismiss = (): AuthSessionResult => ({ type: 'dismiss' });

const { subscribe, notify } = createListeners<[url: string]>();
let startedWith: string | null = null;
/**
 * A function rather than a fixed result, so that a test can build the answer from the sign-in URL
 * or delay it with a promise.
 */
let signIn: (url: string) => AuthSessionResult | Promise<AuthSessionResult> = dismiss;

export async function openLink(url: string) {
  // Called only for its check: if it throws, the promise rejects and the URL isn't recorded.
  openableUrl(url);
  openedLinks.push(url);
}

export const openPopUp = openLink;

export const canOpenLink = async (url: string) => isOpenable(url);

export const openInAppBrowser = openLink;

export async function openAuthSession(url: string, _returnUrl: string) {
  // Recorded before the result is known, so a cancelled or failed sign-in is listed too. Unlike in
  // `openLink`, the URL isn't checked.
  openedLinks.push(url);
  return signIn(url);
}

export const initialLink = async () => startedWith;

export const onLink = subscribe;
export const receiveLink = notify;

export function setInitialLink(url: string | null) {
  startedWith = url;
}

/** Sets the result of the following `openAuthSession` calls. */
export function setAuthSession(result: typeof signIn) {
  signIn = result;
}

resetBeforeTest(() => {
  openedLinks.length = 0;
  startedWith = null;
  signIn = dismiss;
});
