import { useActiveAccount } from '../account/useActiveAccount';
import { useActiveProject } from '../account/useActiveProject';
import { useRead } from '../api/useRead';

export type AppTile = { id: string; title: string; source: { url: string } };
export type AppConfig = { homeTab?: { appTiles?: AppTile[] } };

/** The active project's configuration of the app. */
export function useAppConfig() {
  const { accountHeaders } = useActiveAccount();
  const { activeProject } = useActiveProject();
  const path = `/v1/quorid/projects/${encodeURIComponent(activeProject?.id ?? '')}/app-config`;
  const enabled = !!accountHeaders && !!activeProject?.id;
  return useRead<AppConfig>({ key: [path], path, headers: accountHeaders, enabled });
}
