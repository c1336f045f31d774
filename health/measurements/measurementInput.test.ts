/*
 * Checks the unit converters against known pairs, including units that must pass through unchanged
 * and a missing unit, which `kgValue` takes as pounds.
 */
import {
  convertGlucoseToMetricIfNecessary,
  convertKetonesToMetricIfNecessary,
  convertToMetricIfNecessary,
  kgValue,
} from './measurementInput';

test.each([
  [convertToMetricIfNecessary, 'in', 2.5, 6.35],
  [convertToMetricIfNecessary, 'lb', 1, 0.45359237],
  [convertToMetricIfNecessary, 'mg/dL', 90, 90],
  [convertGlucoseToMetricIfNecessary, 'mg/dL', 90, 5],
  [convertGlucoseToMetricIfNecessary, 'mmol/L', 5, 5],
  [convertKetonesToMetricIfNecessary, 'mg/dL', 10.411, 1],
  [kgValue, 'kg', 70, 70],
  [kgValue, undefined, 1, 0.45359237],
])('%p of %s %d is stored as %d', (convert, unit, value, stored) => {
  // Eight decimals allow for floating-point rounding only.
  expect(convert(unit, value)).toBeCloseTo(stored, 8);
});
