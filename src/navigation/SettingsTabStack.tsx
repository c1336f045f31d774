/*
 * Builds the stack navigator for settings, which opens on Settings because that screen is listed
 * first. Profile and AccountSelection sit beside it with translated titles. Header defaults are
 * made from the brand in the app config on each render. Settings hides its header unless the
 * brand's own options, spread after that default, set headerShown again.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { useAppConfig } from '@/common/contexts';
import { defaultNavOptions } from '@/common/navigation';
import { t } from '@/core/i18n';
import { AccountSelection } from '@/src/screens/settings/AccountSelection';
import { ProfileScreen } from '@/src/screens/settings/ProfileScreen';
import { SettingsScreen } from '@/src/screens/settings/SettingsScreen';

const Stack = createStackNavigator();

export function SettingsTabStack() {
  const { brand } = useAppConfig();
  return (
    <Stack.Navigator screenOptions={defaultNavOptions('', brand)}>
      <Stack.Screen
        name="Settings"
        component={SettingsScreen}
        options={{ headerShown: false, ...brand.components.SettingsScreen?.options }}
      />
      <Stack.Screen
        name="Profile"
        component={ProfileScreen}
        options={{ title: t('cce99c598cfdb9773ab041d54c3d973a', { defaultValue: 'Profile' }) }}
      />
      <Stack.Screen
        name="AccountSelection"
        component={AccountSelection}
        options={{ title: t('08bd40c7543007ad06e4fce31618f6ec', { defaultValue: 'Account' }) }}
      />
    </Stack.Navigator>
  );
}
