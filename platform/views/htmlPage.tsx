import { type ReactElement, useState } from 'react';
import { WebView } from 'react-native-webview';

export type HtmlPageProps = {
  /** `baseUrl` is the URL that the page sees as its own. */
  source: { html: string; baseUrl: string };
  /** The iframe's title for screen readers, on the web. */
  title: string;
  /** Covers the page until it has loaded. */
  loading: ReactElement;
  testID?: string;
  /** Returns whether the page may navigate to the URL. */
  onShouldStartLoadWithRequest?: (request: { url: string }) => boolean;
};

/** Renders HTML that the app generated, with the scripts that it loads. The page has no access to the app. */
export function HtmlPage({ loading, title: _, ...props }: HtmlPageProps) {
  const [attempt, setAttempt] = useState(1);
  return (
    <WebView
      {...props}
      key={attempt}
      originWhitelist={['*']}
      domStorageEnabled
      startInLoadingState
      renderLoading={() => loading}
      // When Android ends the page's process to free memory, the view stays empty. A page that has crashed isn't loaded
      // again, because it may crash on every load.
      onRenderProcessGone={({ nativeEvent }) => {
        if (!nativeEvent.didCrash) setAttempt(attempt + 1);
      }}
    />
  );
}
