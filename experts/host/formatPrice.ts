import { t, upperCase } from '@/core/i18n';

/** The app shows the prices of group sessions, which are in cents, in whole dollars. */
export const formatPrice = (cents: number) =>
  cents === 0
    ? upperCase(t('b24ce0cd392a5b0b8dedc66c25213594', { defaultValue: 'Free' }))
    : `$${Math.round(cents / 100)}`;
