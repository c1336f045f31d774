/*
 * Draws the settings menu: main rows for the profile, data sync, help pages and account choice,
 * then smaller rows for the privacy policy and logging out, and the app version. Which main rows
 * appear depends on the number of accounts and on flags of the brand, which also supplies many of
 * the styles. The rows only pass on a press, so what it does is decided in SettingsScreen, which
 * navigates, opens a web page or logs out. SettingsFrame keeps the content clear of the display's
 * edges when no header is shown.
 */
import { useNavigation } from '@react-navigation/native';
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { type ReactNode, useRef } from 'react';
import { I18nManager, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { BrandColors, BrandHeader, BrandIconView, ThemedBackground, ThemedStatusBar, tID } from '@/common/brand';
import { useActiveAccount, useAppConfig, useAuth } from '@/common/contexts';
import { settings } from '@/core/config';
import { presentKWError } from '@/core/errors';
import { t } from '@/core/i18n';
import { errorClient } from '@/core/monitoring';
import { device } from '@/platform/device';
import { openAddress } from '@/platform/links';
import { Divider } from './Divider';

/**
 * Put together once when the module loads. Version 2.1 with build 340 would read "2.1 (340)".
 */
const version = `${device.version} (${device.buildNumber})`;

/**
 * Returns nothing, so a caller can neither wait for the page nor see it fail. A rejected open is
 * reported to the error client, without a message to the user from here.
 */
const openPage = (address: string) => {
  openAddress(address).catch((error) => errorClient.notify(error));
};

export function SettingsScreen() {
  const { brand } = useAppConfig();
  const { data } = useActiveAccount();
  const { logOut } = useAuth();
  const { navigate } = useNavigation();
  // While the account data is missing this counts as no accounts, so the rows that depend on
  // accounts stay hidden until it arrives.
  const accounts = data?.accountsWithQD ?? [];
  // A ref rather than state, because noting the time of a press must not cause a render. The
  // initial 0 lies so far in the past that the first press gets through.
  const privacyOpened = useRef(0);

  // Drops a press that comes less than 750 ms after the previous one, so a double tap opens the
  // page once. The time is stored for dropped presses too, which restarts the wait: of presses at
  // 0, 500, 1000 and 1800 ms, only the first and the last open the page.
  const openPrivacyPolicy = () => {
    const burst = Date.now() - privacyOpened.current < 750;
    privacyOpened.current = Date.now();
    // The general address is used only when the brand's own is null or undefined.
    if (!burst) openPage(brand.privacyPolicyUrl ?? settings.urls.privacy);
  };
  const signOut = () =>
    logOut().catch((error) => {
      // Reported first and then shown, so that the user learns that the log-out didn't go through.
      errorClient.notify(error);
      return presentKWError(error);
    });

  return (
    <View style={brand.styles.settingsViewWrapper}>
      <ThemedStatusBar />
      <ThemedBackground withBackgroundImage={false}>
        <SettingsFrame>
          <BrandHeader
            useLogo={brand.useSettingsLogo}
            title={brand.settingsTitle}
            styleTitleView={brand.styles.header?.settingsTitleView}
            styleTitleText={brand.styles.header?.settingsTitleText}
          />
          <ScrollView>
            <View style={brand.styles.settingsMainMenuContainer}>
              <MainRow
                title={t('cce99c598cfdb9773ab041d54c3d973a', { defaultValue: 'Profile' })}
                onPress={() => navigate('Profile')}
              />
              <Divider variant="condensed" />
              {accounts.length > 0 && (
                <>
                  <MainRow
                    title={t('cecf5a648830294a9e56aa8b81379ba3', { defaultValue: 'Sync Data' })}
                    onPress={() => navigate('Wearables', {})}
                  />
                  <Divider variant="condensed" />
                </>
              )}
              {brand.settingsShowHelp && (
                <MainRow
                  title={t('58b9512a9a538762ed510eed0b41eff4', { defaultValue: 'Help and Tutorials' })}
                  leavesApp
                  onPress={() => openPage(settings.urls.mobileAppSupport)}
                />
              )}
              <Divider variant="condensed" />
              {brand.settingsShowAbout && (
                <MainRow
                  title={t('c20e395fb2d9983febedb3e82a808b3e', { defaultValue: 'About Norvale' })}
                  leavesApp
                  onPress={() => openPage(settings.urls.about)}
                />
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
                title={t('fa2ead697d9998cbc65c81384e6533d5', { defaultValue: 'Privacy Policy' })}
                testID="privacy-policy"
                onPress={openPrivacyPolicy}
              />
              <SubRow
                title={t('b0c2b25b3312c7a32d7aa9d701b6ae1d', { defaultValue: 'Log Out' })}
                testID="logout"
                onPress={signOut}
              />
              <Text style={[styles.version, brand.styles.settingsVersionText]}>
                {t('5e12a26fd64792c6798e5fa9580e2e3f', { defaultValue: 'Version {{version}}', version })}
              </Text>
            </View>
          </ScrollView>
        </SettingsFrame>
      </ThemedBackground>
    </View>
  );
}

function SettingsFrame({ children }: { children: ReactNode }) {
  const { components } = useAppConfig().brand;
  // The settings screen's own option decides, and the stack's default counts only when that option
  // is null or undefined. An explicit false therefore wins over a default of true.
  const headerShown =
    components.SettingsScreen?.options?.headerShown ?? components.StackScreen?.defaultProps?.options?.headerShown;
  // A header already covers the top inset, so adding the safe area as well would leave a gap below
  // it. The bottom edge is padded in neither case.
  if (headerShown) return <View style={styles.fill}>{children}</View>;
  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={styles.fill}>
      {children}
    </SafeAreaView>
  );
}

type RowProps = { title: string; onPress: () => void };

/**
 * Points to the end of the line, which is the left in a right-to-left layout. The direction is
 * read once at load, so a later change shows only after a reload.
 */
const Chevron = I18nManager.isRTL ? ChevronLeft : ChevronRight;

/**
 * The leavesApp flag only adds the icon in front of the title. Leaving the app is up to the
 * onPress that the caller passes.
 */
function MainRow({ title, onPress, leavesApp }: RowProps & { leavesApp?: boolean }) {
  const { styles: brand } = useAppConfig().brand;
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.mainRow, pressed && styles.pressed]}
    >
      {leavesApp && <BrandIconView name="navigate-away" width={20} color={BrandColors.text.main} />}
      <Text style={brand.settingsMainMenuItemText}>{title}</Text>
      <View style={brand.settingsMainMenuItemRightImage}>
        <Chevron color={BrandColors.divider} size={20} />
      </View>
    </Pressable>
  );
}

/**
 * Unlike a main row, this one is only as wide as its text, because its style aligns it to the
 * start. A press beside the text does nothing.
 */
function SubRow({ title, testID, onPress }: RowProps & { testID: string }) {
  const { styles: brand } = useAppConfig().brand;
  return (
    <Pressable
      accessibilityRole="button"
      testID={tID(testID)}
      onPress={onPress}
      style={({ pressed }) => [styles.subRow, pressed && styles.pressed]}
    >
      <Text style={brand.settingsSubMenuItemText}>{title}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  pressed: { opacity: 0.6 },
  mainRow: { flexDirection: 'row', alignItems: 'center', minHeight: 56, gap: 12 },
  subMenu: { paddingHorizontal: 32, paddingVertical: 8 },
  subRow: { minHeight: 48, justifyContent: 'center', alignSelf: 'flex-start' },
  version: { marginTop: 16 },
});
