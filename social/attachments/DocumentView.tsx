/*
 * Shows a document's page inside the app, with request headers chosen for its URL. Whenever a load
 * ends, the page handle runs a script in the page that hides the listed controls. The script is
 * text, built once when the module loads, and doesn't depend on the document.
 */
import { useRef } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import { PageView } from '@/common/web-page';
import { restApiClient } from '@/core/rest';
import type { WebPageHandle } from '@/platform/views/webPage';

/** Controls to hide in the document viewer's page, so that only the app's own "Download" can save a document. */
const hiddenElements = [
  'download',
  'openFile',
  'print',
  'secondaryOpenFile',
  'secondaryDownload',
  'secondaryPrint',
  'filestackBranding',
  'filestackBranding--bottom',
];

/**
 * `JSON.stringify` writes the ids into the script as an array literal. An element that the page
 * lacks is skipped by `?.`, so one missing control doesn't keep the rest from being hidden.
 */
const makeReadOnly = `
for (const id of ${JSON.stringify(hiddenElements)}) document.getElementById(id)?.style.setProperty('display', 'none');
document.getElementById('viewerContainer')?.style.setProperty('bottom', '0');`;

/** A read-only document viewer. */
export function DocumentView({ documentURL, title }: { documentURL: string; title?: string }) {
  // Null while the page view isn't mounted, hence the `?.` when a load ends.
  const page = useRef<WebPageHandle>(null);
  return (
    <SafeAreaView edges={['bottom', 'left', 'right']} style={{ flex: 1 }}>
      <PageView
        ref={page}
        source={{ uri: documentURL, headers: { ...restApiClient.getComponentHeaders(documentURL) } }}
        title={title}
        onLoadEnd={() => page.current?.run(makeReadOnly)}
        testID="document-webView"
        loadingTestID="document-webView-loading"
      />
    </SafeAreaView>
  );
}
