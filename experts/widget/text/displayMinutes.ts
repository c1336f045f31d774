/*
 * Turns a number of minutes into a translated duration, such as "1hr30min", or "1 hour 30 minutes"
 * when `verbose` is set.
 */
import type { WidgetT } from './useTranslation';

type Options = {
  minutes: number;
  t: WidgetT;
  /** Writes the units out. */
  verbose?: boolean;
};

export function displayMinutes({ minutes, t, verbose }: Options) {
  // Rounding comes before the split, so 59.6 becomes 60 and reads "1hr", not "60min".
  const whole = Math.round(minutes);
  const hours = Math.floor(whole / 60);
  const rest = whole % 60;
  const hoursText = verbose
    ? t('nHoursLong', { defaultValue_one: '{{count}} hour', defaultValue_other: '{{count}} hours', count: hours })
    : t('nHoursShort', { defaultValue_one: '{{count}}hr', defaultValue_other: '{{count}}hr', count: hours });
  const minutesText = verbose
    ? t('nMinutesLong', {
        defaultValue_one: '{{count}} minute',
        defaultValue_other: '{{count}} minutes',
        count: rest,
      })
    : t('nMinutesShort', { defaultValue_one: '{{count}}min', defaultValue_other: '{{count}}min', count: rest });
  // Zero minutes still give a text, "0min", while a full hour drops its empty minutes.
  if (!hours) return minutesText;
  return rest ? `${hoursText}${verbose ? ' ' : ''}${minutesText}` : hoursText;
}
