import { selectNumberFormatter, store } from '@/core/store';

/**
 * Every fee is in US dollars, whatever its `currency` field says. In Arabic the amount ends with "US$". Without a
 * left-to-right mark after it, that would be displayed as "$US".
 */
export const formatCircleFee = (cents: number) =>
  selectNumberFormatter(store.getState())
    .formatDollars(cents / 100)
    .replace(/US\$$/, '$&\u200e');
