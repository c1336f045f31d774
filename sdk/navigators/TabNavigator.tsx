import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import House from 'lucide-react-native/icons/house';
import Settings from 'lucide-react-native/icons/settings';
import { t } from '@/core/i18n';
import { useActiveAccount } from '../account/useActiveAccount';
import type { KitRoutes } from '../routes';
import { HomeStack } from './HomeStack';
import { SettingsStack } from './SettingsStack';

const Tab = createBottomTabNavigator<KitRoutes>();

export function TabNavigator() {
  const { account } = useActiveAccount();
  return (
    // Otherwise a browser cuts off the lower ends of the labels' letters.
    <Tab.Navigator screenOptions={{ tabBarLabelStyle: { flexShrink: 0 } }}>
      <Tab.Screen
        name="HomeTab"
        // Another account starts at its own tiles, not at a page of the former one.
        navigationKey={account?.id}
        component={HomeStack}
        options={{
          headerShown: false,
          tabBarLabel: t('tabs-home', { defaultValue: 'Home' }),
          tabBarIcon: ({ color, size }) => <House color={color} size={size} />,
        }}
      />
      <Tab.Screen
        name="SettingsTab"
        component={SettingsStack}
        options={{
          headerTitle: 'Settings',
          tabBarLabel: t('tabs-settings', { defaultValue: 'Settings' }),
          tabBarIcon: ({ color, size }) => <Settings color={color} size={size} />,
        }}
      />
    </Tab.Navigator>
  );
}
