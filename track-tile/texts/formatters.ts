import { t, trackTileI18n } from './i18n';
import { coerceToNonnegativeValue, convertToISONumber } from './numbers';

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

/** Amounts are whole, so any sign before three digits groups them. Mexico writes "4,700", and Spain "4.700". */
const groupedNumber = /^[1-9]\d{0,2}([.,]\d{3})+$/;

/** Parses a whole number typed in the user's language. Returns the fallback if it isn't a number. */
export function readAmount(typed: string, fallback: number) {
  const text = typed.trim();
  const plain = groupedNumber.test(text) ? text.replace(/[.,]/g, '') : convertToISONumber(text, trackTileI18n.language);
  return coerceToNonnegativeValue(plain, fallback);
}
