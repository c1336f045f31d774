import { useRoute } from '@react-navigation/native';
import { useAppConfig } from '@/common/contexts';
import type { TrackerRoutes } from './routes';
import { useAppTrackTileService } from './TrackTileServiceProvider';

/** What a tracker screen was opened with, and the service that its tile uses. */
export function useTrackerRoute<Name extends keyof TrackerRoutes>() {
  const { params } = useRoute<{ key: string; name: Name; params: TrackerRoutes[Name] }>();
  const trackTileService = useAppTrackTileService(params.type);
  const { icons } = useAppConfig().brand;
  return { params, trackTileService, icons };
}
