/*
 * Turns a recorded value and its unit into localized text for the screen. A value is first
 * converted by the functions in `conversions`, then formatted and joined with the label of the
 * preferred unit, so both steps must get the same preference. A missing or zero value gives an
 * empty string.
 */
import { numberFormatters, numberFormatUnit, toLocaleNumberFixed } from '@/core/format';
import { t } from '@/core/i18n';
import {
  glucoseValueInPreferredUnit,
  ketoneValueInPreferredUnit,
  type PreferredValue,
  type UnitSymbol,
  type Value,
  valueInPreferredUnit,
} from './conversions';

export const defaultKetoneUnit = 'mmol/L';
export const defaultGlucoseUnit = 'mmol/L';
export const defaultBreathKetoneUnit = 'ACE';
export const defaultBodyFatUnit = '%';

/**
 * Each label is a function, so it is looked up on every call and not once when the module loads.
 */
const labels: Partial<Record<string, () => string | undefined>> = {
  lb: () => numberFormatUnit('pounds'),
  kg: () => numberFormatUnit('kilograms'),
  in: () => numberFormatUnit('inches'),
  ft: () => numberFormatUnit('feet'),
  cm: () => numberFormatUnit('centimeters'),
  L: () => numberFormatUnit('liters'),
  'L/min': () => numberFormatUnit('litersPerMin'),
  'L/sec': () => numberFormatUnit('litersPerSec'),
  '%': () => numberFormatUnit('percent'),
  'mmol/L': () => t('mmol-per-liter-unit', { defaultValue: 'mmol/L' }),
  'mg/dL': () => t('mg-per-liter-unit', { defaultValue: 'mg/dL' }),
  mmHg: () => t('mmHg-unit-text', { defaultValue: 'mmHg' }),
  bpm: () => t('beats-per-min-unit-text', { defaultValue: 'bpm' }),
};

/**
 * A symbol without a label is shown as it is, such as "steps", and a missing one becomes an empty
 * string.
 */
export const formatUnit = (symbol: UnitSymbol) => labels[symbol ?? '']?.() ?? symbol ?? '';

/**
 * The recorded symbol only decides whether there is a label; the preference decides which. The
 * choice must match `concentrationInPreferredUnit`, or a number would appear with the wrong unit.
 */
export function bloodUnitsInPreferredSystem(symbol: UnitSymbol, preference = 'mmol/L') {
  if (symbol !== 'mg/dL' && symbol !== 'mmol/L') return '';
  return formatUnit(preference === 'mmol/L' ? 'mmol/L' : 'mg/dL');
}

export const breathKetoneUnitsInPreferredSystem = (symbol: UnitSymbol) =>
  symbol === 'ACE' ? t('aces-unit', { defaultValue: 'ACEs' }) : '';

/**
 * The formatter expects a value that is already converted. Without a system it is the one for
 * pounds or inches.
 */
export function formatInPreferredSystem(symbol: UnitSymbol, system?: string) {
  const { formatKilograms, formatPounds, formatCentimeters, formatInches } = numberFormatters;
  if (symbol === 'lb' || symbol === 'kg') return system === 'metric' ? formatKilograms : formatPounds;
  if (symbol === 'in' || symbol === 'cm') return system === 'metric' ? formatCentimeters : formatInches;
  return undefined;
}

export function preferredMeasurementUnitDisplay(symbol: UnitSymbol, value: Value, system = 'imperial') {
  const format = value ? formatInPreferredSystem(symbol, system) : undefined;
  // For 80 kg in the imperial system, the conversion gives 176.3696 and the formatter shows 176.4
  // lb.
  return format?.(valueInPreferredUnit(symbol, value, system)) ?? '';
}

/**
 * An empty label means the unit isn't supported, so the number is dropped too and never appears
 * without a unit.
 */
const withLabel = (value: number, label: string, fractionDigits?: number) =>
  value && label ? `${toLocaleNumberFixed(value, fractionDigits)} ${label}` : '';

const bloodDisplay =
  (convert: PreferredValue) =>
  (symbol: UnitSymbol, value: Value, preference = 'mmol/L', fractionDigits?: number) =>
    withLabel(convert(symbol, value, preference), bloodUnitsInPreferredSystem(symbol, preference), fractionDigits);

export const preferredKetoneMeasurementUnitDisplay = bloodDisplay(ketoneValueInPreferredUnit);
export const preferredGlucoseMeasurementUnitDisplay = bloodDisplay(glucoseValueInPreferredUnit);

/**
 * The unused preference keeps `fractionDigits` in fourth place, as in the blood displays.
 */
export const preferredBreathKetoneMeasurementUnitDisplay = (
  symbol: UnitSymbol,
  value: Value,
  _preference?: string,
  fractionDigits?: number,
) => withLabel(value ?? 0, breathKetoneUnitsInPreferredSystem(symbol), fractionDigits);

/**
 * With a symbol other than the percent sign, the bare number is shown without locale formatting.
 */
export function preferredBodyFatPercentMeasurementUnitDisplay(symbol: UnitSymbol, value: Value, _preference?: string) {
  if (!symbol || !value) return '';
  return symbol === '%' ? numberFormatters.formatPercent(value) : String(value);
}
