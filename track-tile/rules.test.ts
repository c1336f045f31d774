/*
 * Tables of examples for small rules of the tracker tiles: ring progress, chart scales, sorting
 * and reordering, stepping, labels and colours. Each test calls plain functions without rendering
 * anything.
 */
import { stepValue } from './advanced/valueSteps';
import { chartScale } from './chart/chartScale';
import { movedTrackers } from './manage/trackerPlaces';
import { sortTrackers } from './model/catalogue';
import { trackerOf } from './testing/trackers';
import { unitDisplay } from './texts/unitDisplay';
import { ringProgress } from './tile/ringProgress';
import { darkenHexColor } from './ui/colors';

// Past the target the ring shows the current lap, so 25 of 10 gives 0.5. A lap just completed
// stays full: 20 of 10 gives 1 and not 0. A target of 0 counts as reached but not as exceeded.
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

// Going from 10 to 11 starts a new lap at 0.1, whereas from 20 to 21 the ring stays full. Lowering
// the amount never begins a lap here.
test.each([
  [9, 10, 1, false],
  [10, 11, 0.1, true],
  [20, 21, 1, false],
  [12, 8, 0.8, false],
])('the ring goes from %d to %d of 10', (before, value, fraction, beginsLap) => {
  expect(ringProgress(value, 10, ringProgress(before, 10))).toMatchObject({ fraction, beginsLap });
});

// Ticks are whole numbers, so a maximum of 0.4 leaves only the tick 0, and the top is the amount
// itself.
test.each([
  ['nothing', [0, 0], undefined, [], 0],
  ['a target above all days', [5, 3], 8, [0, 1, 2, 3, 4, 5, 6, 7, 8], 8],
  ['large amounts', [37], 30, [0, 5, 10, 15, 20, 25, 30, 35, 40], 40],
  ['less than one', [0.4], undefined, [0], 0.4],
])('the scale of a chart with %s', (_, values, target, ticks, top) => {
  expect(chartScale(values, target)).toEqual({ ticks, top });
});

// Capital letters sort before small ones, which puts Water ahead of sleep. Apples comes last
// because it has no metric id and thus isn't installed.
test('installed trackers sort by order, then by name, and all others follow', () => {
  const names = [
    trackerOf({ name: 'sleep' }),
    trackerOf({ name: 'Apples', metricId: undefined }),
    trackerOf({ name: 'Water' }),
    trackerOf({ name: 'New', order: Number.MAX_SAFE_INTEGER }),
    trackerOf({ name: 'First', order: 0 }),
  ];
  expect(sortTrackers(names).map(({ name }) => name)).toEqual(['First', 'New', 'Water', 'sleep', 'Apples']);
});

// Each name records the old order. The tracker named 3 is already at index 3 and is left out.
test('after reordering, only the moved trackers are sent, from the bottom up', () => {
  const inOrder = [2, 0, 1, 3, undefined].map((order) => trackerOf({ name: String(order), order }));
  expect(movedTrackers(inOrder).map(({ name, order }) => [name, order])).toEqual([
    ['undefined', 4],
    ['1', 2],
    ['0', 1],
    ['2', 0],
  ]);
});

// Steps land on multiples of the step: from 150 by 60 they reach 240 or 60, not 210 or 90. Going
// down stops at 0, and 0.2 plus 0.1 gives exactly 0.3.
test.each([
  [150, 60, 1, 240],
  [150, 60, -1, 60],
  [20, 60, -1, 0],
  [1200, 300, 1, 1500],
  [0.2, 0.1, 1, 0.3],
] as const)('from %d by %d: %d', (value, step, direction, next) => {
  expect(stepValue(value, step, direction)).toBe(next);
});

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

// Each channel drops by 37: BF (191) becomes 9a (154), and 02 stops at 00.
test('darkened colours stay in range, and named colours are unchanged', () => {
  expect(['#02BFF1', 'teal'].map((color) => darkenHexColor(color, -37))).toEqual(['#009acc', 'teal']);
});
