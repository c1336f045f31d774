/*
 * Asks the user to set up the wearable that the project requires, and offers two ways on. One
 * button opens the wearable settings for the required type, and the other clears the requirement,
 * after which HomeScreen shows the tiles. The name, the type and the clearing come from the same
 * provider that HomeScreen asks whether a wearable is missing.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useRequiredWearables } from '@/app/providers/RequiredWearablesProvider';
import { BrandColors, PrimaryButton, ScreenPadding, SecondaryButton, ThemedView } from '@/common/brand';
import { useAppConfig } from '@/common/contexts';
import { t } from '@/core/i18n';

/** Shown instead of the tiles when the project requires a wearable that isn't set up. */
export function MissingWearablesScreen() {
  const { navigate } = useNavigation();
  const { appName, components } = useAppConfig().brand;
  // The default name applies when the provider gives none, as for the required type 'shealth',
  // which is shown as 'Health Kit'. The type has no default and is passed on as it is.
  const { requiredName = 'Health Kit', requiredType, clearMissingWearable } = useRequiredWearables();
  const brand = components.MissingWearablesScreen ?? {};
  // The brand keeps the gradient among the button's styles, but the button takes it as a separate
  // prop with a list of colours. It is split off here, and a brand without a gradient passes
  // undefined.
  const { gradient: confirmGradient, ...confirmStyle } = brand.confirmButton ?? {};
  const { gradient: skipGradient, ...skipStyle } = brand.skipButton ?? {};
  const setUp = t('Take me there');
  const skip = t('Skip for now');
  // The settings screen is addressed through its parents, from 'app' to the tab to 'Wearables'.
  // With initial: false the tab's first screen is placed beneath it, so going back leads there.
  return (
    <ThemedView>
      <ScrollView contentContainerStyle={styles.content}>
        <View>
          <Text role="heading" style={[styles.header, brand.header]}>
            {t('Welcome')}
          </Text>
          <Text style={[styles.subHeader, brand.subHeader]}>{t('to {{appName}}', { appName })}</Text>
        </View>
        <View>
          <Text role="heading" style={[styles.header, brand.header]}>
            {t('Device Required..')}
          </Text>
          <Text style={[styles.text, brand.content]}>{t("Let's set up data syncing for:")}</Text>
          <Text style={[styles.deviceName, brand.deviceName]}>{requiredName}</Text>
          <View style={styles.buttons}>
            <PrimaryButton
              title={setUp}
              accessibilityLabel={setUp}
              style={confirmStyle}
              gradientProps={confirmGradient && { colors: [confirmGradient.start, confirmGradient.end] }}
              onPress={() =>
                navigate('app', {
                  screen: 'SettingsTab',
                  params: { screen: 'Wearables', initial: false, params: { ehrType: requiredType } },
                })
              }
            />
            <SecondaryButton
              title={skip}
              accessibilityLabel={skip}
              style={skipStyle}
              textStyle={styles.skip}
              gradientProps={skipGradient && { colors: [skipGradient.start, skipGradient.end] }}
              onPress={clearMissingWearable}
            />
          </View>
        </View>
      </ScrollView>
    </ThemedView>
  );
}

/**
 * Shared by the four text styles below. The brand's own style comes later in each style array, so
 * a brand can override it.
 */
const color = BrandColors.white;
const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'space-between', padding: ScreenPadding.standard },
  header: { color, fontSize: 34, fontWeight: '600' },
  subHeader: { color, fontSize: 18, lineHeight: 26 },
  text: { color, fontSize: 18, lineHeight: 26, marginTop: 12 },
  deviceName: { color, fontSize: 24, fontWeight: '500', marginTop: 4 },
  buttons: { gap: 16, marginTop: 28 },
  // The default colour would make the button look disabled.
  skip: { color: BrandColors.text.dark },
});
