/*
 * Holds the state of a sign-in form in one reducer and lays out the header, the fields and the
 * error banner. The inner form gets the values and dispatch, reports typing and progress as
 * actions, and receives the new state as props. The banner is outside the scroll view, so it stays
 * in place while the fields scroll, and it goes away when the next attempt starts.
 */
import { type ReactNode, useEffect, useReducer } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppColors } from '@/common/theme';
import { t } from '@/core/i18n';
import { FormBanner } from './FormBanner';
import { FormScrollView } from './FormScrollView';
import { SignInWithPasswordForm } from './SignInWithPasswordForm';
import { initialSignInForm, signInFormReducer } from './signInFormState';
import type { SignInCallbacks } from './usePasswordSignIn';

type Props = SignInCallbacks & {
  header?: ReactNode;
  initUsername?: string;
  onUsernameChange?: (username: string) => void;
  /** The name of this screen, passed on to the sign-up confirmation screen. */
  source: string;
  displayUsernameInput?: boolean;
};

export function SignInForm({ header, initUsername, onUsernameChange, ...props }: Props) {
  // initUsername only seeds the first state; a later change of the prop doesn't alter the field.
  // If it is left out, the username starts empty.
  const [form, dispatch] = useReducer(signInFormReducer, initUsername, initialSignInForm);
  // Runs after the first render too, so the parent hears the starting username before anything is
  // typed.
  useEffect(() => onUsernameChange?.(form.username), [onUsernameChange, form.username]);
  return (
    <View style={styles.fill}>
      {form.credentialsWereInvalid && (
        <FormBanner
          title={t('Invalid Credentials')}
          text={t('Please check your username/email address and password and try again.')}
        />
      )}
      <FormScrollView>
        {header}
        <SignInWithPasswordForm
          {...props}
          username={form.username}
          password={form.password}
          loading={form.loading}
          dispatch={dispatch}
        />
      </FormScrollView>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1, backgroundColor: AppColors.white } });
