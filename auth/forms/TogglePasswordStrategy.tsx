/*
 * Renders a sentence that offers the other way to sign in and acts as a single button. In
 * passwordless mode it offers the password, otherwise the email confirmation. It holds no state:
 * the strategy comes in as a prop, and onPress leaves the switch to the caller.
 */
import { Text } from 'react-native';
import { AppColors, Body } from '@/common/theme';
import { Trans, t } from '@/core/i18n';
import type { PasswordStrategy } from './signInFormState';

/** Switches between password and passwordless sign-in. */
export function TogglePasswordStrategy({ strategy, onPress }: { strategy: PasswordStrategy; onPress: () => void }) {
  // Fills the tapHere tags of the sentences, so each translation decides which words turn blue.
  // The element only colours them; the press belongs to the whole Body.
  const components = { tapHere: <Text style={{ color: AppColors.ovraBlue }} /> };
  return strategy === 'passwordless' ? (
    <Body
      role="button"
      accessibilityLabel={t('log-in-with-a-password', { defaultValue: 'Log in with a password' })}
      onPress={onPress}
    >
      <Trans
        i18nKey="send-login-email-description"
        defaults="An email will be sent to your address to confirm your account. If you'd prefer to sign in with a password <tapHere>tap here</tapHere>."
        components={components}
      />
    </Body>
  ) : (
    <Body
      role="button"
      accessibilityLabel={t('log-in-with-email-confirmation', { defaultValue: 'Log in with an email confirmation' })}
      onPress={onPress}
    >
      <Trans
        i18nKey="log-in-with-password-description"
        defaults="If you'd prefer to sign in to your account with an email confirmation, <tapHere>tap here</tapHere>."
        components={components}
      />
    </Body>
  );
}
