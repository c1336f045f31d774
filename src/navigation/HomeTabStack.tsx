/*
 * Builds the stack of the home tab from the home screen, the profile and the trackers' screens,
 * styled by the active brand.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { useAppConfig } from '@/common/contexts';
import { defaultNavOptions } from '@/common/navigation';
import { HomeScreen } from '@/src/screens/home/HomeScreen';
import { ProfileScreen } from '@/src/screens/settings/ProfileScreen';
import { createTrackerStackGroup } from '@/src/trackers';

const Stack = createStackNavigator();
/**
 * Made once, with this same `Stack`, and inserted below as a value, since a navigator does not
 * accept arbitrary components as children.
 */
const trackerScreens = createTrackerStackGroup(Stack);

export function HomeTabStack() {
  const { brand } = useAppConfig();
  // The brand's options come last, so a brand can bring the home header back.
  return (
    <Stack.Navigator screenOptions={{ ...defaultNavOptions('', brand)(), headerBackTitle: '' }}>
      <Stack.Screen
        name="Home"
        component={HomeScreen}
        options={{ headerShown: false, ...brand.components.HomeScreen?.options }}
      />
      <Stack.Screen name="Profile" component={ProfileScreen} />
      {trackerScreens}
    </Stack.Navigator>
  );
}
