import { ActivityIndicator, StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';

export type HtmlPageProps = {
  /** `baseUrl` is the address that the page takes for its own. */
  source: { html: string; baseUrl: string };
  testID?: string;
  /** Whether the page may go to the address. */
  onShouldStartLoadWithRequest?: (request: { url: string }) => boolean;
};

/** A page that the app has written, with the scripts that it loads. It gets nothing of the app but its text. */
export const HtmlPage = ({ testID, ...props }: HtmlPageProps) => (
  <WebView
    {...props}
    testID={testID}
    originWhitelist={['*']}
    domStorageEnabled
    startInLoadingState
    renderLoading={() => (
      <ActivityIndicator style={styles.loading} size="large" color="#35393D" testID={`${testID}-render-loading`} />
    )}
  />
);

const styles = StyleSheet.create({ loading: { ...StyleSheet.absoluteFill, backgroundColor: '#FFFFFF' } });
