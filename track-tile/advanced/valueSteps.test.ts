/*
 * Checks that steps land on multiples and halves follow the direction: 150 by 60 becomes 240 or
 * 60.
 */
import { stepValue } from './valueSteps';

test.each([
  [150, 60, 1, 240],
  [150, 60, -1, 60],
  [20, 60, -1, 0],
  [1200, 300, 1, 1500],
  [0.2, 0.1, 1, 0.3],
] as const)('from %d by %d: %d', (value, step, direction, next) => {
  expect(stepValue(value, step, direction)).toBe(next);
});
