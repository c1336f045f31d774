/*
 * Builds the Facebook, Apple and Google sign-in buttons on top of `BigIconButton`. Each passes
 * `loading` and `onPress` through and adds its own title, logo and colours. The caller's props are
 * spread first, so these fixed values can't be overridden.
 */
import { FacebookLogo, GoogleLogo } from '@/common/icons/logos';
import { ControlImages } from '@/common/images';
import { AppColors } from '@/common/theme';
import { t } from '@/core/i18n';
import { BigIconButton } from './BigIconButton';

type SignInButtonProps = {
  loading?: boolean;
  onPress?: () => void;
  /**
   * Taken out of the other props and handed over in `touchableProps`, so it ends up as the
   * `testID` there.
   */
  touchableTestID?: string;
};

/**
 * Shared by the three buttons, so that they line up when stacked.
 */
const width = 284;
const logoSize = { width: 18, height: 18 };
const facebookTitle = t('Sign in with Facebook');

export function FacebookButton({ color, touchableTestID, ...props }: SignInButtonProps & { color?: 'white' }) {
  // White swaps the pair: blue text on white instead of white on blue. The logo is filled with the
  // text colour and so follows along.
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
    title={t('Sign in with Apple')}
    textColor={AppColors.white}
    icon={ControlImages.buttons.zq.appleIcon}
    touchableProps={{ testID: touchableTestID }}
    style={{ width, backgroundColor: AppColors.appleBlack }}
  />
);

/**
 * No `fill` is passed for this logo, unlike Facebook's, so its colours don't depend on the text.
 */
export const GoogleLoginButton = ({ touchableTestID, ...props }: SignInButtonProps) => (
  <BigIconButton
    {...props}
    title={t('Sign in with Google')}
    textColor={AppColors.black}
    IconComponent={GoogleLogo}
    IconComponentProps={logoSize}
    touchableProps={{ testID: touchableTestID }}
    style={{ width, backgroundColor: AppColors.white }}
  />
);
