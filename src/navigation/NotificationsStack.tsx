/*
 * Builds the stack of the notifications tab from its route map and the active brand.
 */
import { useAppConfig } from '@/common/contexts';
import { defaultNavOptions, Stack, stackScreens } from '@/common/navigation';
import { NotificationsRouteMap } from '@/src/routeMaps';

export function NotificationsStack() {
  const { brand } = useAppConfig();
  // Later spreads win: the default options may override the navigator's `headerShown`, the group
  // hides the header again, and the brand decides last.
  return (
    <Stack.Navigator
      screenOptions={{ headerShown: false, headerTransparent: false, ...defaultNavOptions('', brand)() }}
    >
      <Stack.Group screenOptions={{ headerShown: false, ...brand.components.NotificationsScreen?.options }}>
        {stackScreens(NotificationsRouteMap)}
      </Stack.Group>
    </Stack.Navigator>
  );
}
