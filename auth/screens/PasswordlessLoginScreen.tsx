/*
 * Signs someone in with a passcode from an e-mail. One expression supplies both the text in the
 * field and the value that is verified: the code from the route parameters if there is one,
 * otherwise what has been typed. The hook usePasscodeSignIn does the verification and returns the
 * banner and the busy state that the form shows, while the callback passed to it goes back one
 * screen.
 */
import KeyRound from 'lucide-react-native/icons/key-round';
import { useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { BigActionButton } from '@/common/buttons';
import type { ScreenProps } from '@/common/navigation';
import { AppColors, H3, P1 } from '@/common/theme';
import { Events } from '@/core/analytics';
import { convertToISONumber } from '@/core/format';
import { t } from '@/core/i18n';
import { SupportEmailType } from '@/core/support';
import { CredentialTextInput } from '../forms/CredentialTextInput';
import { FieldIcon } from '../forms/FieldIcon';
import { FormBanner } from '../forms/FormBanner';
import { FormScrollView } from '../forms/FormScrollView';
import { usePasscodeSignIn } from '../onboarding/usePasscodeSignIn';
import type { PasswordlessLoginParams } from '../routes';
import { useHelpInHeader } from '../support/SupportHeaderLink';

/**
 * Kept outside the component, so that every render hands useHelpInHeader the same object.
 */
const help = {
  emailType: SupportEmailType.LOGIN_HELP,
  emailSent: Events.auth.logInHelpEmail,
  testID: 'header-support-button',
};

export default function PasswordlessLoginScreen({ navigation, route }: ScreenProps<PasswordlessLoginParams>) {
  // A route can be opened without parameters; destructuring undefined would throw, hence the empty
  // object.
  const { username, challengeCode, hideUsername } = route.params ?? {};
  const [passcode, setPasscode] = useState('');
  const { banner, isVerifying, verify } = usePasscodeSignIn({ username, challengeCode }, () => navigation.goBack());
  const signIn = () => verify(challengeCode ?? passcode);

  useHelpInHeader(navigation, username, help);

  const passcodeText = t('passwordless-passcode-field', { defaultValue: 'Passcode' });
  // Also used as the button's testID, so a translation of this text changes the testID with it.
  const nextText = t('next-screen-action-button', { defaultValue: 'Next' });
  // The first paragraph names the user only if a username is there and hideUsername is not set.
  // Both wordings leave open whether an account exists. Typed text goes through convertToISONumber
  // before it reaches the state, so signIn never sees the raw input. A code from the route makes
  // the field read-only and keeps it from taking the focus.
  return (
    <View style={styles.fill}>
      {banner && <FormBanner {...banner} />}
      <FormScrollView>
        <StatusBar barStyle="dark-content" backgroundColor={AppColors.backgroundStatusBar} />
        <H3 role="heading">{t('Check your email')}</H3>
        <P1>
          {hideUsername || !username
            ? t('passwordless-login-sent-to-account-hidden-username', {
                defaultValue: 'A confirmation email will be sent if we were able to locate the email for your account.',
              })
            : t('passwordless-login-sent-to-account', {
                defaultValue:
                  'A confirmation email has been sent if we were able to locate an account linked to {{username}}.',
                username,
              })}
        </P1>
        <P1>
          {t('passwordless-passcode-timeout-instructions', {
            defaultValue:
              'Please note the passcode will expire in 5 minutes. You can enter the code here or click on the link in the email.',
          })}
        </P1>
        <CredentialTextInput
          label={passcodeText}
          value={challengeCode ?? passcode}
          onChangeText={(text) => setPasscode(convertToISONumber(text))}
          editable={!challengeCode}
          autoFocus={!challengeCode}
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={signIn}
          endAdornment={<FieldIcon icon={KeyRound} />}
        />
        <BigActionButton
          title={nextText}
          accessibilityLabel={t('sign-in-with-passcode', { defaultValue: 'Sign in with passcode' })}
          testID={nextText}
          loading={isVerifying}
          disabled={!passcode}
          onPress={signIn}
        />
      </FormScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, backgroundColor: AppColors.white },
});
