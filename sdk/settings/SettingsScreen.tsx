/*
 * Shows a menu of two rows, which open the profile and the account selection, above a logout
 * button and a version text. The rows navigate by route name, so the screen must be mounted in a
 * navigator that has these routes, as SettingsStack does. The logout button runs its flow itself,
 * and this screen doesn't navigate afterwards.
 */
import { ScrollView, View } from 'react-native';
import { Divider, Text } from 'react-native-paper';
import { SafeAreaView } from 'react-native-safe-area-context';
import { t } from '@/core/i18n';
import { device } from '@/platform/device/device';
import { Touchable } from '@/platform/views/touchable';
import { useActiveAccount } from '../account/useActiveAccount';
import { useKitNavigation } from '../routes';
import { OAuthLogoutButton } from '../sign-in/OAuthButtons';
import { createStyles, useStyles } from '../ui/styles';
import { tID } from '../ui/tID';

/**
 * Put together once, when the module loads: version 1.4.0 with build 27 gives "1.4.0 (27)".
 */
const version = `${device.version} (${device.buildNumber})`;

/**
 * Of the two parts of the screen only scroll grows, so it takes the free height and keeps the
 * logout button and the version at the bottom.
 */
const screenStyles = createStyles('SettingsScreen', ({ colors }) => ({
  mainMenuItem: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: 14 },
  mainMenuItemText: { color: colors.primary },
  subMenuContainer: { padding: 14, alignItems: 'center', justifyContent: 'center' },
  container: { flex: 1, paddingTop: 8 },
  versionContainer: { marginTop: 28, paddingVertical: 14 },
  scroll: { flexGrow: 4, paddingHorizontal: 28 },
}));

/**
 * Only the side insets are applied here, since the tab's header and the tab bar take up the top
 * and the bottom. An account whose name is '' gets the general title, because || skips an empty
 * string where ?? would keep it.
 */
export function SettingsScreen() {
  const { styles } = useStyles(screenStyles);
  const { account } = useActiveAccount();
  const { navigate } = useKitNavigation();
  return (
    <SafeAreaView edges={['left', 'right']} style={styles.container}>
      <ScrollView style={styles.scroll}>
        <MenuRow
          title={t('settings-profile-row-title', { defaultValue: 'Profile' })}
          onPress={() => navigate('Profile')}
        />
        <Divider />
        <MenuRow
          title={account?.name || t('settings-account-selection', { defaultValue: 'Accounts' })}
          onPress={() => navigate('AccountSelection')}
        />
        <Divider />
      </ScrollView>
      <View style={styles.subMenuContainer}>
        <OAuthLogoutButton mode="outlined" label={t('settings-logout', { defaultValue: 'Logout' })} />
        <View style={styles.versionContainer}>
          <Text variant="bodySmall" testID={tID('version-text')}>
            {t('settings-version', { defaultValue: 'Version {{ version }}', version })}
          </Text>
        </View>
      </View>
    </SafeAreaView>
  );
}

function MenuRow({ title, onPress }: { title: string; onPress: () => void }) {
  const { styles } = useStyles(screenStyles);
  return (
    <Touchable accessibilityRole="button" onPress={onPress} style={styles.mainMenuItem}>
      <Text variant="titleMedium" style={styles.mainMenuItemText}>
        {title}
      </Text>
    </Touchable>
  );
}
