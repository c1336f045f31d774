/*
 * The age changes where the elapsed days reach a whole number of 365.25-day years: 18 × 365.25 is
 * 6574.5 days, hence noon.
 */
import { simpleAgeCalc } from './recommendationInfo';

test.each([
  ['2019-01-01T11:59:59Z', '2001-01-01', 17],
  ['2019-01-01T12:00:00Z', '2001-01-01', 18],
  ['2019-01-01T00:00:00Z', '2022-06-01', 3],
])('at %s, somebody born on %s is %i', (now, birth, age) => {
  expect(simpleAgeCalc(new Date(now), new Date(birth))).toBe(age);
});
