/*
 * Shows a spinner in the theme's primary colour with a translated label; a caller's props come
 * last and can replace both.
 */
import { type ActivityIndicatorProps, ActivityIndicator as Indicator } from 'react-native';
import { useTranslation } from '../text';
import { useTheme } from '../theme';

export function ActivityIndicator(props: ActivityIndicatorProps) {
  const { t } = useTranslation();
  const { palette } = useTheme();
  return (
    <Indicator color={palette.primary.main} accessibilityLabel={t('loading', { defaultValue: 'Loading' })} {...props} />
  );
}
