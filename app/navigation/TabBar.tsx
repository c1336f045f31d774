/*
 * Draws the tab bar for AppTabs from the navigator's state: one button per route, and an indicator
 * over the selected one. It keeps no state of its own. A press goes out as an event first, and
 * then, unless a listener cancels it or the tab is already selected, as a navigate action that
 * changes the state and so renders the bar again.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { CommonActions } from '@react-navigation/native';
import { Keyboard, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NotificationsTabBadge } from '@/app/notifications/NotificationsTabBadge';
import { EnvBadge } from '@/app/screens/settings/EnvBadge';
import { BrandIconView, tID } from '@/common/brand';
import { useAppConfig } from '@/common/contexts';
import { t } from '@/core/i18n';
import { Touchable } from '@/platform/views/touchable';

/**
 * Keyed by the route names in AppTabs. A route that isn't listed gets an empty icon name.
 */
const icons: { [route: string]: string } = {
  HomeTab: 'tab-bar-home',
  NotificationsTab: 'tab-bar-notifications',
  SettingsTab: 'tab-bar-settings',
};

export function TabBar({ state, descriptors, navigation }: BottomTabBarProps) {
  const { styles: brand } = useAppConfig().brand;
  const { bottom } = useSafeAreaInsets();
  // Uses `||` because an inset of 0 should also become 12. Without an inset the bar is 60 + 12 =
  // 72 high; with an inset of 34 it is 94.
  const inset = bottom || 12;
  // The tabs share the window's width equally. At 390 wide with three routes each gets 130, and
  // the indicator for index 2 starts at 260.
  const width = useWindowDimensions().width / state.routes.length;
  const active = state.index;

  return (
    <View
      testID={tID('bottom-tab-bar')}
      role="tablist"
      style={[styles.bar, brand.tabNavigatorView, { height: 60 + inset }]}
    >
      {state.routes.map((route, place) => {
        const selected = place === active;
        // Part of the brand's style keys. The view and label keys end in the selected tab's index,
        // the icon key in this tab's own. With the first tab selected, the third uses
        // tabNavigatorTabViewInactive0 and tabNavigatorIconInactiveSvgProps2.
        const kind = selected ? 'Active' : 'Inactive';
        const { tabBarLabel } = descriptors[route.key]?.options ?? {};
        // React Navigation also allows a function as the label, which can't serve as text here, so
        // the route name takes its place.
        const name = typeof tabBarLabel === 'string' ? tabBarLabel : route.name;
        const press = () => {
          // Sent even for the selected tab, because listeners depend on it: a nested stack returns
          // to its first screen when its tab is pressed again.
          const event = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
          if (selected || event.defaultPrevented) return;
          // Stacks do this by themselves. A hidden tab's field would keep the keyboard open and its text unsaved.
          Keyboard.dismiss();
          // The target makes this navigator handle the action, and `merge` keeps the parameters
          // the route already has.
          navigation.dispatch({ ...CommonActions.navigate(route.name, undefined, { merge: true }), target: state.key });
        };
        return (
          <Touchable
            activeOpacity={1}
            key={route.key}
            role="tab"
            aria-selected={selected}
            testID={tID(`${route.name.toLowerCase()}-button`)}
            accessibilityLabel={t('{{routeName}}, tab, {{tabCount}} of {{totalTabCount}}', {
              routeName: name,
              tabCount: place + 1,
              totalTabCount: state.routes.length,
            })}
            onPress={press}
            onLongPress={press}
            style={[styles.tab, brand[`tabNavigatorTabView${kind}${active}`], { width, paddingBottom: inset }]}
          >
            <View style={brand.tabNavigatorIconView} testID={tID(`${route.name.toLowerCase()}-icon`)}>
              {route.name === 'NotificationsTab' && (
                <View style={brand.tabNavigatorNotificationsBadgeView}>
                  <NotificationsTabBadge />
                </View>
              )}
              <BrandIconView
                name={icons[route.name] ?? ''}
                color={brand[`tabNavigatorIcon${kind}SvgProps${place}`]?.color?.toString()}
              />
            </View>
            <Text numberOfLines={1} style={brand[`tabNavigatorLabel${kind}Text${active}`]}>
              {name}
            </Text>
            {place === state.routes.length - 1 && <EnvBadge visible />}
          </Touchable>
        );
      })}
      <View
        testID={tID('active-tab-indicator')}
        pointerEvents="none"
        style={[styles.indicator, brand[`tabNavigatorActiveIndicator${active}`], { start: active * width, width }]}
      />
    </View>
  );
}

/**
 * The indicator is positioned absolutely, so it takes no width from the tabs in the row. TabBar
 * sets its start and width.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row' },
  tab: { alignItems: 'center', justifyContent: 'center' },
  indicator: { position: 'absolute', top: 0 },
});
