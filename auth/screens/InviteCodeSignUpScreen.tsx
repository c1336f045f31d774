/*
 * Creates an account for an invited person and signs them in. The invitation and its evc come from
 * the route, the sign-up call from the pending invitation context, and the password from the form.
 * A confirmed sign-up hands its tokens to the identity provider sign-in, an unconfirmed one shows
 * an error, and an account that already exists leads to a sign-in with the same password. The busy
 * flag guards against a second submission and swaps the button for a progress message.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { BrandColors, PrimaryButton, ScreenPadding, ThemedView, tID } from '@/common/brand';
import { useAppConfig } from '@/common/contexts';
import { KeyboardAvoidingScroll, ValidatedTextInput } from '@/common/inputs';
import { ActivityIndicatorView } from '@/common/loading';
import type { ScreenProps } from '@/common/navigation';
import { Margin } from '@/common/theme';
import { Analytics, Events } from '@/core/analytics';
import { errorWithInfo, isAccountTaken, presentKWError } from '@/core/errors';
import { t } from '@/core/i18n';
import { validatePassword } from '@/core/validation';
import { uuidV4 } from '@/platform/device/crypto';
import { authManager } from '@/platform/services/authentication';
import { PasswordInput } from '../forms/PasswordInput';
import { useCancelSignInOnLeave } from '../forms/useCancelSignInOnLeave';
import { usePendingInvitation } from '../invitations/PendingInvitationContext';
import type { InviteCodeSignUpParams } from '../routes';
import { signInDespite, signInWithIdentityProvider } from '../session/signIn';

/**
 * The invitee chooses only a password: the e-mail address comes from the invitation, and the user name is generated.
 */
export default function InviteCodeSignUpScreen({ route }: ScreenProps<InviteCodeSignUpParams>) {
  const { invitation, evc } = route.params ?? {};
  const { evcSignup } = usePendingInvitation();
  const { styles: brand } = useAppConfig().brand;
  const [password, setPassword] = useState('');
  const [isBusy, setIsBusy] = useState(false);
  // The hook is told whether an attempt is in progress, so the flag has to cover the whole of
  // signUp.
  useCancelSignInOnLeave(isBusy);

  async function signUp() {
    // The password field can submit without the button, so its conditions are repeated here along
    // with the rest. Nothing is sent, and no event recorded, unless the password is valid and both
    // route params are present.
    if (isBusy || !password || validatePassword(password) || !invitation || !evc) return;
    setIsBusy(true);
    try {
      void Analytics.track(Events.auth.signUp, { Source: 'Email' });
      // Keeps the first 7 hexadecimal digits of a random UUID: one that starts with 3f2a9c1e gives
      // the name 3f2a9c1.
      const username = uuidV4().replaceAll('-', '').slice(0, 7);
      const { userConfirmed, accessToken, refreshToken, idToken } = await authManager.attemptSignIn(() =>
        evcSignup(invitation, evc, username, password),
      );
      // Recorded for an unconfirmed account too; evcSuccess tells the two outcomes apart.
      void Analytics.track(Events.auth.signUpCompleted, { Source: 'Email', evcSuccess: userConfirmed });
      // The tokens are used only when the account is confirmed. Otherwise nobody is signed in, and
      // the message sends the user to the confirmation e-mail. Note that idToken is passed on
      // under the name identityToken.
      if (userConfirmed)
        await signInWithIdentityProvider(undefined, { accessToken, refreshToken, identityToken: idToken });
      else void presentKWError(unconfirmedError());
    } catch (failure) {
      // If the account exists already, the invited address and the password just typed may still
      // open it. That sign-in needs its own catch, because an error thrown inside this block would
      // not come back to it and would leave signUp as an unhandled rejection.
      if (isAccountTaken(failure)) await signInDespite(failure, invitation.email, password).catch(presentKWError);
      else await presentKWError(failure);
    } finally {
      // Runs after success and failure alike, so the button returns. The guard at the top returns
      // before the try, so an ignored second submission can't clear the flag of the first.
      setIsBusy(false);
    }
  }

  const emailText = t('Email Address');
  const passwordText = t('Password');
  const buttonText = t('Set Password');
  return (
    <ThemedView>
      <KeyboardAvoidingScroll contentContainerStyle={styles.content}>
        <Text
          style={[styles.instruction, brand.evcSignUpScreen?.evcSignUpScreenText]}
          testID={tID('landing.pending-invite-welcome')}
        >
          {t('Please set a password to continue.')}
        </Text>
        <ValidatedTextInput
          placeholder={emailText}
          accessibilityLabel={emailText}
          testID={tID(emailText)}
          style={styles.email}
          value={invitation?.email}
          editable={false}
        />
        <View style={styles.password}>
          <PasswordInput
            placeholder={passwordText}
            accessibilityLabel={passwordText}
            testID={tID(passwordText)}
            value={password}
            onChangeText={setPassword}
            showRequirements
            autoFocus
            returnKeyType="send"
            submitBehavior="submit"
            onSubmitEditing={signUp}
          />
        </View>
        <View style={styles.action}>
          {isBusy ? (
            <ActivityIndicatorView message={t('Saving signup information')} />
          ) : (
            <PrimaryButton
              title={buttonText}
              accessibilityLabel={buttonText}
              testID={tID(buttonText)}
              style={brand.landingScreenPrimaryButton}
              textStyle={brand.landingScreenPrimaryButtonText}
              disabled={Boolean(validatePassword(password))}
              onPress={signUp}
            />
          )}
        </View>
      </KeyboardAvoidingScroll>
    </ThemedView>
  );
}

/**
 * A function rather than a constant, so that the texts are translated when the error is needed and
 * not when the module loads.
 */
const unconfirmedError = () =>
  errorWithInfo(Object.assign(new Error('signup incomplete'), { name: 'Signup Display Error' }), {
    title: t('Error Confirming User Signup'),
    description: t(
      'There was a problem confirming your user signup. A confirmation email has been sent. Please follow the instructions in that email, then login to this app.',
    ),
  });

const styles = StyleSheet.create({
  content: { paddingHorizontal: ScreenPadding.standard, paddingBottom: ScreenPadding.standard },
  instruction: { marginVertical: Margin.large, fontSize: 18, fontWeight: '300', textAlign: 'center' },
  email: { color: BrandColors.text.disabled },
  password: { marginVertical: Margin.large },
  // A fixed height, so that the layout doesn't jump when the button is replaced.
  action: { height: 128 },
});
