import { t } from '@/core/i18n';

export const appleHealthSynced = () =>
  t('7356d6f1b2a0ea2c71260b5a8140efb1', { defaultValue: 'Apple Health data synced successfully' });
