import { addWeeks } from 'date-fns/addWeeks';
import { startOfISOWeek } from 'date-fns/startOfISOWeek';

/** The pillars' week starts on Monday, unlike the week of the points. */
export const getPillarWeekStartDate = (date = new Date()) => startOfISOWeek(date);

/** The following Monday, which is no longer part of the week. */
export const getPillarWeekEndDate = (date: Date) => addWeeks(getPillarWeekStartDate(date), 1);

/** The search parameter for records from `start` until just before `end`. */
export const getDateFilter = (start: Date, end: Date) => [`ge${start.toISOString()}`, `lt${end.toISOString()}`];
