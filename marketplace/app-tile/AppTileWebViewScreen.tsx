import { useCallback, useState } from 'react';
import { type AppTile, useActiveAccount } from '@/common/contexts';
import { useLoaded } from '@/common/helpers';
import type { ScreenProps } from '@/common/navigation';
import { LoadFailure } from '@/common/states';
import { PageLoading, PageView } from '@/common/web-page';
import { useAuthorizer } from '@/core/session';
import { usePageFocus } from '../applets/appletPage';
import type { AppTileParams } from '../routes';
import { loadAppTilePage } from './appTilePage';

export default function AppTileWebViewScreen({ route }: ScreenProps<AppTileParams>) {
  // An authorization code works only once, so a page that failed to load starts again with a new one.
  const [attempt, setAttempt] = useState(1);
  return <AppTileView key={attempt} tile={route.params?.appTile} onRetry={() => setAttempt(attempt + 1)} />;
}

function AppTileView({ tile, onRetry }: { tile?: AppTile; onRetry: () => void }) {
  const authorizer = useAuthorizer();
  const { data } = useActiveAccount();
  // The tile belongs to the project that was active when it was opened, even if the user switches in another tab.
  const [project] = useState(data?.hasQDAccount ? { accountId: data.accountId, projectId: data.projectId } : undefined);
  const loaded = useLoaded(useCallback(() => loadAppTilePage(tile, project, authorizer), [tile, project, authorizer]));
  const { page, markLoaded } = usePageFocus();

  if (loaded.kind === 'loading') return <PageLoading />;
  if (loaded.kind === 'failed') return <LoadFailure error={loaded.error} onRetry={loaded.retry} />;
  if (!loaded.value) return null;
  return (
    <PageView
      ref={page}
      source={{ uri: loaded.value.uri }}
      title={tile?.title}
      sessionItems={loaded.value.sessionItems}
      geolocationEnabled
      cacheEnabled={false}
      testID="app-tile-webview"
      onLoadEnd={markLoaded}
      onRetry={onRetry}
    />
  );
}
