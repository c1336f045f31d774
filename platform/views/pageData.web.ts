import { isOwnKey, safeSessionStorage } from '@/platform/device/browserStorage';

/** A frame of the app's origin shares the window's session storage, which outlives both the frame and a reload. */
export function clearPageData() {
  for (const key of safeSessionStorage.keys()) if (!isOwnKey(key)) safeSessionStorage.removeItem(key);
}

/** A page can remove neither the cookies of other origins nor those that are hidden from scripts. */
export function clearCookies() {}
