import { t, trackTileI18n } from './i18n';
import { coerceToNonnegativeValue, convertToISONumber } from './numbers';

export const numberFormatters = {
  numberFormat: (val: number) => t('intlNumber', { defaultValue: '{{val, number}}', val }),
};

const dateFormatter = (options: Intl.DateTimeFormatOptions) => (val: Date) =>
  t('intlDateTime', { defaultValue: '{{val, datetime}}', val, formatParams: { val: options } });

export const dateFormatters = {
  dateFormat: dateFormatter({}),
  /** One letter. Not the first of the name, which in Arabic is the same for all days. */
  narrowWeekday: dateFormatter({ weekday: 'narrow' }),
  shortWeekday: dateFormatter({ weekday: 'short' }),
  shortMonthNumericDay: dateFormatter({ month: 'short', day: 'numeric' }),
  shortMonthNumericDayWithYear: dateFormatter({ year: 'numeric', month: 'short', day: 'numeric' }),
  longDate: dateFormatter({ year: 'numeric', month: 'long', day: 'numeric' }),
  longWeekdayAndDay: dateFormatter({ weekday: 'long', month: 'long', day: 'numeric' }),
};

/** A whole number typed in the user's language; the fallback when it is none. */
export const readAmount = (text: string, fallback: number) =>
  coerceToNonnegativeValue(convertToISONumber(text, trackTileI18n.language), fallback);
