/*
 * Centres the login button and passes it no callbacks, so whoever mounts this screen learns of a
 * sign-in through useAuth, not from the screen itself.
 */
import { View } from 'react-native';
import { t } from '@/core/i18n';
import { createStyles, useStyles } from '../ui/styles';
import { OAuthLoginButton } from './OAuthButtons';

const screenStyles = createStyles('LoginScreen', () => ({
  containerView: { flex: 1, alignItems: 'center', justifyContent: 'center' },
}));

export function LoginScreen() {
  const { styles } = useStyles(screenStyles);
  return (
    <View style={styles.containerView}>
      <OAuthLoginButton label={t('login-button-title', { defaultValue: 'Login' })} />
    </View>
  );
}
