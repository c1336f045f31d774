/*
 * Checks the calculations behind the history graphs and how the bar graph presents them. Entries
 * are first summed into seven daily points, which are then rendered as bars whose height, colour
 * and presses are examined. The other tests cover the labels, the vertical positions of sleep and
 * the splitting of fasts. Apart from the day that has yet to come, the dates are fixed ones in the
 * week of Monday, 11 May 2020.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { startOfTomorrow } from 'date-fns/startOfTomorrow';
import { PillarTypes } from '@/graphql/coding';
import { formatFastGraphData } from './fastSegments';
import { PillarHistoryBarGraph } from './PillarHistoryBarGraph';
import { convertWeeklyData, type HistoryPoint } from './pillarHistoryGraphData';
import { getFormatFunction } from './pillarHistoryLook';
import { formatStartEndData, type Period, sleepYDomain } from './sleepRanges';

/**
 * A date with a time but no offset is read as local time, so this equals day(0) in any time zone.
 * Without the time it would be midnight in UTC.
 */
const monday = new Date('2020-05-11T00:00');
const day = (index: number) => new Date(2020, 4, 11 + index);
const values = (points: HistoryPoint[]) => points.map(({ value }) => value);

const procedure = (start: string, end: string) => ({
  __typename: 'Procedure' as const,
  performedPeriod: { __typename: 'Period' as const, start, end },
});
const serving = (effectiveDateTime: string | null, value: number | null) => ({
  __typename: 'Observation' as const,
  effectiveDateTime,
  valueQuantity: { __typename: 'Quantity' as const, value, unit: null, system: null, code: null },
});

// In the first case Wednesday gets 5.5 + 10 = 15.5 minutes. The entry from Sunday to Monday gives
// its whole 30 minutes to Monday, and the last one ends after the week and is left out. In the
// second case both ends of Sunday count, 1.5 + 1 = 2.5, while the serving of 4 has no day to go
// to.
test.each([
  [
    'minutes count for the day on which they end',
    [
      procedure('2020-05-10T23:50', '2020-05-11T00:20'),
      procedure('2020-05-13T08:00:00', '2020-05-13T08:05:30'),
      procedure('2020-05-13T09:00', '2020-05-13T09:10'),
      procedure('2020-05-17T23:50', '2020-05-18T00:20'),
    ],
    [30, 0, 15.5, 0, 0, 0, 0],
  ],
  [
    'servings without a time or an amount add nothing',
    [
      serving('2020-05-17T23:59', 1.5),
      serving('2020-05-17T00:00', 1),
      serving('2020-05-12T12:00', null),
      serving(null, 4),
    ],
    [0, 0, 0, 0, 0, 0, 2.5],
  ],
])('%s', (_, data, expected) => {
  // A Thursday at noon, to show that the points start at the Monday of the week and not at the
  // reference date.
  const points = convertWeeklyData({ data, referenceDate: new Date('2020-05-14T12:00') });
  expect(values(points)).toEqual(expected);
  // Days without entries have a point as well, so the graph gets seven columns.
  expect(points.map(({ date }) => date)).toEqual([0, 1, 2, 3, 4, 5, 6].map(day));
});

// Only Tuesday's value varies, so the effect of a new highest value on Monday's bar can be seen.
test('the bars are scaled to the goal or the highest value, and report the pressed day unless it has yet to come', () => {
  const week = (second: number) => [15, second, 0, 0, 0, 0, 0].map((value, index) => ({ date: day(index), value }));
  const onSelect = jest.fn();
  const graph = (second: number) => (
    <PillarHistoryBarGraph
      pillarType={PillarTypes.Activity}
      data={week(second)}
      targetGoal={30}
      selectedDate={monday}
      newIndexSelected={onSelect}
    />
  );
  // The bar has no test id of its own. It is found as the last child of the column that holds the
  // button, so the order of the children matters here.
  const bars = () =>
    screen.getAllByTestId(/^pillar-history-graph-bar-/).map((button) => {
      const { height, backgroundColor } = getComputedStyle(button.parentElement?.lastElementChild ?? button);
      return [height, backgroundColor];
    });

  const view = render(graph(0));
  // The goal of 30 is above both values, so 15 is half of the scale.
  expect(bars().map(([height]) => height)).toEqual(['50%', '0%', '0%', '0%', '0%', '0%', '0%']);
  view.rerender(graph(60));
  // Tuesday's 60 is now the scale, and Monday's 15 falls to a quarter of it although its value is
  // the same.
  expect(
    bars()
      .map(([height]) => height)
      .slice(0, 2),
  ).toEqual(['25%', '100%']);
  // Monday is the selected day and comes first. The other days share one colour, whether or not
  // they reach the goal of 30.
  const [selected, ...others] = bars().map(([, color]) => color);
  expect(new Set(others).size).toBe(1);
  expect(others).not.toContain(selected);

  fireEvent.click(screen.getByLabelText('Pillar History for Tuesday, May 12, 2020'));
  expect(onSelect).toHaveBeenCalledWith({ date: day(1), value: 60 });

  // Relative to the real clock, because the graph disables days that are in the future when it
  // renders.
  const tomorrow = { date: startOfTomorrow(), value: 0 };
  view.rerender(
    <PillarHistoryBarGraph
      pillarType={PillarTypes.Activity}
      data={[tomorrow]}
      targetGoal={30}
      newIndexSelected={onSelect}
    />,
  );
  fireEvent.click(screen.getByLabelText(/^Pillar History/));
  // Still the one call from Tuesday's press, so the press on tomorrow wasn't reported.
  expect(onSelect).toHaveBeenCalledTimes(1);
});

// Minutes are rounded to whole numbers and servings to one decimal. Sleep is converted from
// minutes to hours, 90 / 60 = 1.5, and a day without sleep has no label.
test.each([
  [PillarTypes.Activity, 45.5, '46'],
  [PillarTypes.Nutrition, 2.25, '2.3'],
  [PillarTypes.Sleep, 90, '1.5'],
  [PillarTypes.Sleep, 0, ''],
])('a value of %s: %d is labelled "%s"', (pillar, value, label) =>
  expect(getFormatFunction(pillar)({ date: monday, value })).toBe(label),
);

const period = (startDate: string, endDate: string): Period => ({
  startDate: new Date(startDate),
  endDate: new Date(endDate),
});

// Times are hours from the midnight before the day of waking, positive before it and negative
// after it: 22:30 is 1.5 and 06:00 is -6. The point is dated by the day on which the sleep ends.
test('a sleep over midnight begins above the line of midnight', () => {
  const nights = [period('2020-05-11T22:30', '2020-05-12T06:00'), period('2020-05-13T00:00', '2020-05-13T07:15')];
  expect(formatStartEndData(nights)).toEqual([
    { date: day(1), startTime: 1.5, endTime: -6 },
    { date: day(2), startTime: 0, endTime: -7.25 },
  ]);
  // Four hours are added at both ends: 1.5 + 4 = 5.5 and -7.25 - 4 = -11.25. Without nights just
  // those four hours remain around midnight.
  expect(sleepYDomain(nights)).toEqual([5.5, -11.25]);
  expect(sleepYDomain([])).toEqual([4, -4]);
});

/**
 * The end of a day as endOfDay gives it, one millisecond before the next midnight, so parts of
 * neighbouring days don't overlap.
 */
const lastMoment = 'T23:59:59.999';

// A fast of exactly 12 hours has no second part, because it must last longer than that. The fast
// of days reaches ketosis at 18:00 on 11 May and ends three calendar days later, which leaves two
// whole days between. They are expected after the first and the last day, since toEqual also
// compares the order.
test.each([
  ['of 12 hours', '2020-05-11T08:00', '2020-05-11T20:00', [['2020-05-11T08:00', '2020-05-11T20:00']], []],
  [
    'over a night',
    '2020-05-11T20:00',
    '2020-05-12T10:00',
    [
      ['2020-05-11T20:00', `2020-05-11${lastMoment}`],
      ['2020-05-12T00:00', '2020-05-12T08:00'],
    ],
    [['2020-05-12T08:00', '2020-05-12T10:00']],
  ],
  [
    'of days',
    '2020-05-11T06:00',
    '2020-05-14T12:00',
    [['2020-05-11T06:00', '2020-05-11T18:00']],
    [
      ['2020-05-11T18:00', `2020-05-11${lastMoment}`],
      ['2020-05-14T00:00', '2020-05-14T12:00'],
      ['2020-05-12T00:00', `2020-05-12${lastMoment}`],
      ['2020-05-13T00:00', `2020-05-13${lastMoment}`],
    ],
  ],
])('a fast %s is split at midnight and at the start of ketosis', (_, start, end, base, keto) => {
  const fast = { start, end };
  const periods = (bounds: string[][]) => bounds.map(([from = '', until = '']) => period(from, until));
  expect(formatFastGraphData([fast])).toEqual([{ fast, base: periods(base), keto: periods(keto) }]);
});
