/*
 * Checks the labels for a tracker id without a translation: the plural form follows the count,
 * `skipInterpolation` drops the number, and a unit without plural forms shows its name with a
 * capital.
 */
import { trackerOf } from '../testing/trackers';
import { unitDisplay } from './unitDisplay';

test("an amount's label uses the server's plural forms, or else the unit's name", () => {
  const tracker = trackerOf();
  const glass = {
    unit: 'glasses',
    display: 'glasses',
    displayOne: '{{count}} glass',
    displayOther: '{{count}} glasses',
  };
  expect([1, 3].map((value) => unitDisplay({ tracker, unit: glass, value }))).toEqual(['1 glass', '3 glasses']);
  expect(unitDisplay({ tracker, unit: glass, value: 8, skipInterpolation: true })).toBe('glasses');
  expect(unitDisplay({ tracker, unit: { unit: 'min', display: 'minutes' }, value: 30 })).toBe('30 Minutes');
});
