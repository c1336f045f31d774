/*
 * Takes a user name or e-mail address, requests a password reset message for it and moves on to
 * the reset screen with what was typed. Submitting goes through the validity check, then the
 * mistype check, which is handed the request as a callback. Someone who already has a code skips
 * all of that and opens the reset screen directly.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { BigActionButton, ZQButton, ZQButtonSize, ZQButtonType } from '@/common/buttons';
import type { ScreenProps } from '@/common/navigation';
import { H3, Margin, P1, textStyles } from '@/common/theme';
import { t, upperCase } from '@/core/i18n';
import { errorClient } from '@/core/monitoring';
import { useAuthorizer } from '@/core/session';
import { SupportType } from '@/core/support';
import { getPreferredLocales } from '@/core/units';
import { alertIfSuspectedEmailMistype, validateUsernameOrEmail } from '@/core/validation';
import { device } from '@/platform/device/device';
import { CredentialTextInput } from '../forms/CredentialTextInput';
import { FormScrollView } from '../forms/FormScrollView';
import { passwordResetRoute } from '../routes';
import { useSupportInHeader } from '../support/SupportHeaderLink';

export default function ForgotPasswordScreen({ navigation }: ScreenProps) {
  const authorizer = useAuthorizer();
  const [username, setUsername] = useState('');
  const [isBusy, setIsBusy] = useState(false);
  // The validator returns something truthy for bad input, hence the negation. Being busy also
  // counts as not ready, which blocks a second request while the first is running.
  const isReady = !validateUsernameOrEmail(username) && !isBusy;
  const usernameText = t('Username or Email');

  useSupportInHeader(navigation, SupportType.forgotPassword, username);

  // The button for an existing code calls this without validation, so the user name may be
  // malformed here. The reset screen validates it again and shows a field to correct it.
  const openReset = () => navigation.push(...passwordResetRoute({ username, type: 'email' }));

  async function requestCode() {
    setIsBusy(true);
    try {
      // The preferred locales become one header-style list: 'de-DE' and 'en-US' are sent as
      // 'de-DE, en-US'.
      await authorizer.forgotPassword(username, { acceptLanguage: getPreferredLocales().join(', ') });
    } catch (failure) {
      // Goes to monitoring alone; the user sees no sign of it.
      errorClient.notify(failure);
    }
    // Continue after a failure too, or the screen would reveal who has an account.
    if (navigation.isFocused()) openReset();
    // A pushed screen leaves this one mounted underneath, so the flag has to be cleared for the
    // form to work when the user comes back.
    setIsBusy(false);
  }

  // The keyboard's submit key ends up here as well, so readiness can't be left to the disabled
  // button.
  const submit = () => (isReady ? alertIfSuspectedEmailMistype(username, requestCode) : undefined);

  return (
    <FormScrollView>
      <H3 role="heading">{t('Having Trouble?')}</H3>
      <P1>{t('Enter your username or email below and we will send a message to reset your password.')}</P1>
      <P1>
        <Text style={textStyles.bold}>{t('note-title', { defaultValue: 'Note: ' }).trim()}</Text>{' '}
        {device.os === 'ios'
          ? t(
              'If you have previously signed up with Facebook or Apple you will need to go back to the previous screen to log in with that method. You cannot reset your password here.',
            )
          : t(
              'If you have previously signed up with Facebook you will need to go back to the previous screen to log in with that method. You cannot reset your password here.',
            )}
      </P1>
      <CredentialTextInput
        label={usernameText}
        testID="username"
        value={username}
        onChangeText={setUsername}
        validate={validateUsernameOrEmail}
        autoFocus
        onSubmitEditing={submit}
      />
      <ZQButton
        type={ZQButtonType.outlined}
        size={ZQButtonSize.lg}
        title={t('Already have a code?')}
        accessibilityLabel={t('go to Reset My Password')}
        style={styles.firstButton}
        onPress={openReset}
      />
      <BigActionButton
        title={upperCase(t('Reset My Password'))}
        accessibilityLabel={t('reset')}
        testID="reset"
        style={styles.mainButton}
        loading={isBusy}
        disabled={!isReady}
        onPress={submit}
      />
    </FormScrollView>
  );
}

const styles = StyleSheet.create({ firstButton: { marginTop: Margin.half }, mainButton: { marginTop: 0 } });
