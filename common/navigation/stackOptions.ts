import type { StackNavigationOptions } from '@react-navigation/stack';
import { BrandColors } from '@/common/brand/BrandColors';
import type { Brand } from '@/common/brand/brandTypes';
import { t } from '@/core/i18n';
import { roomForHeaderButton } from './roomForHeaderButton';

/** The default header options of every stack. The brand's options override them. */
export const defaultNavOptions =
  (title?: string, brand?: Brand): (() => StackNavigationOptions) =>
  () => ({
    ...roomForHeaderButton,
    title,
    headerTransparent: true,
    headerBackAccessibilityLabel: t('Go Back'),
    headerBackTitle: '',
    headerTintColor: brand?.theme.settings?.navigationHeaderTintColor ?? BrandColors.text.veryLight,
    ...brand?.components.StackScreen?.defaultProps?.options,
  });
