import { useDateFormatter } from '@/common/helpers';
import { t } from '@/core/i18n';
import { parseGroupSession, type SessionData } from './session';

/** A single session's date and time, or the first and the last day of a series. */
export function useSessionDate({ startTime, seriesParts }: Pick<SessionData, 'startTime' | 'seriesParts'>) {
  const { shortWeekdayShortMonthNumericDay: day, shortTime12HoursShortTimeZoneName: time } = useDateFormatter();
  const session = parseGroupSession({ date: startTime, seriesParts });
  const { localStartTime } = session;
  if (!localStartTime) return '';
  if (!session.isSeries || !session.seriesEndTime) return `${day(localStartTime)} | ${time(localStartTime)}`;
  return t('ecb9f0fff8520e6ebacfe65500780c1f', {
    defaultValue: '{{startDate}} through {{endDate}}',
    startDate: day(localStartTime),
    endDate: day(session.seriesEndTime),
  });
}
