import { t, trackTileI18n } from './i18n';
import { coerceToNonnegativeValue, convertToISONumber } from './numbers';

export const numberFormatters = {
  numberFormat: (val: number) => t('intlNumber', { defaultValue: '{{val, number}}', val }),
};

const dateFormatter = (options: Intl.DateTimeFormatOptions) => (val: Date) =>
  t('intlDateTime', { defaultValue: '{{val, datetime}}', val, formatParams: { val: options } });

export const dateFormatters = {
  shortWeekday: dateFormatter({ weekday: 'short' }),
  shortMonthNumericDayWithYear: dateFormatter({ year: 'numeric', month: 'short', day: 'numeric' }),
  longWeekdayAndDay: dateFormatter({ weekday: 'long', month: 'long', day: 'numeric' }),
};

/** A whole number typed in the user's language; the fallback when it is none. */
export const readAmount = (text: string, fallback: number) =>
  coerceToNonnegativeValue(convertToISONumber(text, trackTileI18n.language), fallback);
