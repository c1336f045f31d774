import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { useLoaded } from '@/common/helpers';
import { useScreenNavigation } from '@/common/navigation';
import { LoadFailure } from '@/common/states';
import { PageLoading, PageView } from '@/common/web-page';
import { getRefreshedAccessToken, useAuthorizer, useOnAppStateChange } from '@/core/shared';
import { onBackButton } from '@/platform/device/backButton';
import { device } from '@/platform/device/device';
import type { PageNavigation, WebPageHandle } from '@/platform/views/webPage';
import { useAppletMessages } from './useAppletMessages';

export const FROM_OVRA_APP_SEARCH_PARAM = 'fromOvraApp';
export const ACCESS_TOKEN_SESSION_STORAGE_KEY = 'norvale-ovra-accessToken';
export const APP_VERSION_SESSION_STORAGE_KEY = 'norvale-ovra-appVersion';
/** Marks the URL of a page that only signals an action to the app. */
export const PENDING_ZQ_ACTION = 'pending-zq-action';

type Props = {
  appUrl: string;
  searchParams?: Record<string, string>;
  /** Notifies the page when the app returns to the foreground. */
  shouldRefreshOnResume?: boolean;
  onAuth?: () => void;
  onMessage?: (text: string) => void;
  onNavigationStateChange?: (navigation: PageNavigation) => void;
  onLoadEnd?: () => void;
};

/** A web view for a page of the applet service, signed in with the user's session. */
export function WebAppletView({ onAuth, ...props }: Props) {
  const authorizer = useAuthorizer();
  const token = useLoaded(useCallback(() => getRefreshedAccessToken(authorizer), [authorizer]));
  useEffect(() => onAuth?.(), [onAuth]);

  if (token.kind === 'loading') return <PageLoading testID="loading-web-applet-token" />;
  if (token.kind === 'failed') return <LoadFailure error={token.error} onRetry={token.retry} />;
  return <WebAppletViewInternal {...props} accessToken={token.value.accessToken} />;
}

export function WebAppletViewInternal({
  appUrl,
  searchParams,
  shouldRefreshOnResume = false,
  accessToken,
  onMessage,
  onNavigationStateChange,
  onLoadEnd,
}: Omit<Props, 'onAuth'> & { accessToken: string }) {
  const page = useRef<WebPageHandle>(null);
  const [hasLoaded, setHasLoaded] = useState(false);

  const tellFocus = useCallback(() => {
    if (hasLoaded) page.current?.run('window.dispatchEvent(new Event("zq-focus"));');
  }, [hasLoaded]);
  useFocusEffect(tellFocus);
  useOnAppStateChange(useCallback(() => shouldRefreshOnResume && tellFocus(), [shouldRefreshOnResume, tellFocus]));

  const followNavigation = usePageHistory(useCallback(() => page.current?.goBack(), []));
  const carryOut = useAppletMessages(tellFocus);

  const sessionItems = useMemo(
    () => ({
      [ACCESS_TOKEN_SESSION_STORAGE_KEY]: accessToken,
      [APP_VERSION_SESSION_STORAGE_KEY]: device.version,
    }),
    [accessToken],
  );

  return (
    <PageView
      ref={page}
      source={{ uri: appletAddress(appUrl, searchParams) }}
      sessionItems={sessionItems}
      geolocationEnabled
      cacheEnabled={false}
      testID="applet-webview"
      loadingTestID="web-applet-loading-view"
      onMessage={(text) => {
        onMessage?.(text);
        void carryOut(text);
      }}
      onNavigation={(navigation) => {
        onNavigationStateChange?.(navigation);
        followNavigation(navigation);
      }}
      onLoadEnd={() => {
        setHasLoaded(true);
        onLoadEnd?.();
      }}
    />
  );
}

export function appletAddress(appUrl: string, searchParams: Record<string, string> = {}) {
  const address = new URL(appUrl);
  for (const [name, value] of Object.entries({ ...searchParams, [FROM_OVRA_APP_SEARCH_PARAM]: 'true' }))
    address.searchParams.set(name, value);
  return address.href;
}

/** While the web view can go back, Back navigates within it. The header reads the route params that are set here. */
function usePageHistory(goBack: () => void) {
  const navigation = useScreenNavigation<{ blockBackNavigation: boolean; webViewRefGoBack: () => void }>();
  const canGoBack = useRef(false);

  useFocusEffect(
    useCallback(
      () =>
        onBackButton(() => {
          if (canGoBack.current) goBack();
          return canGoBack.current;
        }),
      [goBack],
    ),
  );

  return useCallback(
    (page: PageNavigation) => {
      if (!page.url || page.url.includes(PENDING_ZQ_ACTION)) return;
      canGoBack.current = page.canGoBack;
      navigation.setParams({
        blockBackNavigation: page.canGoBack,
        webViewRefGoBack: page.canGoBack ? goBack : undefined,
      });
    },
    [navigation, goBack],
  );
}
