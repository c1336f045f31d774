/*
 * Connects the pillars tile to the app: the service, the brand's look and the settings come from
 * hooks, and opening a tracker's details becomes a navigation. Renders nothing where the tile is
 * disabled.
 */
import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { trackTileBackgroundOf } from '@/common/brand';
import { useAppConfig } from '@/common/contexts';
import { presentKWError } from '@/core/errors';
import { metricKey, PillarsTile } from '@/track-tile';
import { advancedTrackerRoute, trackerRoute } from './routes';
import { useAppTrackTileService } from './TrackTileServiceProvider';

const type = 'pillar';

export function PillarsHomeTile() {
  const { brand, pillarsTileEnabled, pillarSettings } = useAppConfig();
  const trackTileService = useAppTrackTileService(type);
  const { navigate } = useNavigation();
  // Later spreads win, so a brand's component styles can replace the whole `pillarsTile` entry.
  // The memo keeps the object's identity until the brand changes.
  const styles = useMemo(() => {
    const { borderRadius, pillarsTile } = brand.theme.tiles ?? {};
    const { pillarsTileComponent, pillarsTilePillarComponent } = brand.styles;
    return {
      pillarsTile: { borderRadius, backgroundColor: pillarsTile?.backgroundColor },
      ...pillarsTileComponent,
      ...pillarsTilePillarComponent,
    };
  }, [brand]);

  // Has to stay below the hooks, which React needs to run in the same order on every render.
  if (!pillarsTileEnabled) return null;
  return (
    <PillarsTile
      trackTileService={trackTileService}
      background={trackTileBackgroundOf(brand)}
      icons={brand.icons}
      styles={styles}
      onOpenDetails={(tracker, valuesContext) => {
        // A tracker opens in the advanced screen only if its metric key is listed; without a list,
        // the regular screen is used.
        const route = pillarSettings?.advancedScreenTrackers?.includes(metricKey(tracker))
          ? advancedTrackerRoute
          : trackerRoute;
        navigate(...route({ tracker, valuesContext, type }));
      }}
      onError={presentKWError}
    />
  );
}
