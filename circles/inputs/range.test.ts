/*
 * Checks which message lands at which bound, and which texts count as a bound.
 */
import { parseBound, type Range, rangeErrors } from './range';

const rules = { lowest: 16, tooLow: 'too low', maxTooLow: 'max too low', minTooHigh: 'min too high' };

// A bound that is too low ends the check: with 40 and 15, 15 is below 16, so the crossing isn't
// reported as well.
test.each<[string, Range, boolean, object]>([
  ['one bound', { min: 18 }, true, {}],
  ['equal bounds', { min: 18, max: 18 }, true, {}],
  ['a low bound, and no further check', { min: 40, max: 15 }, true, { max: 'too low' }],
  ['two low bounds, zero among them', { min: 0, max: 15 }, false, { min: 'too low', max: 'too low' }],
  ['crossed bounds after the minimum', { min: 40, max: 30 }, false, { min: 'min too high' }],
  ['crossed bounds after the maximum', { min: 40, max: 30 }, true, { max: 'max too low' }],
])('%s', (_, range, hasLeftMaximum, errors) => {
  expect(rangeErrors(range, rules, hasLeftMaximum)).toEqual(errors);
});

test('a rule can forbid a maximum alone', () => {
  expect(rangeErrors({ max: 20 }, { ...rules, minMissing: 'min missing' }, true)).toEqual({ min: 'min missing' });
});

test('only a number is a bound', () => {
  // Zero is a real bound, while a blank text is none, and spaces around a number don't matter.
  expect(['', ' ', 'abc', '0', ' 20 '].map(parseBound)).toEqual([undefined, undefined, undefined, 0, 20]);
});
