import { selectNumberFormatter, store } from '@/core/store';

/**
 * Every fee is in US dollars, whatever its `currency` field says. In Arabic the amount ends with "US$", which would read
 * "$US" without a mark behind it.
 */
export const formatCircleFee = (cents: number) =>
  selectNumberFormatter(store.getState())
    .formatDollars(cents / 100)
    .replace(/US\$$/, '$&\u200e');
