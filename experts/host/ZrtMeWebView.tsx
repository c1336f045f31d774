import { useEffect, useState } from 'react';
import { PageLoading, PageView } from '@/common/web-page';
import { reducedFailure } from '@/core/monitoring';
import { useAuthorizer } from '@/core/session';
import { uuidV1 } from '@/platform/device/crypto';
import type { WebPageProps } from '@/platform/views/webPage';
import { buildUrl, sessionInjectionScript } from './webSession';

type Props = Pick<WebPageProps, 'title' | 'onMessage' | 'onLoadEnd'> & {
  isLoading?: boolean;
  /** The page's path and parameters below the web app's "/me/". */
  zrtMePath: string;
  zrtMeParams?: Record<string, string>;
  webViewTestID?: string;
  onNavigationStateChange?: WebPageProps['onNavigation'];
  /** Called when the session is about to be handed over. Keep it stable: a new function hands the session over again. */
  onAuth?: () => void;
};

const loadingTestID = 'zrt-me-web-loading-view';

/** A page of our web app in which the app's user is signed in already. Renders nothing while nobody is signed in. */
export function ZrtMeWebView({ isLoading, zrtMePath, zrtMeParams = {}, webViewTestID, onAuth, ...props }: Props) {
  const { onNavigationStateChange, ...pageProps } = props;
  const authorizer = useAuthorizer();
  const [handOff, setHandOff] = useState<{ nonce: string; script: string }>();

  useEffect(() => {
    let isLatest = true;
    const nonce = uuidV1();
    sessionInjectionScript(nonce, authorizer).then(
      (script) => isLatest && setHandOff({ nonce, script }),
      (failure) => console.warn('The session could not be handed to a web page', reducedFailure(failure)),
    );
    onAuth?.();
    return () => {
      isLatest = false;
    };
  }, [authorizer, onAuth]);

  if (!handOff) return null;
  if (isLoading) return <PageLoading testID={loadingTestID} />;
  const { nonce, script } = handOff;
  return (
    <PageView
      {...pageProps}
      key={nonce}
      testID={webViewTestID}
      source={{ uri: buildUrl(zrtMePath, zrtMeParams, nonce) }}
      scriptBeforeContent={script}
      scriptAfterLoad={script}
      onNavigation={onNavigationStateChange}
      loadingTestID={loadingTestID}
    />
  );
}

export default ZrtMeWebView;
