/*
 * Shares one success message between both Apple Health syncs, translated when called.
 */
import { t } from '@/core/i18n';

export const appleHealthSynced = () => t('Apple Health data synced successfully');
