export { TextLink, Touchable, type TouchableProps } from '@/platform/views/touchable';
export { BigActionButton, BigActionButtonBase } from './BigActionButton';
export { BigIconButton, BigIconButtonBase } from './BigIconButton';
export { Button, ButtonColors } from './Button';
export { DebouncedTouchable, TouchableOpacityDebounced } from './DebouncedTouchable';
export { MediumIconButton, MediumIconButtonBase, SmallIconButton, SmallIconButtonBase } from './iconButtons';
export { LinkButton, LinkButtonBase } from './LinkButton';
export { SmallActionButton, SmallActionButtonBase } from './SmallActionButton';
export { StickyFooter } from './StickyFooter';
export { AppleLoginButton, FacebookButton, GoogleLoginButton } from './signInButtons';
export {
  largeZQButtonHeight,
  mediumZQButtonHeight,
  smallZQButtonHeight,
  ZQButton,
  ZQButtonAppearance,
  ZQButtonSize,
  ZQButtonType,
  ZQIconPosition,
} from './ZQButton';
