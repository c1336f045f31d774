/*
 * Reads the active project's app config, and waits until both the account's headers and the
 * project's id exist.
 */
import { useActiveAccount } from './useActiveAccount';
import { useActiveProject } from './useActiveProject';
import { useKitQuery } from './useKitQuery';

export type AppTile = { id: string; title: string; source: { url: string } };
export type AppConfig = { homeTab?: { appTiles?: AppTile[] } };

export function useAppConfig() {
  const { accountHeaders } = useActiveAccount();
  const { activeProject } = useActiveProject();
  // The id is encoded to stay one path segment: `a/b` becomes `a%2Fb`. An empty id never reaches
  // the server, as the query is then disabled.
  const path = `/v1/quorid/projects/${encodeURIComponent(activeProject?.id ?? '')}/app-config`;
  return useKitQuery({
    key: [path],
    enabled: !!accountHeaders && !!activeProject?.id,
    read: async (httpClient) => (await httpClient.get<AppConfig>(path, { headers: accountHeaders })).data,
  });
}
