/*
 * Lets a new user finish signing up by typing the code from the verification e-mail, and offers to
 * resend the e-mail or to go to the login screen. useSignUpConfirmation receives the route params
 * and supplies the address, the busy flag and the confirm and resend actions, so the component
 * itself keeps nothing but the typed code. The keyboard's submit key and the button share one
 * confirm function.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BigActionButton, ZQButton, ZQButtonSize, ZQButtonType } from '@/common/buttons';
import { ValidatedTextInput } from '@/common/inputs';
import type { ScreenProps } from '@/common/navigation';
import { H3, H5, Margin, P1 } from '@/common/theme';
import { Events } from '@/core/analytics';
import { convertToISONumber } from '@/core/format';
import { t } from '@/core/i18n';
import { SupportEmailType } from '@/core/support';
import { FormScrollView } from '../forms/FormScrollView';
import { useSignUpConfirmation } from '../onboarding/useSignUpConfirmation';
import { type ConfirmSignUpParams, loginRoute } from '../routes';
import { useHelpInHeader } from '../support/SupportHeaderLink';

/**
 * A minimum rather than an exact length: five digits leave the button disabled, six or more enable
 * it.
 */
const shortestCode = 6;

const help = {
  emailType: SupportEmailType.CONFIRMATION_HELP,
  emailSent: Events.auth.confirmHelpEmail,
  testID: 'helpButton',
};

/** Waits for the code or link from the e-mail that verifies a new account's address. */
export default function ConfirmSignUpScreen({ navigation, route }: ScreenProps<ConfirmSignUpParams>) {
  const { username, fromScreen } = route.params ?? {};
  const { email, isBusy, confirmTypedCode, resendOnRequest } = useSignUpConfirmation(route.params ?? {});
  // Holds the output of convertToISONumber, not the raw text, so the length check below counts
  // converted characters.
  const [code, setCode] = useState('');
  const isComplete = code.length >= shortestCode;
  // The keyboard can submit while the button is disabled, so the length is tested here too. An
  // incomplete code does nothing, and the field stays as it is.
  const confirm = () => (isComplete ? confirmTypedCode(code) : undefined);

  useHelpInHeader(navigation, username, help);

  // When fromScreen is Login or RestoreSession, going back returns to the screen already in the
  // stack instead of piling a second login on top. With another value, or none, there is no such
  // screen to count on, so a login is pushed.
  function openLogin() {
    if (fromScreen === 'Login' || fromScreen === 'RestoreSession') navigation.goBack();
    else navigation.push(...loginRoute());
  }

  const codeText = t('Confirmation Code');
  const confirmText = t('confirm-action-button', { defaultValue: 'Confirm' });
  return (
    <FormScrollView>
      <H3 role="heading" style={styles.text}>
        {email ? t('We have emailed you a verification link to:') : t('We have emailed you a verification link')}
      </H3>
      <H5 style={styles.text}>{email}</H5>
      <P1 style={styles.text}>
        {t(
          'Tap the "Verify Email" link in the email we sent you to complete the sign up process. If you are viewing the email from another device you can enter the code contained in the email instead to complete your registration.',
        )}
      </P1>
      <ValidatedTextInput
        label={codeText}
        testID="confirmation-code-input"
        value={code}
        onChangeText={(text) => setCode(convertToISONumber(text))}
        keyboardType="numeric"
        textContentType="oneTimeCode"
        autoComplete="one-time-code"
        autoFocus
        submitBehavior="submit"
        onSubmitEditing={confirm}
      />
      <BigActionButton
        title={confirmText}
        accessibilityLabel={confirmText}
        testID="confirm-button"
        loading={isBusy}
        disabled={!isComplete}
        onPress={confirm}
      />
      <View style={styles.furtherHelp}>
        <P1 style={styles.text}>{t('Be sure to check your junk or spam folder.')}</P1>
        <ZQButton
          type={ZQButtonType.outlined}
          size={ZQButtonSize.md}
          title={t('Resend Link')}
          testID="resend-button"
          onPress={resendOnRequest}
        />
        <P1 style={styles.text}>{t('Already confirmed on a different device?')}</P1>
        <ZQButton
          type={ZQButtonType.outlined}
          size={ZQButtonSize.md}
          title={t('Login')}
          testID="back-to-login-button"
          onPress={openLogin}
        />
      </View>
    </FormScrollView>
  );
}

const styles = StyleSheet.create({
  text: { textAlign: 'center' },
  furtherHelp: { alignItems: 'center', gap: Margin.medium },
});
