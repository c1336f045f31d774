import { formatISO } from 'date-fns/formatISO';
import { formatRFC3339 } from 'date-fns/formatRFC3339';
import { startOfDay } from 'date-fns/startOfDay';

/** Local time with its UTC offset, which is the format that the servers expect. */
export const localISOString = (date = new Date()) => formatRFC3339(date, { fractionDigits: 3 });

export const getDayISOString = (date = new Date()) => formatISO(date, { representation: 'date' });

export const getStartOfDate = (date = new Date()) => startOfDay(date);
