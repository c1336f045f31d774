/*
 * Sets a new password with a code from the reset message and then signs the user in with it. The
 * code is typed by hand or comes from the e-mail's link through the route, which also decides the
 * instructions and the focus. Submitting runs from changePassword to resetAndSignIn, whose
 * resulting session status selects the next screen. Errors from both steps come together in
 * changePassword, which presents them.
 */
import { useRef, useState } from 'react';
import { BigActionButton } from '@/common/buttons';
import { ValidatedTextInput, type ValidatedTextInputHandle } from '@/common/inputs';
import type { ScreenProps } from '@/common/navigation';
import { H3, P1 } from '@/common/theme';
import { isCodeInvalid, KWError, presentKWError } from '@/core/errors';
import { convertToISONumber } from '@/core/format';
import { t } from '@/core/i18n';
import { useAuthorizer } from '@/core/session';
import { SupportType } from '@/core/support';
import { validatePassword, validateResetCode, validateUsernameOrEmail } from '@/core/validation';
import { authManager } from '@/platform/services/authentication';
import { CredentialTextInput } from '../forms/CredentialTextInput';
import { FormScrollView } from '../forms/FormScrollView';
import { PasswordInput } from '../forms/PasswordInput';
import { useCancelSignInOnLeave } from '../forms/useCancelSignInOnLeave';
import { navigateTo } from '../onboarding/navigationRef';
import { type PasswordResetParams, routeForSessionStatus } from '../routes';
import { signInDespite } from '../session/signIn';
import { useSupportInHeader } from '../support/SupportHeaderLink';

/** The e-mail's link often reopens this same screen, so the key remounts the form with the link's code. */
export default function PasswordResetScreen(props: ScreenProps<PasswordResetParams>) {
  // An unchanged code keeps the key, so typed input survives other renders. When the code goes
  // from undefined to 654321, React discards the old form, and the state of the new one starts
  // from 654321.
  return <PasswordReset key={props.route.params?.code} {...props} />;
}

/**
 * Holds a function, so that the word is translated at render time. A further type of delivery
 * needs its own entry here, since the text below calls the entry for the route's type.
 */
const ways = { email: () => t('email') };

function PasswordReset({ navigation, route }: ScreenProps<PasswordResetParams>) {
  const { username: typedUsername = '', type = 'email', code: codeOfLink } = route.params ?? {};
  // The previous screen passes on what was typed. If that isn't a valid user name, show the field so that the user can
  // correct it.
  const knownUsername = validateUsernameOrEmail(typedUsername.trim()) ? '' : typedUsername.trim();
  const authorizer = useAuthorizer();
  // Starts from the trimmed text even if it is invalid, so that the field shows what has to be
  // corrected. If it is valid the field is hidden, and this value is used as it stands.
  const [username, setUsername] = useState(typedUsername.trim());
  const [code, setCode] = useState(codeOfLink ?? '');
  const [password, setPassword] = useState('');
  const [isBusy, setIsBusy] = useState(false);
  const passwordInput = useRef<ValidatedTextInputHandle>(null);
  // The validators return something falsy for good input. The code merely has to be present here;
  // its format is checked by the field.
  const isReady =
    Boolean(code && password) && !validateUsernameOrEmail(username) && !validatePassword(password) && !isBusy;

  useSupportInHeader(navigation, SupportType.passwordReset, username);
  useCancelSignInOnLeave(isBusy);

  async function resetAndSignIn() {
    try {
      await authManager.attemptSignIn(() => authorizer.confirmPasswordReset(username, code, password));
    } catch (failure) {
      // The password may have been changed already, in which case a sign-in with it can work
      // although the code is rejected. The failure is passed along to signInDespite; other
      // failures go straight to the caller.
      if (isCodeInvalid(failure)) return signInDespite(failure, username, password);
      throw failure;
    }
    // Stays outside the try, so that a failed sign-in isn't examined as if the code had been
    // rejected.
    return authorizer.signIn(username, password);
  }

  async function changePassword() {
    // The user name field submits without the button, so readiness is tested again.
    if (!isReady) return;
    setIsBusy(true);
    try {
      navigateTo(routeForSessionStatus(await resetAndSignIn()));
    } catch (failure) {
      // The form stays mounted with its input, so the user can correct a field and try again.
      await presentKWError(new KWError(failure));
    } finally {
      setIsBusy(false);
    }
  }

  const codeText = t('Code');
  const passwordText = t('New Password');
  const buttonText = t('Change Password');
  // With a known user name the focus starts on the code, or on the password if a link has supplied
  // the code. An unknown user name gets a field that asks for the focus too.
  return (
    <FormScrollView>
      <H3 role="heading">{t('Check your email')}</H3>
      <P1>
        {codeOfLink
          ? t('Enter your new password in the form below.')
          : t(
              'If you have a valid account we have sent a password reset code by {{type}}. Enter it below to reset your password',
              { type: ways[type]() },
            )}
      </P1>
      {!knownUsername && (
        <CredentialTextInput
          label={t('Username or Email')}
          accessibilityLabel={t('username or email')}
          testID="passwordReset.username"
          value={username}
          onChangeText={setUsername}
          validate={validateUsernameOrEmail}
          autoFocus
          onSubmitEditing={changePassword}
        />
      )}
      <ValidatedTextInput
        label={codeText}
        testID="passwordReset.code"
        value={code}
        onChangeText={(text) => setCode(convertToISONumber(text))}
        validate={validateResetCode}
        trimmed
        keyboardType="numeric"
        textContentType="oneTimeCode"
        autoComplete="one-time-code"
        autoFocus={Boolean(knownUsername) && !codeOfLink}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => passwordInput.current?.focus()}
      />
      <PasswordInput
        ref={passwordInput}
        label={passwordText}
        testID="passwordReset.password"
        value={password}
        onChangeText={setPassword}
        validate={validatePassword}
        showRequirements
        autoFocus={Boolean(codeOfLink)}
        returnKeyType="next"
        submitBehavior="submit"
      />
      <BigActionButton
        title={buttonText}
        accessibilityLabel={buttonText}
        testID="passwordReset.changePassword"
        loading={isBusy}
        disabled={!isReady}
        onPress={changePassword}
      />
    </FormScrollView>
  );
}
