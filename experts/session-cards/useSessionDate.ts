import { useDateFormatter } from '@/common/helpers';
import { t } from '@/core/i18n';
import type { SessionData } from './session';

/** A single session's date and time, or the first and the last day of a series. */
export function useSessionDate({ startTime, seriesParts }: Pick<SessionData, 'startTime' | 'seriesParts'>) {
  const { shortWeekdayShortMonthNumericDay: day, shortTime12HoursShortTimeZoneName: time } = useDateFormatter();
  if (!startTime) return '';
  const start = new Date(startTime);
  const end = seriesParts?.at(-1)?.date;
  if (!end) return `${day(start)} | ${time(start)}`;
  return t('{{startDate}} through {{endDate}}', { startDate: day(start), endDate: day(new Date(end)) });
}
