/*
 * Reads the app config of the active project, once the account's headers and the project's id are
 * known. The path doubles as the cache key, so each project has its own entry.
 */
import { useActiveAccount } from '../account/useActiveAccount';
import { useActiveProject } from '../account/useActiveProject';
import { requireList, useRead } from '../api/useRead';

export type AppTile = { id: string; title: string; source: { url: string } };
type AppConfig = { homeTab?: { appTiles?: AppTile[] } };

/**
 * A missing list counts as empty, while one that is malformed fails the read.
 */
function parse(config: AppConfig) {
  requireList(config.homeTab?.appTiles ?? []);
  return config;
}

export function useAppConfig() {
  const { accountHeaders } = useActiveAccount();
  const { activeProject } = useActiveProject();
  const path = `/v1/quorid/projects/${encodeURIComponent(activeProject?.id ?? '')}/app-config`;
  const enabled = !!accountHeaders && !!activeProject?.id;
  return useRead({ key: [path], path, headers: accountHeaders, enabled, parse });
}
