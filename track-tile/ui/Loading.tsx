/*
 * Draws a large spinner with a translated label.
 */
import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { t } from '../texts/i18n';

/**
 * The label overrides the feature's namespace with i18next's default one. Props come last, so
 * callers can replace the size and the label.
 */
export const Loading = (props: ActivityIndicatorProps) => (
  <ActivityIndicator
    size="large"
    accessibilityLabel={t('16bfbf9c462762cf1cba4134ec53c504', { ns: 'translation', defaultValue: 'Loading' })}
    {...props}
  />
);
