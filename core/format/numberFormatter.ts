/*
 * Defines the number formats and builds a table of format functions from them for a list of
 * language tags. Each key of `numberOptions` becomes a function of the same name, whose formatter
 * `buildNumberFormatter` creates on the first call. `numberFormatters` is that table for the
 * start-up languages.
 */
import { initialLocaleState } from '@/core/store/initialLocaleState';
import { loadLocalePolyfills } from '@/platform/device/localeFacilities';
import { onFirstUse } from './onFirstUse';
import { supportedTags } from './supportedTags';

loadLocalePolyfills();

/**
 * These are upper limits without padding: with one decimal, 1.25 becomes 1.3, but 2 stays 2.
 */
export const maximumCommonDecimals = 1;
export const maximumFeetDecimals = 0;
export const maximumBodyFatPercentDecimals = 2;

/**
 * `as const` keeps "unit" and "long" as literal types, which the Intl option types require.
 */
const longUnit = (unit: string) => ({ style: 'unit', unit, unitDisplay: 'long' }) as const;
const shortUnit = (unit: string) => ({ style: 'unit', unit, unitDisplay: 'short' }) as const;
const measure = (unit: string, maximumFractionDigits = maximumCommonDecimals) => ({
  ...shortUnit(unit),
  maximumFractionDigits,
});

/**
 * Percent is a unit here, so 25.55 is written as 25.55%. The Intl style "percent" would multiply
 * it by 100.
 */
export const numberOptions = {
  format: {},
  formatFraction: { maximumFractionDigits: 1 },
  formatWholeRoundDown: { maximumFractionDigits: 0 },
  formatTimeNumber: { minimumIntegerDigits: 2 },
  formatYears: longUnit('year'),
  formatWeeks: longUnit('week'),
  formatDays: longUnit('day'),
  formatHours: longUnit('hour'),
  formatMinutes: longUnit('minute'),
  formatSeconds: longUnit('second'),
  formatShortWeeks: shortUnit('week'),
  formatShortHours: shortUnit('hour'),
  formatShortMinutes: shortUnit('minute'),
  formatShortSeconds: shortUnit('second'),
  formatLiters: measure('liter'),
  formatLitersPerMin: measure('liter-per-minute'),
  formatLitersPerSec: measure('liter-per-second'),
  formatCentimeters: measure('centimeter'),
  formatPounds: measure('pound'),
  formatKilograms: measure('kilogram'),
  formatInches: measure('inch'),
  formatFeet: measure('foot', maximumFeetDecimals),
  formatPercent: measure('percent', maximumBodyFatPercentDecimals),
  formatDollars: { style: 'currency', currency: 'USD' },
} satisfies Record<string, Intl.NumberFormatOptions>;

/**
 * The options are spread last, so they can override the matcher. Tags of unsupported languages are
 * dropped, and if none is left, the format is English.
 */
export const buildNumberFormatter = (options: Intl.NumberFormatOptions) => (localeTags: readonly string[]) =>
  // The default "best fit" matcher throws on native: see `loadLocalePolyfills`.
  new Intl.NumberFormat(supportedTags(localeTags), { localeMatcher: 'lookup', ...options });

export const numberFormatter = (localeTags: readonly string[]) =>
  onFirstUse(numberOptions, (options: Intl.NumberFormatOptions) => buildNumberFormatter(options)(localeTags));

/** Uses the device language at start-up. Use `selectNumberFormatter` to follow later changes. */
export const numberFormatters = numberFormatter(initialLocaleState.preferredLocales);
