/*
 * Shows the three bottom tabs that SignedInApp opens on, each with a navigation stack of its own.
 * The drawing is left to TabBar, which reads the labels set here. The navigator wraps each tab's
 * content in ReopenableTab, which turns "this tab is selected" into the ScreenOpenings value for
 * the screens below it.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useNavigationState } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { type Routes, useOpenings } from '@/common/navigation';
import { t } from '@/core/i18n';
import { ScreenOpenings } from '@/graphql/screenOpenings';
import { HomeTabStack } from './HomeTabStack';
import { NotificationsStack } from './NotificationsStack';
import { SettingsTabStack } from './SettingsTabStack';
import { TabBar } from './TabBar';

const Tab = createBottomTabNavigator<Routes>();

export function AppTabs() {
  return (
    <Tab.Navigator
      tabBar={(props) => <TabBar {...props} />}
      screenOptions={{ headerShown: false }}
      screenLayout={({ route, children }) => <ReopenableTab tabKey={route.key}>{children}</ReopenableTab>}
    >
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

function ReopenableTab({ tabKey, children }: { tabKey: string; children: ReactNode }) {
  // Matches by route key, the value that screenLayout passes in. With index 1, only the tab whose
  // key equals routes[1].key gets true.
  const isSelected = useNavigationState(({ routes, index }) => routes[index]?.key === tabKey);
  return <ScreenOpenings value={useOpenings(isSelected)}>{children}</ScreenOpenings>;
}
