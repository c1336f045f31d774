import { type ReactElement, type Ref, useImperativeHandle, useMemo, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import { inOrigin, originOf } from './pageOrigin';

export type WebPageHandle = {
  goBack(): void;
  /** Runs a script in the page, unless the page has navigated to another origin. */
  run(script: string): void;
};

export type PageNavigation = {
  url: string;
  canGoBack: boolean;
};

export type WebPageProps = {
  ref?: Ref<WebPageHandle>;
  /** `headers` is ignored on the web, where an iframe can't send any. */
  source: { uri: string; headers?: Record<string, string> };
  /** The iframe's title for screen readers, on the web. */
  title?: string;
  /** Written to the page's session storage once it has loaded. Other origins never receive it. */
  sessionItems?: Record<string, string>;
  /**
   * Scripts for each page of the original origin that the view loads: one runs before the content, the other once it
   * has loaded. Browsers ignore both, since an iframe can't run a script before its content.
   */
  scriptBeforeContent?: string;
  scriptAfterLoad?: string;
  /** Denies the page the app's storage, which in a browser it would share if it had the app's origin. */
  isIsolated?: boolean;
  /** Receives the page's messages. Messages from other origins are dropped. */
  onMessage?: (text: string) => void;
  /** May fire several times for one URL change. */
  onNavigation?: (navigation: PageNavigation) => void;
  onLoadEnd?: () => void;
  /** Covers the page until it has loaded for the first time. */
  loading: ReactElement;
  /** Rendered instead of a page that fails to load. `retry` reloads it. */
  failure?: (retry: () => void) => ReactElement;
  geolocationEnabled?: boolean;
  cacheEnabled?: boolean;
  testID?: string;
};

const storeItems = (items: Record<string, string>) =>
  Object.entries(items)
    .map(([name, value]) => `window.sessionStorage.setItem(${JSON.stringify(name)}, ${JSON.stringify(value)});`)
    .join('\n');

/** Embeds a web page in a screen. The content is untrusted, so only messages from its original origin are accepted. */
export function WebPage({ ref, source, sessionItems = {}, loading, failure, ...props }: WebPageProps) {
  const { onMessage, onNavigation, scriptBeforeContent, scriptAfterLoad = '', isIsolated: _, ...settings } = props;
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
      injectedJavaScriptBeforeContentLoaded={scriptBeforeContent && inOrigin(origin, scriptBeforeContent)}
      injectedJavaScript={inOrigin(origin, `${storeItems(sessionItems)}\n${scriptAfterLoad}`)}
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
