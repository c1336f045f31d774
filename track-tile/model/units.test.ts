/*
 * Pins down how amounts convert between the unit a user sees and the stored one: durations go
 * through seconds, quantities through their tracker's default unit. The trackers below are shared,
 * and the cases override only `unit`.
 */
import { trackerOf } from '../testing/trackers';
import { convertToPreferredUnit, convertToStoreUnit, inStoredUnit } from './units';

const minutes = { code: 'min', unit: 'minutes', display: 'Minutes' };
const hours = { code: 'h', unit: 'hours', display: 'Hours' };
const duration = trackerOf({ resourceType: 'Procedure', units: [{ ...hours, default: true }, minutes] });
const storedInHours = trackerOf({ units: [minutes, { ...hours, default: true }] });
const weight = trackerOf({
  units: [
    { code: 'kg', unit: 'kg', display: 'kg', default: true },
    { code: '[lb_av]', unit: 'lb', display: 'lb' },
  ],
});

// Minutes times 60 over 3600 give hours, so 90 minutes are stored as 1.5 and 20 as 1/3. Pounds and
// kilograms have no factor in seconds, so they pass through unchanged.
test.each([
  ['a duration is stored in seconds, whatever its units', { ...duration, unit: 'minutes' }, 25, 1500],
  ['hours of a duration', { ...duration, unit: 'hours' }, 2, 7200],
  ['a quantity in a unit of its own', { ...storedInHours, unit: 'minutes' }, 90, 1.5],
  ['20 minutes of an hour read back as 20', { ...storedInHours, unit: 'minutes' }, 20, 1 / 3],
  ['other units are never converted', { ...weight, unit: 'lb' }, 154.5, 154.5],
  ['without a chosen unit, the default one', duration, 1, 3600],
])('amounts survive the round trip through storage: %s', (_, tracker, shown, stored) => {
  expect(convertToStoreUnit(shown, tracker)).toBeCloseTo(stored, 9);
  expect(convertToPreferredUnit(stored, tracker)).toBe(shown);
  expect(convertToStoreUnit(stored, inStoredUnit(tracker))).toBe(stored);
});

// Halves round up: 89 / 60 is about 1.48 and gives 1, while 90 / 60 is 1.5 and gives 2.
test.each([
  [89, 'minutes', 1],
  [90, 'minutes', 2],
  [5400, 'hours', 2],
])('%d seconds show as whole %s', (stored, unit, shown) => {
  expect(convertToPreferredUnit(stored, { ...duration, unit })).toBe(shown);
});

test('a sum of fractions is shown without floating-point error', () => {
  expect(convertToPreferredUnit(0.1 + 0.2, weight)).toBe(0.3);
});
