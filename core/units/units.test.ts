/*
 * Checks the numeric conversions and the display texts through the folder's index, with a fake
 * device locale in place of the real one. The first table covers numbers alone, and the second
 * test covers rounding, labels and blanks together.
 */
import { setDeviceLocale } from '@/platform/device/locale.fake';
import {
  bodyFatPercentValueInPreferredUnit,
  breathKetoneValueInPreferredUnit,
  formatUnit,
  glucoseValueInPreferredUnit,
  ketoneValueInPreferredUnit,
  localeUsesMetricSystem,
  preferredBodyFatPercentMeasurementUnitDisplay,
  preferredBreathKetoneMeasurementUnitDisplay,
  preferredGlucoseMeasurementUnitDisplay,
  preferredKetoneMeasurementUnitDisplay,
  preferredMeasurementUnitDisplay,
  valueInPreferredUnit,
} from '.';

// The columns are the converter, recorded unit, value, preference and expected number. An
// undefined preference selects the default, imperial: 10 cm × 0.393701 = 3.93701, rounded to 3.94.
// The 0 results come from a unit that the converter doesn't support, or from a missing unit or
// value.
test.each([
  [valueInPreferredUnit, 'lb', 100, 'metric', 45.359237],
  [valueInPreferredUnit, 'kg', 10, 'imperial', 22.0462],
  [valueInPreferredUnit, 'in', 1, 'metric', 2.54],
  [valueInPreferredUnit, 'cm', 10, undefined, 3.94],
  [valueInPreferredUnit, 'L/min', 120, 'L/sec', 2],
  [valueInPreferredUnit, 'L/min', 120, 'L/min', 120],
  [valueInPreferredUnit, 'mmol/L', 5, 'mmol/L', 0],
  [valueInPreferredUnit, undefined, 5, 'metric', 0],
  [glucoseValueInPreferredUnit, 'mg/dL', 90, 'mmol/L', 5],
  [glucoseValueInPreferredUnit, 'mmol/L', 5, 'mg/dL', 90],
  [ketoneValueInPreferredUnit, 'mmol/L', 1, 'mg/dL', 10.411],
  [ketoneValueInPreferredUnit, 'kg', 1, 'mg/dL', 0],
  [breathKetoneValueInPreferredUnit, 'ACE', 7, 'ACE', 7],
  [bodyFatPercentValueInPreferredUnit, '%', null, '%', 0],
])('%p of %s %d for %s is %d', (convert, symbol, value, preference, expected) => {
  // Comparing to six decimals absorbs floating-point error but still catches a changed conversion
  // factor.
  expect(convert(symbol, value, preference)).toBeCloseTo(expected, 6);
});

test('values are shown with their unit, and a missing value is blank', () => {
  // The two blanks have different causes: a weight of zero, and a ketone value recorded in
  // kilograms.
  expect([
    preferredMeasurementUnitDisplay('kg', 80, 'imperial'),
    preferredMeasurementUnitDisplay('in', 70, 'metric'),
    preferredMeasurementUnitDisplay('kg', 0, 'metric'),
    preferredGlucoseMeasurementUnitDisplay('mg/dL', 90, 'mmol/L', 1),
    preferredKetoneMeasurementUnitDisplay('kg', 90, 'mmol/L', 1),
    preferredBreathKetoneMeasurementUnitDisplay('ACE', 12, 'ACE', 0),
    preferredBodyFatPercentMeasurementUnitDisplay('%', 25.5),
    formatUnit('L/sec'),
    formatUnit('steps'),
  ]).toEqual(['176.4 lb', '177.8 cm', '', '5 mmol/L', '', '12 ACEs', '25.5%', 'L/s', 'steps']);
});

test('three countries measure in pounds and inches', () => {
  // The locale must be set before each call, because the country is read anew every time.
  const isMetric = (tag: string) => {
    setDeviceLocale({ tags: [tag] });
    return localeUsesMetricSystem();
  };
  expect(['en-US', 'en-LR', 'my-MM', 'en-GB', 'es-MX'].map(isMetric)).toEqual([false, false, false, true, true]);
  // Without this, the last tag, es-MX, would remain the fake device's locale.
  setDeviceLocale();
});
