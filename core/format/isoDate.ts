import { formatISO } from 'date-fns/formatISO';
import { formatRFC3339 } from 'date-fns/formatRFC3339';

/** The local time with its offset, as the servers want it. */
export const localISOString = (date = new Date()) => formatRFC3339(date, { fractionDigits: 3 });

export const getDayISOString = (date = new Date()) => formatISO(date, { representation: 'date' });
