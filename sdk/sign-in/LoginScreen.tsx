import { View } from 'react-native';
import { t } from '@/core/i18n';
import { createStyles } from '../ui/createStyles';
import { useStyles } from '../ui/useStyles';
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
