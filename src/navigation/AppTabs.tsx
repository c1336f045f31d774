import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { Routes } from '@/common/navigation';
import { t } from '@/core/i18n';
import { HomeTabStack } from './HomeTabStack';
import { NotificationsStack } from './NotificationsStack';
import { SettingsTabStack } from './SettingsTabStack';
import { TabBar } from './TabBar';

const Tab = createBottomTabNavigator<Routes>();

export function AppTabs() {
  return (
    <Tab.Navigator tabBar={(props) => <TabBar {...props} />} screenOptions={{ headerShown: false }}>
      <Tab.Screen
        name="HomeTab"
        component={HomeTabStack}
        options={{ tabBarLabel: t('8cf04a9734132302f96da8e113e80ce5', { defaultValue: 'Home' }) }}
      />
      <Tab.Screen
        name="NotificationsTab"
        component={NotificationsStack}
        options={{ tabBarLabel: t('a274f4d4670213a9045ce258c6c56b80', { defaultValue: 'Notifications' }) }}
      />
      <Tab.Screen
        name="SettingsTab"
        component={SettingsTabStack}
        options={{ tabBarLabel: t('f4f70727dc34561dfde1a3c529b6205c', { defaultValue: 'Settings' }) }}
      />
    </Tab.Navigator>
  );
}
