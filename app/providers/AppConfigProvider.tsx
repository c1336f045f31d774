/*
 * Loads the active project's configuration and publishes it, combined with the brand, through
 * AppConfigContext. The account supplies the project and account ids, a change of either starts a
 * new load, and the result is stored together with the project it belongs to. A brand id in the
 * configuration is passed to the branding provider, whose brand then comes back and is merged with
 * the configured one.
 */
import { type ReactNode, useCallback, useEffect, useMemo, useState } from 'react';
import { brandConfigMap } from '@/app/branding';
import { mergeBrand } from '@/app/branding/mergeBrand';
import { applyScreenSizeStyles, useDeviceSize } from '@/app/branding/screenSizeStyles';
import { AppConfigContext, type AppConfigRecord, useActiveAccount, useAuth } from '@/common/contexts';
import { useStableCallback } from '@/common/helpers';
import { reducedFailure } from '@/core/monitoring';
import { restApiClient } from '@/core/rest';
import { useBranding } from './BrandingProvider';
import { type ProjectConfiguration, readCircleTiles, readProjectConfiguration } from './projectConfiguration';

type Project = { projectId: string; accountId: string };

/** The active project, and the result of the last completed load of its configuration. */
type State = { project?: Project; loaded?: { configuration?: ProjectConfiguration; error?: unknown } };

/**
 * Rejects if either request fails, so a failed attempt to join the circles also fails the whole
 * load.
 */
async function loadConfiguration(url: string, accountId: string): Promise<ProjectConfiguration> {
  const headers = { 'Norvale-Account': accountId };
  const response = await restApiClient.client.get<unknown>(url, { headers });
  // A response that yields no configuration counts as an empty one, so the load still succeeds.
  const data = readProjectConfiguration(response.data) ?? {};
  const circles = data.homeTab?.circleTiles ?? [];
  // This is also true for an empty list, so a project without circles sends no second request.
  if (circles.every(({ isMember }) => isMember)) return data;
  // Sends all circles, including those already joined, because the answer replaces the whole list.
  const joined = await restApiClient.client.patch<unknown>(
    `${url}/circles`,
    circles.map((circle) => ({ ...circle, isMember: true })),
    { headers },
  );
  return { ...data, homeTab: { ...data.homeTab, circleTiles: readCircleTiles(joined.data) } };
}

export function AppConfigProvider({ children }: { children: ReactNode }) {
  const { coreBaseUri } = useAuth();
  const { projectId, accountId } = useActiveAccount().data ?? {};
  const { brandConfig, setBrandId } = useBranding();
  const { isSmall } = useDeviceSize();
  // A change of project is stored during render and drops `loaded`, so children don't get the
  // previous project's configuration.
  const [{ project, loaded }, setState] = useState<State>({});
  // The ids are undefined for a moment while the account is refetched. Keep the current project then.
  if (projectId && accountId && (projectId !== project?.projectId || accountId !== project.accountId))
    setState({ project: { projectId, accountId } });

  const load = useCallback(async () => {
    if (!project) return;
    const url = `${coreBaseUri}/v1/quorid/projects/${encodeURIComponent(project.projectId)}/app-config`;
    // Compares the project by identity, so a late answer for an earlier project is ignored.
    // Merging keeps what is there: when a refetch fails, the configuration from before stays next
    // to the new error.
    const publish = (result: NonNullable<State['loaded']>) =>
      setState((state) => (state.project === project ? { project, loaded: { ...state.loaded, ...result } } : state));
    try {
      // The explicit undefined is needed to clear an earlier error in that merge.
      publish({ configuration: await loadConfiguration(url, project.accountId), error: undefined });
    } catch (failure) {
      console.warn('The configuration of the project could not be loaded', reducedFailure(failure));
      publish({ error: failure });
    }
  }, [project, coreBaseUri]);
  // `load` catches request failures itself, so its promise can be dropped here.
  useEffect(() => void load(), [load]);
  const refetch = useStableCallback(load);

  const { configuration, error } = loaded ?? {};
  const brandId = configuration?.brand?.id;
  useEffect(() => {
    // An id without its own entry in the map leaves the brand as it is. Object.hasOwn also rules
    // out inherited names such as 'toString'.
    if (brandId && Object.hasOwn(brandConfigMap, brandId)) setBrandId(brandId);
  }, [brandId, setBrandId]);

  const brand = useMemo(() => {
    const merged = mergeBrand(brandConfig.brand, configuration?.brand);
    return { ...merged, styles: applyScreenSizeStyles(merged.styles, isSmall) };
  }, [brandConfig, configuration, isSmall]);

  // `loading` ends with the first completed load, even a failed one, and a refetch doesn't bring
  // it back. After a first failure it is false, `isKnown` is false and `error` is set.
  const appConfig = useMemo((): AppConfigRecord => {
    const { homeTab, wearables = [] } = configuration ?? {};
    // Without a list of tiles everything is off. The circles depend on this too: they stay empty
    // unless 'circleTiles' is among the tiles.
    const has = (tile: string) => homeTab?.tiles?.includes(tile) ?? false;
    return {
      brand,
      loading: !loaded,
      error,
      isKnown: Boolean(configuration),
      appTiles: homeTab?.appTiles,
      trackTileEnabled: has('trackTile'),
      pillarsTileEnabled: has('pillarsTile'),
      todayTileEnabled: has('todayTile'),
      connectTileEnabled: has('connectTile'),
      learningTileEnabled: has('learningTile'),
      supportTileEnabled: has('supportTile'),
      circles: has('circleTiles') ? (homeTab?.circleTiles ?? []) : [],
      connectTile: homeTab?.connectTile ?? {},
      trackTileSettings: homeTab?.trackTileSettings,
      supportTileSettings: homeTab?.supportTileSettings,
      pillarSettings: homeTab?.pillarSettings ?? {},
      wearables,
      descriptionEnabled: false,
      refetch: async () => refetch(),
    };
  }, [brand, loaded, configuration, error, refetch]);
  return <AppConfigContext value={appConfig}>{children}</AppConfigContext>;
}
