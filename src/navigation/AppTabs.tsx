import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { t } from '@/core/i18n';
import { HomeTabStack } from './HomeTabStack';
import { SettingsTabStack } from './SettingsTabStack';
import { TabBar } from './TabBar';

const Tab = createBottomTabNavigator();

export function AppTabs() {
  return (
    <Tab.Navigator tabBar={(props) => <TabBar {...props} />} screenOptions={{ headerShown: false }}>
      <Tab.Screen name="HomeTab" component={HomeTabStack} options={{ tabBarLabel: t('#', { defaultValue: 'Home' }) }} />
      <Tab.Screen
        name="SettingsTab"
        component={SettingsTabStack}
        options={{ tabBarLabel: t('#', { defaultValue: 'Settings' }) }}
      />
    </Tab.Navigator>
  );
}
