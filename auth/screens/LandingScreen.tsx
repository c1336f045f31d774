/*
 * Draws a branded welcome screen whose actions depend on the pending invitation context. While an
 * invitation is being validated it shows a progress message. With an invitation and its evc,
 * creating a password is the main action and signing in the secondary one; otherwise signing in is
 * the main action, above a notice that access needs an invitation. Texts, picture and button
 * styles follow the app's brand configuration.
 */
import { StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { BrandPicture, LinkButtonBase, PrimaryButton, ThemedBackground, ThemedStatusBar, tID } from '@/common/brand';
import { useAppConfig } from '@/common/contexts';
import { ActivityIndicatorView } from '@/common/loading';
import type { ScreenProps } from '@/common/navigation';
import { t } from '@/core/i18n';
import { usePendingInvitation } from '../invitations/PendingInvitationContext';
import { inviteCodeSignUpRoute, loginRoute } from '../routes';

export function LandingScreen({ navigation }: ScreenProps) {
  // The welcome text needs just the invitation, but the button to create a password needs evc as
  // well, since the sign-up route carries both. An invitation without evc therefore gets the
  // welcome text together with the plain sign-in button.
  const { evc, pendingInvitation, validatingEVC } = usePendingInvitation();
  const { brand } = useAppConfig();
  // Until validation ends it isn't known which set of buttons applies, so neither is shown. The
  // return must stay below the hooks, because React requires the same hooks in the same order on
  // each render.
  if (validatingEVC) return <ActivityIndicatorView message={t('Validating invitation')} />;

  // Shared by both layouts: spread into a link button beside an invitation and into the primary
  // button without one. Title, test ID and handlers thus stay the same, and only the styling
  // differs.
  const signIn = {
    title: t('Sign In'),
    testID: tID('landing-log-in-button'),
    onPress: () => navigation.navigate(...loginRoute()),
    // A long press leads to the same place as a tap.
    onLongPress: () => navigation.navigate(...loginRoute()),
  };
  return (
    <ThemedBackground>
      <ThemedStatusBar />
      <SafeAreaView edges={['top', 'left', 'right']} style={styles.fill}>
        <View style={[styles.wrapper, brand.styles.landingScreenWrapper]}>
          <View style={styles.welcome}>
            <BrandPicture
              logo="landing-screen"
              style={brand.styles.landingScreenImage}
              resizeMode="contain"
              accessibilityLabel={t('logo')}
              testID={tID('logo')}
            />
            {brand.useLandingScreenAppName && (
              <Text role="heading" style={brand.styles.landingScreenTitle}>
                {brand.appName}
              </Text>
            )}
            {pendingInvitation && (
              <View>
                <Text
                  role="heading"
                  style={brand.styles.landingScreenTitle}
                  testID={tID('landing.pending-invite-welcome-header')}
                >
                  {t('Almost there...')}
                </Text>
                <Text
                  style={[styles.text, brand.styles.landingScreenText]}
                  testID={tID('landing.pending-invite-welcome')}
                >
                  {t('Create a password to finish setting up your account.')}
                </Text>
              </View>
            )}
          </View>
          {pendingInvitation && evc ? (
            <>
              <PrimaryButton
                title={t('Create Password')}
                style={brand.styles.landingScreenPrimaryButton}
                textStyle={brand.styles.landingScreenPrimaryButtonText}
                testID={tID('landing-sign-up-button')}
                onPress={() => navigation.navigate(...inviteCodeSignUpRoute({ invitation: pendingInvitation, evc }))}
              />
              <Text
                style={[styles.hidden, brand.styles.landingScreenHelperText]}
                testID={tID('landing.pending-invite-sign-in-helper')}
              >
                {t('Already have an account?')}
              </Text>
              <LinkButtonBase
                {...signIn}
                style={brand.styles.landingScreenSecondaryButton}
                textStyle={brand.styles.landingScreenSecondaryButtonText}
              />
            </>
          ) : (
            <>
              <PrimaryButton
                {...signIn}
                style={brand.styles.landingScreenPrimaryButton}
                textStyle={brand.styles.landingScreenPrimaryButtonText}
              />
              <Text style={[styles.text, brand.styles.landingScreenText]} testID={tID('landing.invite-only-text')}>
                {t('Invitation required for app access')}
              </Text>
            </>
          )}
        </View>
      </SafeAreaView>
    </ThemedBackground>
  );
}

/**
 * Defaults that a brand can override: in the style arrays above the brand's entry comes last, and
 * React Native lets the later entry win. The text about already having an account, for example,
 * takes up no space unless landingScreenHelperText sets another display value.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  wrapper: { width: '100%', maxWidth: 480, alignSelf: 'center' },
  welcome: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 40 },
  text: { marginTop: 16 },
  hidden: { display: 'none' },
});
