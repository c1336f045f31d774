/*
 * Checks the bounds of fasting windows and pillar weeks with dates at the edges of weeks, months
 * and a year.
 */
import { createFastingWindow, getPillarWeekEndDate, getPillarWeekStartDate } from './index';

/**
 * A date with a time but no offset is parsed as local time, whereas a date alone would be UTC. The
 * inputs therefore need their time part.
 */
const local = (text: string) => new Date(text);
/** Without the offset, which depends on the time zone of the machine. */
const bounds = ({ from, until }: { from: string; until: string }) => [from.slice(0, 23), until.slice(0, 23)];

// With three months, going back from 1 May gives 1 February, whose month ends on the 28th, so
// `from` is 1 March. In the last row the two types differ, so the four months are counted from the
// end of the week: 17 May becomes 17 January, and `from` is the day after.
test.each([
  ['a Sunday belongs to the week before it', '2026-05-17T12:00', {}, ['2026-05-11', '2026-05-17']],
  ['a Monday starts its week', '2026-05-18T00:00', {}, ['2026-05-18', '2026-05-24']],
  ['a calendar week', '2026-05-17T12:00', { windowType: 'week' }, ['2026-05-17', '2026-05-23']],
  [
    'months of different lengths',
    '2026-05-15T12:00',
    { windowType: 'month', fromDiffType: 'month', fromDiffDuration: 3 },
    ['2026-03-01', '2026-05-31'],
  ],
  ['a year', '2026-05-15T12:00', { windowType: 'year', fromDiffType: 'year' }, ['2026-01-01', '2026-12-31']],
  [
    'weeks over four months',
    '2026-05-15T12:00',
    { fromDiffDuration: 4, fromDiffType: 'months' },
    ['2026-01-18', '2026-05-17'],
  ],
] as const)('the fasting window of %s', (_, date, options, [from, until]) => {
  const window = createFastingWindow({ date: local(date), ...options });
  expect(bounds(window)).toEqual([`${from}T00:00:00.000`, `${until}T23:59:59.999`]);
});

test('a window ends where the next one begins', () => {
  const { from, until, windowSize } = createFastingWindow({ date: local('2026-05-15T12:00') });
  // `until` is the last millisecond of the window, hence the 1. By default `from` reaches back one
  // week, so the range holds exactly one window.
  expect(windowSize).toBe((Date.parse(until) + 1 - Date.parse(from)) / 1000);
});

// In the last row, clocks in much of Europe go forward on that Sunday. The week is then an hour
// shorter, and adding 7 × 24 hours would miss midnight.
test.each([
  ['2026-05-17T23:59', '2026-05-11T00:00', '2026-05-18T00:00'],
  ['2026-05-18T00:00', '2026-05-18T00:00', '2026-05-25T00:00'],
  ['2026-03-29T12:00', '2026-03-23T00:00', '2026-03-30T00:00'],
])('the pillar week of %s', (date, start, end) => {
  expect([getPillarWeekStartDate, getPillarWeekEndDate].map((bound) => bound(local(date)))).toEqual([
    local(start),
    local(end),
  ]);
});
