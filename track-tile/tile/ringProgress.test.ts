/*
 * Checks `ringProgress` first from an empty ring and then from an earlier state.
 */
import { ringProgress } from './ringProgress';

test.each([
  [0, 8, 0, false],
  [2, 8, 0.25, false],
  [8, 8, 1, false],
  [25, 10, 0.5, true],
  [20, 10, 1, true],
  [1, 0, 1, false],
])('the ring of %d with a target of %d', (value, target, fraction, isOverTarget) => {
  expect(ringProgress(value, target)).toMatchObject({ fraction, isOverTarget });
});

// From 20 to 21 of 10, a third lap would begin, but the ring stays full. From 12 to 8, it goes
// back without starting a lap.
test.each([
  [9, 10, 1, false],
  [10, 11, 0.1, true],
  [20, 21, 1, false],
  [12, 8, 0.8, false],
])('the ring goes from %d to %d of 10', (before, value, fraction, beginsLap) => {
  expect(ringProgress(value, 10, ringProgress(before, 10))).toMatchObject({ fraction, beginsLap });
});
