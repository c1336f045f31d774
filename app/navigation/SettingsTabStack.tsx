/*
 * Builds the stack inside the settings tab: the settings screen, then profile and account
 * selection, then the wearables screens with their own brand options.
 */
import { SettingsRouteMap } from '@/app/routeMaps';
import { useAppConfig } from '@/common/contexts';
import { defaultNavOptions, Stack, stackScreens } from '@/common/navigation';
import { WearablesRouteMap } from '@/wearables/routeMaps';

export function SettingsTabStack() {
  const { brand } = useAppConfig();
  // The navigator accepts a function for its options, so defaultNavOptions needs no second call
  // here, unlike in HomeTabStack, which spreads the result.
  return (
    <Stack.Navigator screenOptions={defaultNavOptions('', brand)}>
      <Stack.Group screenOptions={{ headerShown: false, ...brand.components.SettingsScreen?.options }}>
        {stackScreens(SettingsRouteMap, ['Settings'])}
      </Stack.Group>
      {stackScreens(SettingsRouteMap, ['Profile', 'AccountSelection'])}
      <Stack.Group screenOptions={brand.components.WearablesScreen?.options}>
        {stackScreens(WearablesRouteMap)}
      </Stack.Group>
    </Stack.Navigator>
  );
}
