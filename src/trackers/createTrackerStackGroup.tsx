import { createStackBuilder, stackScreens } from '@/common/navigation';
import { TrackerRouteMap } from './routeMap';

export const createTrackerStackGroup = createStackBuilder((Stack) => (
  <Stack.Group>{stackScreens(TrackerRouteMap)}</Stack.Group>
));
