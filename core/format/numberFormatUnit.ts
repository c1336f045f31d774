import { initialLocaleState } from '@/core/store/initialLocaleState';
import { buildNumberFormatter, numberOptions } from './numberFormatter';
import { remember } from './onFirstUse';

const unitOptions = {
  minutes: numberOptions.formatMinutes,
  hours: numberOptions.formatHours,
  days: numberOptions.formatDays,
  weeks: numberOptions.formatWeeks,
  months: { style: 'unit', unit: 'month', unitDisplay: 'long' },
  years: numberOptions.formatYears,
  liters: numberOptions.formatLiters,
  litersPerMin: numberOptions.formatLitersPerMin,
  litersPerSec: numberOptions.formatLitersPerSec,
  centimeters: numberOptions.formatCentimeters,
  pounds: numberOptions.formatPounds,
  kilograms: numberOptions.formatKilograms,
  inches: numberOptions.formatInches,
  feet: numberOptions.formatFeet,
  percent: numberOptions.formatPercent,
} satisfies Record<string, Intl.NumberFormatOptions>;

const formatterOf = remember((unit: keyof typeof unitOptions) =>
  buildNumberFormatter(unitOptions[unit])(initialLocaleState.preferredLocales),
);

/** The unit alone, as it stands beside the value: "hours" beside 2. */
export const numberFormatUnit = (unit: keyof typeof unitOptions, value?: number) =>
  formatterOf(unit)
    .formatToParts(value)
    .find((part) => part.type === 'unit')?.value;
