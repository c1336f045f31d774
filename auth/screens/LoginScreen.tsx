/*
 * Puts a heading, a support link and analytics around the sign-in form. The form owns the input
 * and reports the user name upwards, so that the support link knows it. One event is recorded
 * before the sign-in and another after it has succeeded.
 */
import { useState } from 'react';
import { StatusBar, StyleSheet } from 'react-native';
import type { ScreenProps } from '@/common/navigation';
import { H3, Margin } from '@/common/theme';
import { Analytics, Events } from '@/core/analytics';
import { t } from '@/core/i18n';
import { AuthState } from '@/core/store';
import { SupportType } from '@/core/support';
import { SignInForm } from '../forms/SignInForm';
import type { LoginParams } from '../routes';
import { useSupportInHeader } from '../support/SupportHeaderLink';

const signInSource = { Source: 'Username' };

export function LoginScreen({ navigation, route }: ScreenProps<LoginParams>) {
  // A copy for the support link alone; it isn't fed back into the form.
  const [username, setUsername] = useState('');
  useSupportInHeader(navigation, SupportType.logIn, username);
  return (
    <SignInForm
      // Remount with the new user name if a confirmation link arrives while this screen is open.
      key={route.params?.username}
      initUsername={route.params?.username}
      onUsernameChange={setUsername}
      source="Login"
      header={
        <>
          <StatusBar barStyle="dark-content" />
          <H3 role="heading" style={styles.heading}>
            {t('Sign in with your username or email address')}
          </H3>
        </>
      }
      beforeSignIn={() => void Analytics.track(Events.auth.signIn, signInSource)}
      afterSignIn={({ state }) => {
        // The callback receives the resulting session status, which may be something other than
        // SignedIn, and that must not count as a completed sign-in.
        if (state === AuthState.SignedIn) void Analytics.track(Events.auth.signInCompleted, signInSource);
      }}
    />
  );
}

const styles = StyleSheet.create({ heading: { marginBottom: Margin.half } });
