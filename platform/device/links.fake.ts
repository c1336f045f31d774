import { createListeners } from '@/platform/listeners';
import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';
import type { AuthSessionResult } from './links';
import { isOpenable } from './openableAddress';

/** Every opened URL, including sign-in pages, newest last. */
export const openedAddresses: string[] = [];

const dismiss = (): AuthSessionResult => ({ type: 'dismiss' });

const { subscribe, notify } = createListeners<[address: string]>();
let startedWith: string | null = null;
let signIn: (address: string) => AuthSessionResult | Promise<AuthSessionResult> = dismiss;

export async function openAddress(address: string) {
  if (!isOpenable(address)) throw new Error('This address can not be opened');
  openedAddresses.push(address);
}

export const openPopUp = openAddress;

export const canOpenAddress = async (address: string) => isOpenable(address);

export const openInAppBrowser = openAddress;

export async function openAuthSession(address: string, _returnAddress: string) {
  openedAddresses.push(address);
  return signIn(address);
}

export const initialAddress = async () => startedWith;

export const onAddress = subscribe;
export const receiveAddress = notify;

export function setInitialAddress(address: string | null) {
  startedWith = address;
}

/** Sets the result of the following `openAuthSession` calls. */
export function setAuthSession(answer: typeof signIn) {
  signIn = answer;
}

resetBeforeTest(() => {
  openedAddresses.length = 0;
  startedWith = null;
  signIn = dismiss;
});
