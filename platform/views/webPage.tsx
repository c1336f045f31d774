import { type ReactElement, type Ref, useImperativeHandle, useMemo, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import { inOrigin, originOf } from './pageOrigin';

export type WebPageHandle = {
  goBack(): void;
  /** Runs a script in the page, unless it has led to another site. */
  run(script: string): void;
};

export type PageNavigation = {
  url: string;
  canGoBack: boolean;
};

export type WebPageProps = {
  ref?: Ref<WebPageHandle>;
  /** A browser can't send headers with a page. */
  source: { uri: string; headers?: Record<string, string> };
  /** What the page finds in its session storage once it has loaded. Other sites never get it. */
  sessionItems?: Record<string, string>;
  /** Texts that the page posts; those of other sites don't arrive. */
  onMessage?: (text: string) => void;
  /** One change of the address may be told several times. */
  onNavigation?: (navigation: PageNavigation) => void;
  onLoadEnd?: () => void;
  /** Covers the page until it has loaded for the first time. */
  loading: ReactElement;
  /** In place of a page that can't be reached; the function loads it again. */
  failure?: (retry: () => void) => ReactElement;
  geolocationEnabled?: boolean;
  cacheEnabled?: boolean;
  testID?: string;
};

const storeItems = (items: Record<string, string>) =>
  Object.entries(items)
    .map(([name, value]) => `window.sessionStorage.setItem(${JSON.stringify(name)}, ${JSON.stringify(value)});`)
    .join('\n');

/** A page of the web within a screen. What happens in it is somebody else's: only its own site is listened to. */
export function WebPage({ ref, source, sessionItems = {}, loading, failure, ...props }: WebPageProps) {
  const { onMessage, onNavigation, ...settings } = props;
  const view = useRef<WebView>(null);
  const origin = useMemo(() => originOf(source.uri), [source.uri]);

  useImperativeHandle(
    ref,
    () => ({
      goBack: () => view.current?.goBack(),
      run: (script) => view.current?.injectJavaScript(inOrigin(origin, script)),
    }),
    [origin],
  );

  return (
    <WebView
      {...settings}
      ref={view}
      source={source}
      injectedJavaScript={inOrigin(origin, storeItems(sessionItems))}
      onMessage={({ nativeEvent: { data, url } }) => {
        if (originOf(url) === origin) onMessage?.(data);
      }}
      onNavigationStateChange={onNavigation}
      startInLoadingState
      renderLoading={() => loading}
      renderError={failure && (() => failure(() => view.current?.reload()))}
      style={styles.page}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
