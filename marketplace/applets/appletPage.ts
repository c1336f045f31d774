import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { device } from '@/platform/device/device';
import type { WebPageHandle } from '@/platform/views/webPage';

export const FROM_OVRA_APP_SEARCH_PARAM = 'fromOvraApp';
export const ACCESS_TOKEN_SESSION_STORAGE_KEY = 'norvale-ovra-accessToken';
export const APP_VERSION_SESSION_STORAGE_KEY = 'norvale-ovra-appVersion';

/** Sets query parameters, and keeps the URL's other ones. Throws for an invalid URL. */
export function withSearchParams(base: string, searchParams: Record<string, string>) {
  const url = new URL(base);
  for (const [name, value] of Object.entries(searchParams)) url.searchParams.set(name, value);
  return url.href;
}

export const appletUrl = (appUrl: string, searchParams: Record<string, string> = {}) =>
  withSearchParams(appUrl, { ...searchParams, [FROM_OVRA_APP_SEARCH_PARAM]: 'true' });

/** The session storage items from which a page reads its credentials. */
export const sessionItemsOf = (accessToken: string) => ({
  [ACCESS_TOKEN_SESSION_STORAGE_KEY]: accessToken,
  [APP_VERSION_SESSION_STORAGE_KEY]: device.version,
});

/** Notifies the page whenever its screen gains focus, from the end of its first load on. */
export function usePageFocus() {
  const page = useRef<WebPageHandle>(null);
  const [hasLoaded, setHasLoaded] = useState(false);
  const notifyFocus = useCallback(() => {
    if (hasLoaded) page.current?.run('window.dispatchEvent(new Event("zq-focus"));');
  }, [hasLoaded]);
  useFocusEffect(notifyFocus);
  return { page, notifyFocus, markLoaded: () => setHasLoaded(true) };
}
