/*
 * Wraps the platform's spinner with defaults for size, colour and a translated label. The props
 * are spread last, so a caller can override each of them.
 */
import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { t } from '@/core/i18n';
import { AppColors } from '../theme/AppColors';

export const Spinner = ({ color = AppColors.backgroundMediumGray, ...props }: ActivityIndicatorProps) => (
  <ActivityIndicator size="large" color={color} accessibilityLabel={t('Loading')} {...props} />
);
