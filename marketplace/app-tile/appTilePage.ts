import type { AppTile } from '@/common/contexts';
import { errorClient } from '@/core/monitoring';
import { restApiClient } from '@/core/rest';
import { isWebUrl } from '@/core/rest/urls';
import { type Authorizer, getRefreshedAccessToken } from '@/core/session';
import { appletUrl, sessionItemsOf, withSearchParams } from '../applets/appletPage';

type Project = { accountId: string; projectId: string };
export type AppTilePage = { uri: string; sessionItems?: Record<string, string> };

/** The URL and credentials of a tile's page. Resolves to undefined for a tile that is configured without a URL. */
export async function loadAppTilePage(
  tile: AppTile | undefined,
  project: Project | undefined,
  authorizer: Authorizer,
): Promise<AppTilePage | undefined> {
  const url = tile?.clientId ? tile.callbackUrls?.[0] : tile?.source.url;
  if (!tile || !url || !isWebUrl(url)) {
    errorClient.notify(new Error(`The app tile ${tile?.id} has no valid URL`));
    return undefined;
  }
  // Despite its name, this is the scope that is trusted with the user's session.
  const getsSession = tile.scope === 'PUBLIC';
  if (!tile.clientId && !getsSession) return { uri: appletUrl(url) };

  const { accessToken } = await getRefreshedAccessToken(authorizer);
  const uri = tile.clientId
    ? withSearchParams(url, { code: await requestCode(accessToken, tile.clientId) })
    : appletUrl(url, project);
  return { uri, sessionItems: getsSession ? sessionItemsOf(accessToken) : undefined };
}

async function requestCode(accessToken: string, clientId: string) {
  try {
    const { data } = await restApiClient.exchangeClientTokens(accessToken, clientId);
    if (!data.code) throw new Error('The token exchange returned no code');
    return data.code;
  } catch (failure) {
    errorClient.notify(failure);
    throw failure;
  }
}
