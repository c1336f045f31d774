import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useAppConfig } from '@/common/contexts/appConfig';

type Props = {
  /** The screen whose navigation header the brand may have hidden. */
  screen?: 'HomeScreen' | 'NotificationsScreen' | 'SettingsScreen' | 'WearablesScreen';
  /** The space to leave for a transparent header, if the brand shows no header of its own. */
  headerHeight?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Applies the safe area insets only if no navigation header already does. */
export function ScreenFrame({ screen, headerHeight, style, children }: Props) {
  const { components } = useAppConfig().brand;
  const headerShown =
    (screen && components[screen]?.options?.headerShown) ?? components.StackScreen?.defaultProps?.options?.headerShown;
  if (headerShown) return <View style={[styles.frame, style]}>{children}</View>;
  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={[styles.frame, { marginTop: headerHeight }, style]}>
      {children}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1 } });
