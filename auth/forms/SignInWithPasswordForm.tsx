/*
 * Renders the username and password fields, the sign-in button and the button for a forgotten
 * password. Typing goes out through dispatch and comes back as props, so no field value is kept
 * here. The button and the return key of the password field share one completeness check and one
 * sign-in function.
 */
import UserRound from 'lucide-react-native/icons/user-round';
import { type Dispatch, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { BigActionButton } from '@/common/buttons';
import type { ValidatedTextInputHandle } from '@/common/inputs';
import { Margin } from '@/common/theme';
import { t } from '@/core/i18n';
import { validatePassword, validateUsernameOrEmail } from '@/core/validation';
import { CredentialTextInput } from './CredentialTextInput';
import { FieldIcon } from './FieldIcon';
import { ForgotPasswordButton } from './ForgotPasswordButton';
import { PasswordInput } from './PasswordInput';
import type { SignInFormAction } from './signInFormState';
import { type SignInCallbacks, usePasswordSignIn } from './usePasswordSignIn';

type Props = SignInCallbacks & {
  username: string;
  password: string;
  loading: boolean;
  dispatch: Dispatch<SignInFormAction>;
  source: string;
  displayUsernameInput?: boolean;
};

/**
 * With the username field hidden, the password field takes the first focus. The username must then
 * already be in the props, since the form can't be submitted without one.
 */
export function SignInWithPasswordForm({ displayUsernameInput = true, ...form }: Props) {
  const { username, password, loading, dispatch } = form;
  // Does nothing while loading is true. That matters for the return key, because isComplete
  // doesn't look at loading.
  const signIn = usePasswordSignIn(form);
  // Lets the return key in the username field move on to the password. There, submitBehavior
  // "submit" sends the event without blurring the field first, so the focus passes straight from
  // one to the other.
  const passwordInput = useRef<ValidatedTextInputHandle>(null);
  // The validators return something falsy for valid input, hence the negations. Empty fields are
  // ruled out separately: with the username "jo" and no password, the first part is already false
  // and no validator runs.
  const isComplete = Boolean(username && password) && !validateUsernameOrEmail(username) && !validatePassword(password);
  const signInText = t('Sign In');
  const passwordText = t('Password');
  return (
    <>
      {displayUsernameInput && (
        <CredentialTextInput
          label={t('Username or Email')}
          accessibilityLabel={t('Username')}
          testID="Username"
          value={username}
          onChangeText={(text: string) => dispatch({ type: 'setUsername', username: text })}
          validate={validateUsernameOrEmail}
          autoFocus
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => passwordInput.current?.focus()}
          endAdornment={<FieldIcon icon={UserRound} />}
        />
      )}
      <PasswordInput
        ref={passwordInput}
        label={passwordText}
        testID="Password"
        value={password}
        onChangeText={(text: string) => dispatch({ type: 'setPassword', password: text })}
        validate={validatePassword}
        autoFocus={!displayUsernameInput}
        submitBehavior="submit"
        onSubmitEditing={isComplete ? signIn : undefined}
      />
      <BigActionButton
        title={signInText}
        accessibilityLabel={signInText}
        testID={signInText}
        style={styles.button}
        loading={loading}
        disabled={!isComplete}
        onPress={signIn}
      />
      <ForgotPasswordButton />
    </>
  );
}

const styles = StyleSheet.create({
  button: { marginTop: Margin.half, marginBottom: 0 },
});
