const toHundredths = (value: number) => Math.round(value * 100) / 100;

// The weight factors are no exact inverses: values that were stored with them keep their look.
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

type UnitSymbol = string | null | undefined;
type Value = number | null | undefined;
/** Turns a value with the unit it was recorded in into the preferred one; 0 when there is nothing to show. */
export type PreferredValue = (symbol: UnitSymbol, value: Value, preference?: string) => number;

const unchanged = (value: number) => value;

/** For each recorded unit the way to the preferred system, and to the other one. */
const conversions: Partial<Record<string, { metric: (value: number) => number; imperial: (value: number) => number }>> =
  {
    lb: { metric: lbToKg, imperial: unchanged },
    kg: { metric: unchanged, imperial: kgToLb },
    in: { metric: inToCm, imperial: unchanged },
    cm: { metric: unchanged, imperial: cmToIn },
    'L/min': { metric: secToMin, imperial: unchanged },
    mmHg: { metric: unchanged, imperial: unchanged },
    bpm: { metric: unchanged, imperial: unchanged },
    'mg/dL': { metric: unchanged, imperial: unchanged },
    L: { metric: unchanged, imperial: unchanged },
    ACE: { metric: unchanged, imperial: unchanged },
    '%': { metric: unchanged, imperial: unchanged },
  };
const metricPreferences = ['metric', 'mmol/L', 'L/sec'];

export const valueInPreferredUnit: PreferredValue = (symbol, value, preference = 'imperial') => {
  const system = metricPreferences.includes(preference) ? 'metric' : 'imperial';
  return (value && conversions[symbol ?? '']?.[system](value)) || 0;
};

const concentrationInPreferredUnit =
  (toMass: (value: number) => number, toMolar: (value: number) => number): PreferredValue =>
  (symbol, value, preference = 'mmol/L') => {
    if (!value || (symbol !== 'mmol/L' && symbol !== 'mg/dL')) return 0;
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

export const breathKetoneValueInPreferredUnit: PreferredValue = (symbol, value) => (symbol && value) || 0;
export const bodyFatPercentValueInPreferredUnit = breathKetoneValueInPreferredUnit;
