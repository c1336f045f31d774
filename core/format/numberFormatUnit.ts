import { initialLocaleState } from '@/core/store/initialLocaleState';
import { buildNumberFormatter, numberOptions } from './numberFormatter';
import { remember } from './onFirstUse';

const formatterOf = remember((options: Intl.NumberFormatOptions) =>
  buildNumberFormatter(options)(initialLocaleState.preferredLocales),
);

const unitFormat = (options: Intl.NumberFormatOptions) => ({
  format: (value: number) => formatterOf(options).format(value),
  formatToParts: (value?: number) => formatterOf(options).formatToParts(value),
});

/** In the language of the device at the start; each is made when it is first used. */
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

/** The unit alone, as it stands beside the value: "hours" beside 2. */
export const numberFormatUnit = (unit: keyof typeof numberUnitFormats, value?: number) =>
  numberUnitFormats[unit].formatToParts(value).find((part) => part.type === 'unit')?.value;
