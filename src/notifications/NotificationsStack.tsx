/*
 * Wraps the notifications screen in a stack of its own. defaultNavOptions returns a function,
 * called here so that its result can be spread over the defaults; the screen's brand options are
 * spread last and win.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { useAppConfig } from '@/common/contexts';
import { defaultNavOptions } from '@/common/navigation';
import { NotificationsScreen } from './NotificationsScreen';

const Stack = createStackNavigator();

export function NotificationsStack() {
  const { brand } = useAppConfig();
  return (
    <Stack.Navigator
      screenOptions={{ headerShown: false, headerTransparent: false, ...defaultNavOptions('', brand)() }}
    >
      <Stack.Screen
        name="Notifications"
        component={NotificationsScreen}
        options={{ headerShown: false, ...brand.components.NotificationsScreen?.options }}
      />
    </Stack.Navigator>
  );
}
