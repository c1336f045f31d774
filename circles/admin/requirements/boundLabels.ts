/*
 * Supplies the translated names of a range's two ends.
 */
import { t } from '@/core/i18n';

export const boundLabels = () => ({
  min: t('e383234c8c5c6cf7eb44a3208e26d50f', { defaultValue: 'minimum' }),
  max: t('65b0e2883c997f2bea5dd11c923b94cf', { defaultValue: 'maximum' }),
});
