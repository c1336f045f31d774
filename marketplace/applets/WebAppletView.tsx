import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { useLoaded, useOnAppStateChange } from '@/common/helpers';
import { useScreenNavigation } from '@/common/navigation';
import { LoadFailure } from '@/common/states';
import { PageLoading, PageView } from '@/common/web-page';
import { getRefreshedAccessToken, useAuthorizer } from '@/core/session';
import { onBackButton } from '@/platform/device/backButton';
import type { PageNavigation } from '@/platform/views/webPage';
import type { WebViewParams } from '../routes';
import { appletUrl, sessionItemsOf, usePageFocus } from './appletPage';
import { useAppletMessages } from './useAppletMessages';

/** Marks the URL of a page that only signals an action to the app. */
export const PENDING_ZQ_ACTION = 'pending-zq-action';

type Props = {
  appUrl: string;
  /** The title of the screen, also if its header shows none. */
  title: string;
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
  const notifyAuth = useEffectEvent(() => onAuth?.());
  useEffect(() => void notifyAuth(), []);

  if (token.kind === 'loading') return <PageLoading testID="loading-web-applet-token" />;
  if (token.kind === 'failed') return <LoadFailure error={token.error} onRetry={token.retry} />;
  return <WebAppletViewInternal {...props} accessToken={token.value.accessToken} />;
}

export function WebAppletViewInternal({
  appUrl,
  title,
  searchParams,
  shouldRefreshOnResume = false,
  accessToken,
  onMessage,
  onNavigationStateChange,
  onLoadEnd,
}: Omit<Props, 'onAuth'> & { accessToken: string }) {
  const { page, notifyFocus, markLoaded } = usePageFocus();
  useOnAppStateChange(useCallback(() => shouldRefreshOnResume && notifyFocus(), [shouldRefreshOnResume, notifyFocus]));

  const followNavigation = usePageHistory(useCallback(() => page.current?.goBack(), [page]));
  const carryOut = useAppletMessages(notifyFocus);

  return (
    <PageView
      ref={page}
      source={{ uri: appletUrl(appUrl, searchParams) }}
      title={title}
      sessionItems={sessionItemsOf(accessToken)}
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
        markLoaded();
        onLoadEnd?.();
      }}
    />
  );
}

/** While the web view can go back, Back navigates within it. The header reads the route params that are set here. */
function usePageHistory(goBack: () => void) {
  const navigation = useScreenNavigation<WebViewParams>();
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
