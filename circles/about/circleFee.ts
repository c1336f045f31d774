import { selectNumberFormatter, store } from '@/core/store';

/** Every fee is in US dollars, whatever its `currency` field says. */
export const formatCircleFee = (cents: number) => selectNumberFormatter(store.getState()).formatDollars(cents / 100);
