/*
 * Ties each tracker route name to its screen component and builds the stack group from that map.
 */
import { createStackBuilder, type RouteMap, stackScreens } from '@/common/navigation';
import {
  AdvancedTrackerDetailsScreen,
  AdvancedTrackerEditorScreen,
  SettingsScreen,
  TrackerScreen,
} from './TrackerScreens';

/**
 * The keys must equal the names in the tuples of `routes.ts`, or navigation finds no screen.
 */
export const TrackerRouteMap = {
  'tiles/TrackTile': { screen: TrackerScreen },
  trackTileSettings: { screen: SettingsScreen },
  advancedTrackerDetails: { screen: AdvancedTrackerDetailsScreen },
  advancedTrackerEditor: { screen: AdvancedTrackerEditorScreen },
} satisfies RouteMap;

export const createTrackerStackGroup = createStackBuilder((Stack) => (
  <Stack.Group>{stackScreens(TrackerRouteMap)}</Stack.Group>
));
