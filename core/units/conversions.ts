/**
 * Converts body measurements and blood concentrations from the unit they were recorded in to a
 * preferred one, as plain numbers without labels. General measurements look up a converter by
 * recorded symbol in one of two tables, while glucose and ketones share a factory that takes the
 * two directions of a conversion. A missing value, a zero and an unsupported symbol give 0, so a
 * caller can't tell them apart by the result. Lengths are rounded to hundredths here, but weights
 * keep their full precision.
 */
const toHundredths = (value: number) => Math.round(value * 100) / 100;

// The weight factors aren't exact inverses. Changing them would change how stored values are displayed.
export const kgToLb = (kilograms: number) => kilograms * 2.20462;
export const lbToKg = (pounds: number) => pounds * 0.45359237;
export const inToCm = (inches: number) => toHundredths(inches * 2.54);
export const cmToIn = (centimeters: number) => toHundredths(centimeters * 0.393701);
export const minToSec = (minutes: number) => minutes * 60;
export const secToMin = (seconds: number) => seconds / 60;

const mgPerMmolOfGlucose = 18;
const mgPerMmolOfKetones = 10.411;
export const glucoseConcentrationMolarConcentrationToMass = (value: number) => value * mgPerMmolOfGlucose;
export const glucoseConcentrationMassToMolarConcentration = (value: number) => value / mgPerMmolOfGlucose;
export const ketoneConcentrationMolarConcentrationToMass = (value: number) => value * mgPerMmolOfKetones;
export const ketoneConcentrationMassToMolarConcentration = (value: number) => value / mgPerMmolOfKetones;

export type UnitSymbol = string | null | undefined;
export type Value = number | null | undefined;
/** Converts a value from its recorded unit to the preferred one. Returns 0 if there is no value. */
export type PreferredValue = (symbol: UnitSymbol, value: Value, preference?: string) => number;

type Conversions = Partial<Record<string, (value: number) => number>>;

/**
 * L/min can use `secToMin` because the arithmetic is the same division by 60: 120 L/min becomes 2
 * L/sec.
 */
const toMetric: Conversions = { lb: lbToKg, in: inToCm, 'L/min': secToMin };
const toImperial: Conversions = { kg: kgToLb, cm: cmToIn };
const metricPreferences = ['metric', 'mmol/L', 'L/sec'];
const knownSymbols = ['lb', 'kg', 'in', 'cm', 'L/min', 'mmHg', 'bpm', 'mg/dL', 'L', 'ACE', '%'];

export const valueInPreferredUnit: PreferredValue = (symbol, value, preference = 'imperial') => {
  if (!value || !symbol || !knownSymbols.includes(symbol)) return 0;
  const conversions = metricPreferences.includes(preference) ? toMetric : toImperial;
  // A known symbol without an entry is already in the preferred system and stays as it is: 10 kg
  // remains 10 for metric.
  return conversions[symbol]?.(value) ?? value;
};

const concentrationInPreferredUnit =
  (toMass: (value: number) => number, toMolar: (value: number) => number): PreferredValue =>
  (symbol, value, preference = 'mmol/L') => {
    if (!value || (symbol !== 'mmol/L' && symbol !== 'mg/dL')) return 0;
    // A preference other than mmol/L counts as mg/dL. For glucose, 90 mg/dL becomes 90 / 18 = 5
    // mmol/L.
    if (preference === 'mmol/L') return symbol === 'mmol/L' ? value : toMolar(value);
    return symbol === 'mg/dL' ? value : toMass(value);
  };

export const ketoneValueInPreferredUnit = concentrationInPreferredUnit(
  ketoneConcentrationMolarConcentrationToMass,
  ketoneConcentrationMassToMolarConcentration,
);
export const glucoseValueInPreferredUnit = concentrationInPreferredUnit(
  glucoseConcentrationMolarConcentrationToMass,
  glucoseConcentrationMassToMolarConcentration,
);

/**
 * There is nothing to convert, so the symbol only has to be non-empty.
 */
export const breathKetoneValueInPreferredUnit: PreferredValue = (symbol, value) => (symbol && value) || 0;
export const bodyFatPercentValueInPreferredUnit = breathKetoneValueInPreferredUnit;
