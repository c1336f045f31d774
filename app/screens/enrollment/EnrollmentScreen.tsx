import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { type EnrollmentParams, type PendingInvitation, useInvitations } from '@/auth';
import { BrandColors, LinkButtonBase, PrimaryButton, ScreenPadding, ThemedView, tID } from '@/common/brand';
import { useActiveAccount, useAppConfig, useHasConnection } from '@/common/contexts';
import { ActivityIndicatorView } from '@/common/loading';
import { closeScreen, type ScreenProps } from '@/common/navigation';
import { Analytics, Events } from '@/core/analytics';
import { isOutcomeUnknown, presentKWError } from '@/core/errors';
import { t } from '@/core/i18n';
import { errorClient } from '@/core/monitoring';
import { onboardingGuideRoute, useRefetchAppData } from '@/marketplace';

type Progress = 'invited' | 'accepting' | 'accepted' | 'done';

export default function EnrollmentScreen(props: ScreenProps<EnrollmentParams>) {
  const { navigation, route } = props;
  const invitation = route.params?.pendingInvitation;
  useEffect(() => {
    if (!invitation) closeScreen(navigation, route);
  }, [invitation, navigation, route]);
  // A link that is opened while this screen is focused replaces the invitation, and must not inherit its progress.
  return invitation ? <Enrollment key={invitation.id} {...props} invitation={invitation} /> : null;
}

/** Welcomes the invited user to the research project. */
function Enrollment({
  navigation,
  route,
  invitation,
}: ScreenProps<EnrollmentParams> & { invitation: PendingInvitation }) {
  const { acceptInvitation } = useInvitations();
  const { hasConnection } = useHasConnection();
  const { loading, data, error, refetch, joinAccount } = useActiveAccount();
  const { refetchAppData } = useRefetchAppData();
  const { enrollmentScreen, landingScreenPrimaryButton, landingScreenPrimaryButtonText } = useAppConfig().brand.styles;
  const [progress, setProgress] = useState<Progress>('invited');

  const isAccepting = progress === 'accepting';
  useEffect(() => {
    // Keep the user here, because leaving wouldn't cancel the request.
    if (isAccepting) return navigation.addListener('beforeRemove', (event) => event.preventDefault());
  }, [isAccepting, navigation]);

  const isReady = progress === 'accepted' && !loading && Boolean(data);
  useEffect(() => {
    if (!isReady) return;
    setProgress('done');
    refetchAppData().catch(errorClient.notify);
    // Replace this screen specifically: a pending consent screen may be above or below it in the stack.
    navigation.replace(...onboardingGuideRoute());
  }, [isReady, navigation, refetchAppData]);

  // The invitation is already accepted, so a retry only refetches the account.
  const accountFailed = progress === 'accepted' && Boolean(error);

  const enroll = async () => {
    setProgress('accepting');
    try {
      await acceptInvitation(invitation.id);
      void Analytics.track(Events.organization.inviteAccepted, {
        'Organization ID': invitation.account,
        'Organization Name': invitation.accountName,
      });
      joinAccount(invitation.account);
      setProgress('accepted');
    } catch (failure) {
      // The server may have accepted the invitation although the response was lost, so reload the accounts. The user
      // may not retry.
      if (hasConnection && isOutcomeUnknown(failure)) joinAccount(invitation.account);
      setProgress('invited');
      void presentKWError(failure);
    }
  };

  return (
    <ThemedView testID={tID('enrollment-screen-container')}>
      <ScrollView contentContainerStyle={styles.content}>
        <LinkButtonBase
          title={t('Cancel')}
          testID={tID('enrollment-cancel-button')}
          style={styles.cancel}
          textStyle={[styles.cancelText, enrollmentScreen?.cancelText]}
          disabled={progress !== 'invited'}
          onPress={() => closeScreen(navigation, route)}
        />
        <View style={styles.welcome}>
          <Text role="heading" style={[styles.heading, enrollmentScreen?.heading]}>
            {invitation.accountName}
          </Text>
          <Text style={[styles.text, enrollmentScreen?.text]}>
            {t('Welcome to the app! We invite you to explore the various tiles on the home screen.')}
          </Text>
        </View>
        <View style={styles.action}>
          {progress === 'invited' || accountFailed ? (
            <PrimaryButton
              title={t('Get Started')}
              testID={tID('enrollment-accept-button')}
              style={landingScreenPrimaryButton}
              textStyle={landingScreenPrimaryButtonText}
              onPress={accountFailed ? refetch : enroll}
            />
          ) : (
            <ActivityIndicatorView message={t('Enrolling in project')} />
          )}
        </View>
      </ScrollView>
    </ThemedView>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: ScreenPadding.standard },
  cancel: { alignSelf: 'flex-start', paddingVertical: 10 },
  cancelText: { fontSize: 16, color: BrandColors.palette.lapis },
  welcome: { flexGrow: 1, justifyContent: 'center', gap: 16 },
  // A minimum height, so that the layout doesn't jump when the button is replaced.
  action: { minHeight: 128, justifyContent: 'center' },
  heading: { fontSize: 28, fontWeight: '600', textAlign: 'center', color: BrandColors.text.dark },
  text: { fontSize: 18, lineHeight: 26, textAlign: 'center', color: BrandColors.text.main },
});
