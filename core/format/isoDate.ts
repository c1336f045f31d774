import { format } from 'date-fns/format';

/** The local time with its offset, as the servers want it. */
export const localISOString = (date = new Date()) => format(date, "yyyy-MM-dd'T'HH:mm:ss.SSSXXX");

export const getDayISOString = (date = new Date()) => format(date, 'yyyy-MM-dd');
