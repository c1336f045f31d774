import { useEffect, useEffectEvent, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { coverFrameEntry, goBackInFrame } from '@/platform/device/browserHistory';
import { safeSessionStorage } from '@/platform/device/browserStorage';
import { clearPageData } from './pageData.web';
import { originOf } from './pageOrigin';
import type { WebPageProps } from './webPage';

/** The sandbox allows everything except navigating the top window. */
const permissions =
  'allow-scripts allow-forms allow-modals allow-downloads allow-popups allow-popups-to-escape-sandbox';

/** Pages of the app's origin share one session storage, so it is cleared only when the last of them closes. */
let shownPages = 0;

export function WebPage({ ref, source, sessionItems = {}, loading, failure, ...props }: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  const [attempt, setAttempt] = useState(1);
  const origin = useMemo(() => originOf(source.uri), [source.uri]);

  /** The iframe's window if it is accessible, which browsers allow only for the app's own origin. */
  const readPage = () => {
    const page = frame.current?.contentWindow;
    try {
      return page?.location.origin === origin ? page : undefined;
    } catch {
      return undefined;
    }
  };

  /** A failed load can be detected only for pages on the app's own origin. */
  const hasFailed = () => {
    const page = readPage();
    // On the first load, an inaccessible window is the browser's error page. Later it may just be another origin.
    if (!page) return state === 'loading' && origin === window.location.origin && !props.isIsolated;
    return page.performance
      .getEntriesByType('navigation')
      .some((entry) => 'responseStatus' in entry && Number(entry.responseStatus) >= 400);
  };

  const retry = () => {
    setState('loading');
    setAttempt(attempt + 1);
  };

  const run = (script: string) => {
    const document = readPage()?.document;
    if (!document) return;
    const element = Object.assign(document.createElement('script'), { textContent: `{${script}}` });
    document.head.append(element);
    element.remove();
  };

  const goBack = () => {
    const page = readPage();
    if (page) void goBackInFrame(page);
  };

  useImperativeHandle(ref, () => ({ goBack, run }));

  const receive = useEffectEvent(({ source, origin: sender, data }: MessageEvent<unknown>) => {
    const isFromPage = source === frame.current?.contentWindow && sender === origin;
    if (isFromPage && typeof data === 'string') props.onMessage?.(data);
  });
  useEffect(() => {
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  }, []);

  useEffect(() => {
    shownPages += 1;
    return () => {
      shownPages -= 1;
      if (shownPages === 0) clearPageData();
    };
  }, []);

  const reportNavigation = () => {
    const page = readPage();
    if (!page) return;
    coverFrameEntry(page);
    // Older browsers lack the Navigation API.
    props.onNavigation?.({ url: page.location.href, canGoBack: page.navigation?.canGoBack ?? false });
  };
  const onEntryChange = useEffectEvent(reportNavigation);

  const finishLoading = () => {
    const page = readPage();
    // The history of a page on another origin can't be read, so report that it can't go back. Otherwise the screen
    // would leave Back to the page, and could never be closed.
    if (!page) props.onNavigation?.({ url: source.uri, canGoBack: false });
    if (hasFailed()) return setState('failed');
    const refusals =
      page && Object.entries(sessionItems).map(([name, value]) => safeSessionStorage.setItem(name, value));
    // The page can't work without its items, and can't read them from the app's memory.
    if (refusals?.some(Boolean)) return setState('failed');
    // Each document has its own `navigation`, so subscribe again after every load.
    page?.navigation?.addEventListener('currententrychange', () => onEntryChange());
    reportNavigation();
    setState('shown');
    props.onLoadEnd?.();
  };

  return (
    <View style={styles.page}>
      <iframe
        key={attempt}
        ref={frame}
        // A URL without an origin, such as "javascript:…", would run with the app's origin.
        src={origin && source.uri}
        title={props.title}
        sandbox={props.isIsolated ? permissions : `${permissions} allow-same-origin`}
        allow={props.geolocationEnabled ? 'geolocation' : undefined}
        data-testid={props.testID}
        onLoad={finishLoading}
        style={{ flex: 1, border: 'none' }}
      />
      {state === 'loading' && <View style={StyleSheet.absoluteFill}>{loading}</View>}
      {state === 'failed' && failure && <View style={StyleSheet.absoluteFill}>{failure(retry)}</View>}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
