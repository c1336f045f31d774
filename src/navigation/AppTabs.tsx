/*
 * Lays out the signed-in app as three bottom tabs, each holding a stack of its own, with a custom
 * tab bar.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { Routes } from '@/common/navigation';
import { t } from '@/core/i18n';
import { HomeTabStack } from './HomeTabStack';
import { NotificationsStack } from './NotificationsStack';
import { SettingsTabStack } from './SettingsTabStack';
import { TabBar } from './TabBar';

/**
 * Created outside the component: a new navigator on each render would remount the tabs and lose
 * their state.
 */
const Tab = createBottomTabNavigator<Routes>();

export function AppTabs() {
  // The tab headers are off because the nested stacks manage their own.
  return (
    <Tab.Navigator tabBar={(props) => <TabBar {...props} />} screenOptions={{ headerShown: false }}>
      <Tab.Screen name="HomeTab" component={HomeTabStack} options={{ tabBarLabel: t('Home') }} />
      <Tab.Screen
        name="NotificationsTab"
        component={NotificationsStack}
        options={{ tabBarLabel: t('Notifications') }}
      />
      <Tab.Screen name="SettingsTab" component={SettingsTabStack} options={{ tabBarLabel: t('Settings') }} />
    </Tab.Navigator>
  );
}
