/*
 * Draws the login and logout buttons and starts the OAuth flow on a press. Both take onSuccess and
 * onFail out of their props for the flow and hand the rest to OAuthButton, which spreads the
 * styles over its defaults for the library's button. Further props are spread last at both levels,
 * so a caller's own onPress replaces the start of the flow.
 */
import { Button, type ButtonProps } from 'react-native-paper';
import { createStyles, type StyleOverrides, type StyleSet, useStyles } from '../ui/styles';
import { tID } from '../ui/tID';
import { useAuth } from './useAuth';
import { type LoginParams, type LogoutParams, useOAuthFlow } from './useOAuthFlow';

type StyleName = 'style' | 'content' | 'label';

const height = 44;

const unstyled = () => ({ style: {}, content: {}, label: {} });
const loginStyles = createStyles('OAuthLoginButton', unstyled);
const logoutStyles = createStyles('OAuthLogoutButton', unstyled);

/** Further props go to the library's button, and replace what is set here. */
type OAuthButtonProps = Partial<Omit<ButtonProps, 'children' | 'style'>> & {
  label: string;
  style?: StyleOverrides<StyleName>;
};

/**
 * The sheet's styles win key by key, so a new background colour keeps the corner radius of 22. A
 * contentStyle among the further props replaces the whole object instead, minimum height included.
 */
function OAuthButton({ styleSet, label, style, ...button }: OAuthButtonProps & { styleSet: StyleSet<StyleName> }) {
  const { styles } = useStyles(styleSet, style);
  return (
    <Button
      mode="contained"
      // The library's buttons are 40 points high, which is small for a finger.
      style={{ borderRadius: height / 2, ...styles.style }}
      contentStyle={{ minHeight: height, ...styles.content }}
      labelStyle={styles.label}
      {...button}
    >
      {label}
    </Button>
  );
}

export function OAuthLoginButton({ onSuccess, onFail, ...button }: LoginParams & OAuthButtonProps) {
  const { login } = useOAuthFlow();
  return (
    <OAuthButton
      styleSet={loginStyles}
      testID={tID('oauth-login-button')}
      onPress={() => login({ onSuccess, onFail })}
      {...button}
    />
  );
}

/**
 * Disabled while no tokens are held, unless the caller passes its own value for disabled.
 */
export function OAuthLogoutButton({ onSuccess, onFail, ...button }: LogoutParams & OAuthButtonProps) {
  const { logout } = useOAuthFlow();
  const { isLoggedIn } = useAuth();
  return (
    <OAuthButton
      styleSet={logoutStyles}
      testID={tID('oauth-logout-button')}
      disabled={!isLoggedIn}
      onPress={() => logout({ onSuccess, onFail })}
      {...button}
    />
  );
}
