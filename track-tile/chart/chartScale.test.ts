/*
 * Checks the ticks and the top: 37 is rounded up to 40, while 0.4 has only the tick 0 and is
 * itself the top.
 */
import { chartScale } from './chartScale';

test.each([
  ['nothing', [0, 0], undefined, [], 0],
  ['a target above all days', [5, 3], 8, [0, 1, 2, 3, 4, 5, 6, 7, 8], 8],
  ['large amounts', [37], 30, [0, 5, 10, 15, 20, 25, 30, 35, 40], 40],
  ['less than one', [0.4], undefined, [0], 0.4],
])('the scale of a chart with %s', (_, values, target, ticks, top) => {
  expect(chartScale(values, target)).toEqual({ ticks, top });
});
