/*
 * Renders the home tile for ordinary trackers, or nothing if the app config turns it off. The tile
 * works on the service of its kind, and both callbacks put that same kind into the route params,
 * so the screen that opens looks up the same service.
 */
import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { trackTileBackgroundOf } from '@/common/brand';
import { useAppConfig } from '@/common/contexts';
import { TrackTile } from '@/track-tile';
import { trackerRoute, trackerSettingsRoute } from './routes';
import { useAppTrackTileService } from './TrackTileServiceProvider';

const type = 'tracker';

export function TrackTileHomeTile() {
  const { brand, trackTileEnabled, trackTileSettings } = useAppConfig();
  const trackTileService = useAppTrackTileService(type);
  const { navigate } = useNavigation();
  // The later spreads win: a brand style with the key `trackTile` replaces the whole object built
  // from the theme, border radius included.
  const styles = useMemo(() => {
    const { borderRadius, trackTile } = brand.theme.tiles ?? {};
    const { trackTileComponent, trackerRow, trackTileSettingsButton } = brand.styles;
    return {
      trackTile: { borderRadius, backgroundColor: trackTile?.backgroundColor },
      trackTileBackgroundContainer: { borderRadius },
      ...trackTileComponent,
      ...trackerRow,
      ...trackTileSettingsButton,
    };
  }, [brand]);

  // This return has to stay below the hooks, which must run in the same order on every render.
  if (!trackTileEnabled) return null;
  return (
    <TrackTile
      title={trackTileSettings?.title}
      trackTileService={trackTileService}
      background={trackTileBackgroundOf(brand)}
      icons={brand.icons}
      styles={styles}
      onOpenSettings={(valuesContext) => navigate(...trackerSettingsRoute({ valuesContext, type }))}
      onOpenTracker={(tracker, valuesContext) => navigate(...trackerRoute({ tracker, valuesContext, type }))}
    />
  );
}
