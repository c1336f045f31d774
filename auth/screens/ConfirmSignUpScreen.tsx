import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BigActionButton, ZQButton, ZQButtonSize, ZQButtonType } from '@/common/buttons';
import type { ScreenProps } from '@/common/helpers/screenProps';
import { ValidatedTextInput } from '@/common/inputs';
import { H3, H5, Margin, P1 } from '@/common/theme';
import { Events } from '@/core/analytics';
import { isCodeInvalid, KWError, presentKWError } from '@/core/errors';
import { t } from '@/core/i18n';
import { errorClient } from '@/core/monitoring';
import { useAuthorizer } from '@/core/shared';
import { generateSupportEmail, SupportEmailType } from '@/core/support';
import { getPreferredLocales } from '@/core/units';
import { showAlert } from '@/platform/dialogs';
import { FormScrollView } from '../forms/FormScrollView';
import { useOnboardingContext } from '../onboarding/OnboardingContext';
import { type ConfirmSignUpParams, loginRoute } from '../routes';
import { useHelpInHeader } from '../support/SupportHeaderLink';

const shortestCode = 6;

const help = {
  emailType: SupportEmailType.CONFIRMATION_HELP,
  emailSent: Events.auth.confirmHelpEmail,
  testID: 'helpButton',
};

/** Waits for the code or the link of the e-mail that proves a new account's address. */
export default function ConfirmSignUpScreen({ navigation, route }: ScreenProps<ConfirmSignUpParams>) {
  const { username = '', password = '', email: knownEmail = '', resendAutomatically, fromScreen } = route.params ?? {};
  const onboarding = useOnboardingContext();
  const authorizer = useAuthorizer();
  const [code, setCode] = useState('');
  const [email, setEmail] = useState(knownEmail);
  const [isBusy, setIsBusy] = useState(false);
  const isRunning = useRef(false);
  const wasCodeInvalid = useRef(false);

  useHelpInHeader(navigation, username, help);

  const confirm = useCallback(
    async (confirmationCode: string) => {
      if (isRunning.current) return;
      isRunning.current = true;
      setIsBusy(true);
      try {
        await onboarding.confirmSignUp(confirmationCode, username);
        await onboarding.signInAndRedirect(username, password);
      } finally {
        isRunning.current = false;
        setIsBusy(false);
      }
    },
    [onboarding, username, password],
  );

  useEffect(() => {
    onboarding.addConfirmSignupLinkListener(confirm);
    return () => onboarding.removeConfirmSignupLinkListener(confirm);
  }, [onboarding, confirm]);

  const resend = useCallback(async () => {
    const address = await authorizer.resendConfirmation(username, { acceptLanguage: getPreferredLocales().join(', ') });
    setEmail(address ?? '');
    return address;
  }, [authorizer, username]);

  useEffect(() => {
    if (resendAutomatically) resend().catch(errorClient.notify);
  }, [resend, resendAutomatically]);

  async function confirmTypedCode() {
    if (code.length < shortestCode) return;
    try {
      await confirm(code);
    } catch (failure) {
      if (!isCodeInvalid(failure)) return presentKWError(new KWError(failure));
      presentInvalidCode(failure);
    }
  }

  function presentInvalidCode(failure: unknown) {
    const report = {
      text: t('4b1b4dc8cf38b3c64b1d657da8f5ac8c', { defaultValue: 'Report' }),
      onPress: () => generateSupportEmail(SupportEmailType.ERROR, { error: new KWError(failure) }),
    };
    showAlert(
      t('addea05447fd31f1100799a20fa72b9c', { defaultValue: 'Invalid Code' }),
      t('6cd287b1e7797478709cce8f3df1103f', {
        defaultValue:
          'Please check the code that you received in your email and try again. It may be in your junk/spam folder.\n\nOr you could tap on the blue "Verify Email" button contained in the email.',
      }),
      [
        ...(wasCodeInvalid.current ? [report] : []),
        { text: t('e0aa021e21dddbd6d8cecec71e9cf564', { defaultValue: 'OK' }) },
      ],
    );
    wasCodeInvalid.current = true;
  }

  async function resendOnRequest() {
    try {
      const address = await resend();
      showAlert(
        t('6e4ede1be62a1e725faae9ea42518836', { defaultValue: 'Link Sent' }),
        address
          ? t('f94fba843c2f0ca06b44a3078744a223', {
              defaultValue: 'A verification link was sent to {{email}}',
              email: address,
            })
          : t('78c09bd69fd433d9d424d5811fea9e55', {
              defaultValue: 'A verification link was sent to your email address',
            }),
        [{ text: t('dismiss-action-button', { defaultValue: 'Dismiss' }) }],
      );
    } catch (failure) {
      errorClient.notify(failure);
    }
  }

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
        onChangeText={setCode}
        keyboardType="numeric"
        textContentType="oneTimeCode"
        autoComplete="one-time-code"
        autoFocus
        onSubmitEditing={confirmTypedCode}
      />
      <BigActionButton
        title={confirmText}
        accessibilityLabel={confirmText}
        testID="confirm-button"
        loading={isBusy}
        disabled={code.length < shortestCode}
        onPress={confirmTypedCode}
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
