import { t, upperCase } from '@/core/i18n';

/** A price in cents, as the app shows it outside the expert widget: in whole dollars. */
export const formatPrice = (cents: number) => (cents === 0 ? upperCase(t('Free')) : `$${Math.round(cents / 100)}`);
