/*
 * Checks the pure functions behind the graphs: cutting points to a range, drawing the line from
 * edge to edge, fitting the value axis, and converting values and goals to the preferred unit. The
 * last test covers the order of listed observations. Most cases use a week in March 2026 that runs
 * from the 23rd to the 30th, so days 1 to 3 are older than the range and days 25 and 28 lie in it.
 */
import { displayedObservations } from '../observations/displayedObservations';
import {
  dateHistogramToLineGraphData,
  type GraphPoint,
  graphDomain,
  lineThroughRange,
  minimizeGraphDataPoints,
} from './graphPoints';
import { DateRangeOptions, getMeasurementTarget } from './graphSettings';

/**
 * Months count from 0, so 2 is March.
 */
const march = (day: number) => new Date(2026, 2, day);
/**
 * The value equals the day, so an expected list of values also tells which points were kept.
 */
const points = (...days: number[]): GraphPoint[] => days.map((day) => ({ x: march(day), y: day }));
const valuesOf = (line: GraphPoint[]) => line.map(({ y }) => y);

// In the first case day 3 is the last one before the 23rd, so the points from there on are kept.
// Without an older point, nothing is cut.
test.each([
  ['one point before the range', [1, 2, 3, 25, 28], [3, 25, 28]],
  ['all points in the range', [25, 28], [25, 28]],
  ['the last of older points', [1, 2, 3], [3]],
])('a week keeps %s', (_, days, kept) => {
  expect(valuesOf(minimizeGraphDataPoints(points(...days), march(30), DateRangeOptions.OneWeek))).toEqual(kept);
});

// The first and last values belong to the edges: 3, 25, 28 gives 3 at the start, the two points
// inside, and 28 again at the end. A lone old value shows up only at the edges.
test.each([
  ['begins with the value from before the range', [3, 25, 28], [3, 25, 28, 28]],
  ['is flat for an old value', [3], [3, 3]],
  ['begins with its first value if there is no older one', [25, 28], [25, 25, 28, 28]],
  ['is empty without values', [], []],
])('the line %s', (_, days, values) => {
  expect(valuesOf(lineThroughRange(points(...days), march(23), march(30)))).toEqual(values);
});

// The padding is 5, so 80 and 82 give 75 to 87. For 3 the low end would be -2 and is raised to 0.
test.each([
  ['fits its values', [80, 82], [75, 87]],
  ['never starts below 0', [3], [0, 8]],
  ['is the default one without values', [], [50, 100]],
])('the value axis %s', (_, values, range) => {
  const data = values.map((y) => ({ x: march(25), y }));
  expect(graphDomain(5, 50, 100, data, march(23), march(30))).toEqual(range);
});

test('each value is converted before they are averaged', () => {
  const values = [80, 82].map((value) => ({ __typename: 'MeasurementData' as const, value, unit: 'kg' }));
  const aggregations = [{ __typename: 'DateGraphData' as const, aggregationDate: march(5).toISOString(), values }];
  const valueIn = (unit: 'metric' | 'imperial') =>
    dateHistogramToLineGraphData('weight', { __typename: 'ObservationDateHistogram', aggregations }, unit)[0]?.y;
  // The mean of 80 and 82 kg is 81, which is about 178.574 pounds.
  expect([valueIn('metric'), valueIn('imperial')]).toEqual([81, expect.closeTo(178.57, 2)]);
});

test.each([
  ['weight', 'imperial', 70, 'kg', 154.32],
  ['glucose', 'mmol/L', 100, 'mg/dL', 5.56],
] as const)('a goal for the %s is shown in %s', (type, preference, value, unit, target) => {
  const quantity = { __typename: 'Quantity' as const, value, unit, system: null, code: null };
  const goal = {
    __typename: 'Goal' as const,
    subject: null,
    startDate: null,
    target: { __typename: 'GoalTarget' as const, measure: null, detailQuantity: quantity, detailRange: null },
  };
  expect(getMeasurementTarget(type, preference, goal)).toBeCloseTo(target, 2);
  // Without a goal, the converter gets neither a value nor a unit, and has to return 0.
  expect(getMeasurementTarget(type, preference, null)).toBe(0);
});

// In UTC the times are 7:00 for `first`, 9:00 for `second` and 12:00 for `last`. Comparing the
// strings would put `second` on top, so they must be compared as moments. The entry without a time
// goes to the end.
test('observations are sorted by time, whatever their time zone, and listed once', () => {
  const edge = (id: string, effectiveDateTime: string | null) => ({ node: { id, effectiveDateTime } });
  const edges = [
    edge('undated', null),
    edge('first', '2026-03-01T08:00:00+01:00'),
    edge('last', '2026-03-01T07:00:00-05:00'),
    edge('second', '2026-03-01T09:00:00Z'),
    edge('last', '2026-03-01T07:00:00-05:00'),
  ];
  expect(displayedObservations({ edges })?.edges.map(({ node }) => node.id)).toEqual([
    'last',
    'second',
    'first',
    'undated',
  ]);
});
