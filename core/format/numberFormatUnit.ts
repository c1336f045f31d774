/*
 * Writes a value with its unit in the start-up language, or gives the unit alone. The entries of
 * `numberUnitFormats` hold only options and ask `formatterOf` for a formatter when they are
 * called. `numberFormatUnit` then picks the unit out of the formatted parts.
 */
import { remember } from '@/core/remember';
import { initialLocaleState } from '@/core/store/initialLocaleState';
import { buildNumberFormatter, numberOptions } from './numberFormatter';

/**
 * Each entry passes the same options object on every call, which lets `remember` find the
 * formatter made earlier.
 */
const formatterOf = remember((options: Intl.NumberFormatOptions) =>
  buildNumberFormatter(options)(initialLocaleState.preferredLocales),
);

const unitFormat = (options: Intl.NumberFormatOptions) => ({
  format: (value: number) => formatterOf(options).format(value),
  // Without a value, Intl formats NaN, which still has a unit part: "kilograms" gives "kg".
  formatToParts: (value?: number) => formatterOf(options).formatToParts(value),
});

/** Uses the device language at start-up. Each formatter is created on first use. */
export const numberUnitFormats = {
  minutes: unitFormat(numberOptions.formatMinutes),
  hours: unitFormat(numberOptions.formatHours),
  days: unitFormat(numberOptions.formatDays),
  weeks: unitFormat(numberOptions.formatWeeks),
  months: unitFormat({ style: 'unit', unit: 'month', unitDisplay: 'long' }),
  years: unitFormat(numberOptions.formatYears),
  liters: unitFormat(numberOptions.formatLiters),
  litersPerMin: unitFormat(numberOptions.formatLitersPerMin),
  litersPerSec: unitFormat(numberOptions.formatLitersPerSec),
  centimeters: unitFormat(numberOptions.formatCentimeters),
  pounds: unitFormat(numberOptions.formatPounds),
  kilograms: unitFormat(numberOptions.formatKilograms),
  inches: unitFormat(numberOptions.formatInches),
  feet: unitFormat(numberOptions.formatFeet),
  percent: unitFormat(numberOptions.formatPercent),
};

/** Just the unit, in the plural form that fits the value: "hours" for 2. */
export const numberFormatUnit = (unit: keyof typeof numberUnitFormats, value?: number) =>
  numberUnitFormats[unit].formatToParts(value).find((part) => part.type === 'unit')?.value;
