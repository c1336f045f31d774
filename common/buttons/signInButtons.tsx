import { FacebookLogo, GoogleLogo } from '@/common/icons/logos';
import { ControlImages } from '@/common/images';
import { AppColors } from '@/common/theme';
import { t } from '@/core/i18n';
import { BigIconButton } from './BigIconButton';

type SignInButtonProps = {
  loading?: boolean;
  onPress?: () => void;
  touchableTestID?: string;
};

const width = 284;
const logoSize = { width: 18, height: 18 };
const facebookTitle = t('d7085e2b5b40144896a996a297e3847d', { defaultValue: 'Sign in with Facebook' });

export function FacebookButton({ color, touchableTestID, ...props }: SignInButtonProps & { color?: 'white' }) {
  const [background, text] =
    color === 'white' ? [AppColors.white, AppColors.facebookBlue] : [AppColors.facebookBlue, AppColors.white];
  return (
    <BigIconButton
      {...props}
      title={facebookTitle}
      accessibilityLabel={facebookTitle}
      textColor={text}
      IconComponent={FacebookLogo}
      IconComponentProps={{ ...logoSize, fill: text }}
      touchableProps={{ testID: touchableTestID }}
      style={{ width, backgroundColor: background }}
    />
  );
}

export const AppleLoginButton = ({ touchableTestID, ...props }: SignInButtonProps) => (
  <BigIconButton
    {...props}
    title={t('a4b3986389958154e00127651392d5a2', { defaultValue: 'Sign in with Apple' })}
    textColor={AppColors.white}
    icon={ControlImages.buttons.zq.appleIcon}
    touchableProps={{ testID: touchableTestID }}
    style={{ width, backgroundColor: AppColors.appleBlack }}
  />
);

export const GoogleLoginButton = ({ touchableTestID, ...props }: SignInButtonProps) => (
  <BigIconButton
    {...props}
    title={t('95aacd4d4ac87524cfc63d9cc94c008e', { defaultValue: 'Sign in with Google' })}
    textColor={AppColors.black}
    IconComponent={GoogleLogo}
    IconComponentProps={logoSize}
    touchableProps={{ testID: touchableTestID }}
    style={{ width, backgroundColor: AppColors.white }}
  />
);
