import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import { nativeConfiguration } from '@/platform/device/nativeConfiguration';

export type EmbeddedPlayerProps = {
  /** The player's URL, which a browser puts into an iframe itself. */
  url: string;
  /** A page with that iframe, for the phone's web view. */
  html: string;
  /** The iframe's title for screen readers, on the web. */
  title: string;
  /** Returns whether the web view may load the URL. In a browser, the iframe's sandbox does this job. */
  onShouldStartLoadWithRequest: (view: { stopLoading(): void } | null, request: { url: string }) => boolean;
};

/** The site refuses a player without a `Referer`, and the page that embeds it has one only with a URL of its own. */
const baseUrl = `${nativeConfiguration.apiOrigin}/embed`;

/** The player of an external video site. It fills its parent and may start by itself. */
export function EmbeddedPlayer({ html, onShouldStartLoadWithRequest }: EmbeddedPlayerProps) {
  const view = useRef<WebView>(null);
  const filter = (request: { url: string }) => onShouldStartLoadWithRequest(view.current, request);
  return (
    <WebView
      ref={view}
      source={{ html, baseUrl }}
      originWhitelist={['*']}
      scrollEnabled={false}
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={false}
      onShouldStartLoadWithRequest={filter}
      // Android doesn't ask before every navigation.
      onNavigationStateChange={filter}
      // The site's logo opens a new window. Without a handler, that would be another app.
      onOpenWindow={() => {}}
      testID="embedded-player"
      style={styles.player}
    />
  );
}

const styles = StyleSheet.create({ player: { flex: 1, backgroundColor: 'black' } });
