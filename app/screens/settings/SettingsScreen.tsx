/*
 * Builds the settings menu from the brand's configuration and the active account. The main rows
 * navigate to other screens or open external pages; the smaller rows below them hold the privacy
 * policy and the log-out, followed by the app's version. The number of accounts and the brand's
 * flags decide which main rows appear. Both row components read their text styles from the app
 * config themselves, so the screen doesn't pass them.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import {
  BrandColors,
  BrandHeader,
  BrandIconView,
  ScreenFrame,
  ThemedBackground,
  ThemedStatusBar,
  tID,
} from '@/common/brand';
import { Touchable, TouchableOpacityDebounced } from '@/common/buttons';
import { useActiveAccount, useAppConfig, useAuth } from '@/common/contexts';
import { useBusy } from '@/common/helpers';
import { Chevron } from '@/common/icons';
import { Spinner } from '@/common/loading';
import { settings } from '@/core/config';
import { presentKWError } from '@/core/errors';
import { t } from '@/core/i18n';
import { openURLExternal } from '@/core/links';
import { device } from '@/platform/device/device';
import { Divider } from './Divider';

/**
 * Computed once, when the module loads: version 2.3.0 with build number 45 gives `2.3.0 (45)`.
 */
const version = `${device.version} (${device.buildNumber})`;

export function SettingsScreen() {
  const { brand } = useAppConfig();
  const { data } = useActiveAccount();
  const { logOut } = useAuth();
  const [isLoggingOut, whileLoggingOut] = useBusy();
  const { navigate } = useNavigation();
  // Its length gates two rows: with missing data or an empty list neither shows, `Sync Data` needs
  // one account, and the row that leads to the account selection needs two, since a single account
  // leaves nothing to choose.
  const accounts = data?.accountsWithQD ?? [];

  // A brand's own privacy policy address takes precedence over the one in the settings, while the
  // help and about pages come from the settings for every brand. A failed log-out ends in the
  // `catch` and is presented as an error instead of becoming an unhandled rejection.
  return (
    <View style={brand.styles.settingsViewWrapper}>
      <ThemedStatusBar />
      <ThemedBackground withBackgroundImage={false}>
        <ScreenFrame screen="SettingsScreen">
          <BrandHeader
            useLogo={brand.useSettingsLogo}
            title={brand.settingsTitle}
            styleTitleView={brand.styles.header?.settingsTitleView}
            styleTitleText={brand.styles.header?.settingsTitleText}
          />
          <ScrollView>
            <View style={brand.styles.settingsMainMenuContainer}>
              <MainRow title={t('Profile')} onPress={() => navigate('Profile')} />
              <Divider variant="condensed" />
              {accounts.length > 0 && (
                <>
                  <MainRow title={t('Sync Data')} onPress={() => navigate('Wearables', {})} />
                  <Divider variant="condensed" />
                </>
              )}
              {brand.settingsShowHelp && (
                <MainRow
                  title={t('Help and Tutorials')}
                  leavesApp
                  onPress={() => openURLExternal(settings.urls.mobileAppSupport)}
                />
              )}
              <Divider variant="condensed" />
              {brand.settingsShowAbout && (
                <MainRow title={t('About Norvale')} leavesApp onPress={() => openURLExternal(settings.urls.about)} />
              )}
              {accounts.length > 1 && (
                <>
                  <Divider variant="condensed" />
                  <MainRow title={data?.account?.name ?? ''} onPress={() => navigate('AccountSelection')} />
                </>
              )}
            </View>
            <View style={styles.subMenu}>
              <SubRow
                title={t('Privacy Policy')}
                testID="privacy-policy"
                onPress={() => openURLExternal(brand.privacyPolicyUrl ?? settings.urls.privacy)}
              />
              <SubRow
                title={t('Log Out')}
                testID="logout"
                isBusy={isLoggingOut}
                onPress={() => whileLoggingOut(logOut).catch(presentKWError)}
              />
              <Text style={[styles.version, brand.styles.settingsVersionText]}>
                {t('Version {{version}}', { version })}
              </Text>
            </View>
          </ScrollView>
        </ScreenFrame>
      </ThemedBackground>
    </View>
  );
}

type RowProps = { title: string; onPress: () => void };

/**
 * `leavesApp` just puts an icon before the title, to mark a row that opens an external page. It
 * doesn't change what a tap does, so it has to be set to match `onPress`.
 */
function MainRow({ title, onPress, leavesApp }: RowProps & { leavesApp?: boolean }) {
  const { styles: brand } = useAppConfig().brand;
  return (
    <Touchable accessibilityRole="button" onPress={onPress} style={styles.mainRow}>
      {leavesApp && <BrandIconView name="navigate-away" width={20} color={BrandColors.text.main} />}
      <Text style={brand.settingsMainMenuItemText}>{title}</Text>
      <Chevron color={BrandColors.divider} style={brand.settingsMainMenuItemRightImage} />
    </Touchable>
  );
}

/**
 * While busy, the row is disabled, so a second tap can't start another log-out. The busy state is
 * reported to assistive technology through `accessibilityState`, which is why the spinner itself
 * is hidden from it.
 */
function SubRow({ title, testID, isBusy = false, onPress }: RowProps & { testID: string; isBusy?: boolean }) {
  const { styles: brand } = useAppConfig().brand;
  return (
    <TouchableOpacityDebounced
      accessibilityRole="button"
      accessibilityState={{ busy: isBusy }}
      disabled={isBusy}
      testID={tID(testID)}
      onPress={onPress}
      style={styles.subRow}
    >
      <Text style={brand.settingsSubMenuItemText}>{title}</Text>
      {isBusy && <Spinner size="small" aria-hidden />}
    </TouchableOpacityDebounced>
  );
}

/**
 * The rows have minimum heights rather than fixed ones, so that a wrapped title or a larger font
 * can make a row grow. `alignSelf` keeps a sub row as wide as its content instead of stretching it
 * across the menu.
 */
const styles = StyleSheet.create({
  mainRow: { flexDirection: 'row', alignItems: 'center', minHeight: 56, paddingVertical: 12, gap: 12 },
  subMenu: { paddingHorizontal: 32, paddingVertical: 8 },
  subRow: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48, alignSelf: 'flex-start' },
  version: { marginTop: 16 },
});
