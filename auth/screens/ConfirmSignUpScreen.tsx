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
  const [code, setCode] = useState('');
  const isComplete = code.length >= shortestCode;
  const confirm = () => (isComplete ? confirmTypedCode(code) : undefined);

  useHelpInHeader(navigation, username, help);

  function openLogin() {
    if (fromScreen === 'Login' || fromScreen === 'RestoreSession') navigation.goBack();
    else navigation.push(...loginRoute());
  }

  const codeText = t('4a3c730761b63c339f86fa65b170aa6d', { defaultValue: 'Confirmation Code' });
  const confirmText = t('confirm-action-button', { defaultValue: 'Confirm' });
  return (
    <FormScrollView>
      <H3 role="heading" style={styles.text}>
        {email
          ? t('3653040937b4a584219121a6eed3ad16', { defaultValue: 'We have emailed you a verification link to:' })
          : t('7b80cb2d590d41fe743c6b5694d1f030', { defaultValue: 'We have emailed you a verification link' })}
      </H3>
      <H5 style={styles.text}>{email}</H5>
      <P1 style={styles.text}>
        {t('d3159d65741acaea05c13d01638c48c8', {
          defaultValue:
            'Tap the "Verify Email" link in the email we sent you to complete the sign up process. If you are viewing the email from another device you can enter the code contained in the email instead to complete your registration.',
        })}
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
        <P1 style={styles.text}>
          {t('e1787e0f9e773b074964c8199e362a88', { defaultValue: 'Be sure to check your junk or spam folder.' })}
        </P1>
        <ZQButton
          type={ZQButtonType.outlined}
          size={ZQButtonSize.md}
          title={t('900bf65ca8f689adddc4958d284c42c7', { defaultValue: 'Resend Link' })}
          testID="resend-button"
          onPress={resendOnRequest}
        />
        <P1 style={styles.text}>
          {t('295aefe185bbab3dfbf16415b5078dfa', { defaultValue: 'Already confirmed on a different device?' })}
        </P1>
        <ZQButton
          type={ZQButtonType.outlined}
          size={ZQButtonSize.md}
          title={t('99dea78007133396a7b8ed70578ac6ae', { defaultValue: 'Login' })}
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
