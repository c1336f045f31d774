import type { createStackNavigator } from '@react-navigation/stack';
import { createStackBuilder } from '@/common/navigation';
import {
  AdvancedTrackerDetailsScreen,
  AdvancedTrackerEditorScreen,
  SettingsScreen,
  TrackerScreen,
} from './TrackerScreens';

type Stack = Pick<ReturnType<typeof createStackNavigator>, 'Group' | 'Screen'>;

export const createTrackerStackGroup = createStackBuilder((Stack: Stack) => (
  <Stack.Group>
    <Stack.Screen name="tiles/TrackTile" component={TrackerScreen} />
    <Stack.Screen name="trackTileSettings" component={SettingsScreen} />
    <Stack.Screen name="advancedTrackerDetails" component={AdvancedTrackerDetailsScreen} />
    <Stack.Screen name="advancedTrackerEditor" component={AdvancedTrackerEditorScreen} />
  </Stack.Group>
));
