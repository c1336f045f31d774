/*
 * Shows generated HTML in a sandboxed iframe through `srcDoc` and lays the loading element over it
 * until the iframe reports its load. `baseUrl` has no effect here, and the sandbox decides what
 * the page may do.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HtmlPageProps } from './htmlPage';

/** Without `allow-same-origin` the page's scripts can't reach the app, its storage or its session. */
const permissions = 'allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox';

export function HtmlPage({ source, title, loading, testID }: HtmlPageProps) {
  // Never returns to false, so a later `source` loads without the cover.
  const [isLoaded, setIsLoaded] = useState(false);
  return (
    <View style={styles.page}>
      <iframe
        title={title}
        srcDoc={source.html}
        sandbox={permissions}
        data-testid={testID}
        style={{ flex: 1, border: 'none' }}
        onLoad={() => setIsLoaded(true)}
      />
      {!isLoaded && <View style={StyleSheet.absoluteFill}>{loading}</View>}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
