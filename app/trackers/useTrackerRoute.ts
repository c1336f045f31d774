import { useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useAppConfig } from '@/common/contexts';
import { closeScreen, useScreenNavigation } from '@/common/navigation';
import type { TrackerRoutes } from './routes';
import { useAppTrackTileService } from './TrackTileServiceProvider';

/**
 * A tracker screen's params, and the service that its tile uses. The screen belongs to the project it was opened in: if
 * the user switches projects it closes, and its pending saves go to the original one.
 */
export function useTrackerRoute<Name extends keyof TrackerRoutes>() {
  const navigation = useScreenNavigation();
  const route = useRoute<{ key: string; name: Name; params: TrackerRoutes[Name] }>();
  const service = useAppTrackTileService(route.params.type);
  const [openedWith] = useState(service);
  const isLeft = service.accountSettings?.project !== openedWith.accountSettings?.project;
  useEffect(() => {
    if (isLeft) closeScreen(navigation, route);
  }, [isLeft, navigation, route]);
  const { icons } = useAppConfig().brand;
  return { params: route.params, trackTileService: isLeft ? openedWith : service, icons };
}
