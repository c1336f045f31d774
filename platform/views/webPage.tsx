import { type ReactElement, type Ref, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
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
  const [attempt, setAttempt] = useState(1);
  const [hasFailed, setHasFailed] = useState(false);
  const [hasCrashed, setHasCrashed] = useState(false);
  /** Which page the last error status belongs to. It can be reported before that page's load starts. */
  const errorStatus = useRef<'none' | 'next page' | 'this page'>('none');
  const origin = useMemo(() => originOf(source.uri), [source.uri]);

  useImperativeHandle(
    ref,
    () => ({
      goBack: () => view.current?.goBack(),
      run: (script) => view.current?.injectJavaScript(inOrigin(origin, script)),
    }),
    [origin],
  );

  function retry() {
    setHasFailed(false);
    view.current?.reload();
  }

  /** For Android, an error's page has loaded like any other. It can also redirect, or reload itself later. */
  function finishLoading() {
    setHasFailed(errorStatus.current !== 'none');
    errorStatus.current = 'none';
    props.onLoadEnd?.();
  }

  // The page may crash on every load, so only the user loads it again.
  if (hasCrashed && failure) return <View style={styles.page}>{failure(() => setHasCrashed(false))}</View>;
  return (
    <View style={styles.page}>
      <WebView
        {...settings}
        key={attempt}
        ref={view}
        source={source}
        injectedJavaScriptBeforeContentLoaded={scriptBeforeContent && inOrigin(origin, scriptBeforeContent)}
        injectedJavaScript={inOrigin(origin, `${storeItems(sessionItems)}\n${scriptAfterLoad}`)}
        onMessage={({ nativeEvent: { data, url } }) => {
          if (originOf(url) === origin) onMessage?.(data);
        }}
        onNavigationStateChange={onNavigation}
        onHttpError={({ nativeEvent }) => {
          // Below 500, the page can be one that the user needs, such as a form for signing in.
          if (nativeEvent.statusCode >= 500) errorStatus.current = 'next page';
        }}
        onLoadStart={() => {
          errorStatus.current = errorStatus.current === 'next page' ? 'this page' : 'none';
        }}
        onLoadEnd={finishLoading}
        onRenderProcessGone={({ nativeEvent }) => {
          // The page's history is gone too. Otherwise the screen would still leave Back to it.
          onNavigation?.({ url: source.uri, canGoBack: false });
          if (nativeEvent.didCrash) setHasCrashed(true);
          // Android has ended the page's process to free memory, and the view would stay empty.
          else setAttempt(attempt + 1);
        }}
        startInLoadingState
        renderLoading={() => loading}
        renderError={failure && (() => failure(retry))}
        style={styles.page}
      />
      {hasFailed && failure && <View style={StyleSheet.absoluteFill}>{failure(retry)}</View>}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
