/*
 * Registers the three settings routes in a stack of their own, through kitScreens, which ties the
 * names to KitRoutes.
 */
import { Stack } from '@/common/navigation';
import { t } from '@/core/i18n';
import { AccountSelectionScreen } from '../account/AccountSelectionScreen';
import { ProfileScreen } from '../settings/ProfileScreen';
import { SettingsScreen } from '../settings/SettingsScreen';
import { kitScreens } from './kitScreens';

/**
 * Settings hides its stack header because the tab around it already shows one. Titles are
 * translated at each render.
 */
export const SettingsStack = () => (
  <Stack.Navigator>
    {kitScreens({
      Settings: { screen: SettingsScreen, navigationOptions: { headerShown: false } },
      Profile: {
        screen: ProfileScreen,
        navigationOptions: { title: t('profile-screen-title', { defaultValue: 'Profile' }) },
      },
      AccountSelection: {
        screen: AccountSelectionScreen,
        navigationOptions: { title: t('Account', { defaultValue: 'Account' }) },
      },
    })}
  </Stack.Navigator>
);
