import { t, upperCase } from '@/core/i18n';

/** The app shows the prices of group sessions, which are in cents, in whole dollars. */
export const formatPrice = (cents: number) => (cents === 0 ? upperCase(t('Free')) : `$${Math.round(cents / 100)}`);
