/*
 * Converts between numbers and the text that a user types or reads. Typed text passes through
 * `convertToISONumber` and `preformatFloat` to become something `Number` can parse. For display,
 * `toLocaleNumberFixed` and `shortenNumber` share formatters remembered by their number of
 * decimals.
 */
import { getBestAvailableLanguage } from '@/core/i18n/language';
import { remember } from '@/core/remember';
import { initialLocaleState } from '@/core/store/initialLocaleState';
import { buildNumberFormatter } from './numberFormatter';

const arabicSeparator = '٫';
export const decimalSeparators = ['.', ',', arabicSeparator];

const isArabic = () => getBestAvailableLanguage() === 'ar';

/** Converts Arabic-Indic digits to ASCII digits. */
export function convertToISONumber(text: string) {
  return isArabic() ? text.replace(/[٠-٩]/g, (digit) => String(digit.charCodeAt(0) - '٠'.charCodeAt(0))) : text;
}

/** A comma alone is the decimal separator. With both a comma and a full stop, the first is the group separator. */
export function preformatFloat(text: string) {
  // In Arabic, the Arabic decimal separator takes precedence over a comma if the text has both.
  const comma = isArabic() && text.includes(arabicSeparator) ? text.indexOf(arabicSeparator) : text.indexOf(',');
  const point = text.indexOf('.');
  if (comma < 0) return text;
  if (point < 0) return text.replace(/[,٫]/g, '.');
  // "1,000.5" loses its comma and becomes "1000.5". "1.000,5" loses its full stop first, and then
  // its comma becomes the decimal point.
  return comma < point ? text.replace(/[,٫]/g, '') : text.replaceAll('.', '').replace(/[,٫]/, '.');
}

/** Parses a number typed in the user's locale. */
export const parseNumber = (text: string) => Number(preformatFloat(convertToISONumber(text)));

const fractionFormat = remember((maximumFractionDigits?: number) =>
  buildNumberFormatter({ maximumFractionDigits })(initialLocaleState.preferredLocales),
);

export function toLocaleNumberFixed(value: number | string, maximumFractionDigits = 1) {
  const number = typeof value === 'string' ? parseNumber(value) : value;
  // Text that isn't a finite number comes back exactly as it was given, not as "NaN".
  return Number.isFinite(number) ? fractionFormat(maximumFractionDigits).format(number) : String(value);
}

/**
 * Must run from large to small, because `find` takes the first threshold that the value reaches.
 */
const thresholds: [number, string][] = [
  [1e18, 'E'],
  [1e15, 'P'],
  [1e12, 'T'],
  [1e9, 'B'],
  [1e6, 'M'],
  [1e3, 'k'],
];

export function shortenNumber(value: number, maximumFractionDigits?: number) {
  // 1500 gives 1.5 and "k". Values below 1000, including all negative ones, are divided by 1 and
  // get no suffix.
  const [divisor, suffix] = thresholds.find(([threshold]) => value >= threshold) ?? [1, ''];
  return fractionFormat(maximumFractionDigits).format(value / divisor) + suffix;
}
