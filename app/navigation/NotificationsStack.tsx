/*
 * Builds the stack inside the notifications tab, with every screen of its route map in one group.
 */
import { NotificationsRouteMap } from '@/app/routeMaps';
import { useAppConfig } from '@/common/contexts';
import { defaultNavOptions, Stack, stackScreens } from '@/common/navigation';

export function NotificationsStack() {
  const { brand } = useAppConfig();
  // The later spread wins: the defaults can override both header settings, then the group hides
  // the header again unless the brand says otherwise.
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
