/*
 * Renders the sign-in and sign-out buttons of the kit. Each takes its style from `useStyles` and
 * its action from `useOAuthFlow`, and passes `onSuccess` and `onFail` on to the flow, which
 * reports the outcome through them.
 */
import { Button, type ButtonProps } from 'react-native-paper';
import { useAuth } from '../hooks/useAuth';
import { type LoginParams, type LogoutParams, useOAuthFlow } from '../hooks/useOAuthFlow';
import { useStyles } from '../hooks/useStyles';
import { createStyles, type StyleOverrides } from './createStyles';
import { tID } from './tID';

/**
 * Each part starts empty, so the buttons keep the look of the Paper button until something is set
 * for a part.
 */
const unstyled = () => ({ style: {}, content: {}, label: {} });
const loginStyles = createStyles('OAuthLoginButton', unstyled);
const logoutStyles = createStyles('OAuthLogoutButton', unstyled);

/** Further props go to the button, and replace what is set here. */
type Props<Callbacks> = Callbacks &
  Partial<Omit<ButtonProps, 'children' | 'style'>> & {
    label: string;
    style?: StyleOverrides<'style' | 'content' | 'label'>;
  };

/**
 * The remaining props are spread last, so a caller's `onPress` replaces the sign-in itself, and
 * the callbacks are then not used.
 */
export function OAuthLoginButton({ onSuccess, onFail, label, style, ...button }: Props<LoginParams>) {
  const { styles } = useStyles(loginStyles, style);
  const { login } = useOAuthFlow();
  return (
    <Button
      mode="contained"
      testID={tID('oauth-login-button')}
      style={styles.style}
      contentStyle={styles.content}
      labelStyle={styles.label}
      onPress={() => login({ onSuccess, onFail })}
      {...button}
    >
      {label}
    </Button>
  );
}

/**
 * Disabled while nobody is signed in, but a `disabled` prop from the caller takes precedence, as
 * it is spread later.
 */
export function OAuthLogoutButton({ onSuccess, onFail, label, style, ...button }: Props<LogoutParams>) {
  const { styles } = useStyles(logoutStyles, style);
  const { logout } = useOAuthFlow();
  const { isLoggedIn } = useAuth();
  return (
    <Button
      mode="contained"
      testID={tID('oauth-logout-button')}
      style={styles.style}
      contentStyle={styles.content}
      labelStyle={styles.label}
      disabled={!isLoggedIn}
      onPress={() => logout({ onSuccess, onFail })}
      {...button}
    >
      {label}
    </Button>
  );
}
