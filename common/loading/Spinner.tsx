import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { t } from '@/core/i18n';

export const Spinner = (props: ActivityIndicatorProps) => (
  <ActivityIndicator
    size="large"
    accessibilityLabel={t('16bfbf9c462762cf1cba4134ec53c504', { defaultValue: 'Loading' })}
    {...props}
  />
);
