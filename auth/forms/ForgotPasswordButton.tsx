/*
 * Opens the forgot-password screen from a large outlined button, whose translated title doubles as
 * its accessibility label, while the test ID stays the same in other languages.
 */
import { ZQButton, ZQButtonSize, ZQButtonType } from '@/common/buttons';
import { useScreenNavigation } from '@/common/navigation';
import { t } from '@/core/i18n';
import { forgotPasswordRoute } from '../routes';

export function ForgotPasswordButton() {
  const navigation = useScreenNavigation();
  const title = t('Forgot Password');
  return (
    <ZQButton
      type={ZQButtonType.outlined}
      size={ZQButtonSize.lg}
      title={title}
      accessibilityLabel={title}
      testID="Forgot Password"
      onPress={() => navigation.navigate(...forgotPasswordRoute())}
    />
  );
}
