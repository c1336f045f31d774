import { t } from './i18n';

export const numberFormatters = {
  numberFormat: (val: number) => t('intlNumber', { defaultValue: '{{val, number}}', val }),
  /** As on a digital clock: "05". */
  twoDigits: (val: number) =>
    t('intlNumber', { defaultValue: '{{val, number}}', val, formatParams: { val: { minimumIntegerDigits: 2 } } }),
};

const dateFormatter = (options: Intl.DateTimeFormatOptions) => (val: Date) =>
  t('intlDateTime', { defaultValue: '{{val, datetime}}', val, formatParams: { val: options } });

export const dateFormatters = {
  dateFormat: dateFormatter({}),
  /** One letter. Don't slice the name instead: in Arabic, all the days start with the same letter. */
  narrowWeekday: dateFormatter({ weekday: 'narrow' }),
  shortWeekday: dateFormatter({ weekday: 'short' }),
  shortMonthNumericDay: dateFormatter({ month: 'short', day: 'numeric' }),
  shortMonthNumericDayWithYear: dateFormatter({ year: 'numeric', month: 'short', day: 'numeric' }),
  longDate: dateFormatter({ year: 'numeric', month: 'long', day: 'numeric' }),
  longWeekdayAndDay: dateFormatter({ weekday: 'long', month: 'long', day: 'numeric' }),
};
