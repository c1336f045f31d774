import type { ReactElement } from 'react';
import { WebView } from 'react-native-webview';

export type HtmlPageProps = {
  /** `baseUrl` is the address that the page takes for its own. */
  source: { html: string; baseUrl: string };
  /** What a browser's screen reader calls the page. */
  title: string;
  /** Covers the page until it has loaded. */
  loading: ReactElement;
  testID?: string;
  /** Whether the page may go to the address. */
  onShouldStartLoadWithRequest?: (request: { url: string }) => boolean;
};

/** A page that the app has written, with the scripts that it loads. It gets nothing of the app but its text. */
export const HtmlPage = ({ loading, title: _, ...props }: HtmlPageProps) => (
  <WebView {...props} originWhitelist={['*']} domStorageEnabled startInLoadingState renderLoading={() => loading} />
);
