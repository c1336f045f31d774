/*
 * Checks how fasts are counted and how the windows of a cached query change when a fast is added,
 * changed or deleted. The helpers build fasts and windows from days of one month in local time, so
 * the expected hours can be worked out by hand. The windows get their statistics from
 * `getFastsStats` itself, which is why the first table checks that function against plain numbers.
 * The later tables compare only a short form of each window.
 */
import type { BasicFastFragment } from '@/graphql/mainApiFragments.generated';
import { getFastsStats } from './fastStats';
import { type FastWindow, removeFromWindows, updateFasts, updateWindows } from './fastWindows';

const hour = 3600;

/** The days are those of May 2026, which begins on a Friday. */
const at = (day: number, hours = 0) => new Date(2026, 4, day, hours);

function fast(id: string, start: Date, end: Date | null): BasicFastFragment {
  const common = { __typename: 'Fast', goalDuration: null, isStale: false, deleted: false } as const;
  return { ...common, id, start: start.toISOString(), end: end?.toISOString() ?? null };
}

describe('the statistics of a window', () => {
  const month = [at(1), new Date(2026, 4, 31, 23, 59, 59, 999)] as const;
  // `Date` carries days over, so day 0 is 30 April and day 32 is 1 June. The total counts only the
  // hours within the month, but the longest fast counts whole: from 30 April 20:00 to 1 May 8:00
  // gives 8 and 12. Ketosis counts the hours after the twelfth, so 16 hours give 4.
  test.each([
    ['no fasts', [], { total: 0, ketosis: 0, longest: 0 }],
    ['a night', [[at(4, 20), at(5, 8)]], { total: 12, ketosis: 0, longest: 12 }],
    ['a fast of 16 hours', [[at(4, 20), at(5, 12)]], { total: 16, ketosis: 4, longest: 16 }],
    ['one that began before', [[at(0, 20), at(1, 8)]], { total: 8, ketosis: 0, longest: 12 }],
    ['one that ended after, which is not completed', [[at(31, 20), at(32, 8)]], { total: 4, ketosis: 0, longest: 0 }],
    ['a running one', [[at(10, 2), null]], { total: 10, ketosis: 0, longest: 0 }],
  ] as const)('%s', (_, times, { total, ketosis, longest }) => {
    // A running fast counts until now, so the clock has to stand still: from 2:00 to 12:00 is 10
    // hours.
    jest.useFakeTimers({ now: at(10, 12) });
    const fasts = times.map(([start, end], index) => fast(String(index), start, end));
    const stats = getFastsStats(fasts, ...month);
    // The real clock returns before the expectations, so that a failing one can't leave the fake
    // clock to later tests.
    jest.useRealTimers();
    // The month ends a millisecond before midnight, so the fast that runs past it counts 14399.999
    // seconds instead of 14400.
    expect(stats.totalFastingTime).toBeCloseTo(total * hour, 0);
    expect(stats).toMatchObject({ totalKetosisTime: ketosis * hour, maximumDurationCompleted: longest * hour });
  });
});

test.each([
  ['one that has ended by then is added', fast('b', at(5), at(6)), ['a', 'b']],
  ['one that ended later is not', fast('b', at(5), at(8)), ['a']],
  ['nor is a running one', fast('b', at(5), null), ['a']],
  ['a listed one is replaced', fast('a', at(1), null), ['a']],
])('merging a fast into a window: %s', (_, added, expected) => {
  const merged = updateFasts([fast('a', at(2), at(3))], added, at(7));
  expect(merged.map(({ id }) => id)).toEqual(expected);
  // The old and the new fast share the id, so only a comparison of the whole fast shows that it
  // was replaced.
  if (added.id === 'a') expect(merged).toEqual([added]);
});

/** The week that begins on the Monday `monday`, as the server and our own updates write it. */
const week = (monday: number) => ({
  from: at(monday).toISOString(),
  until: new Date(at(monday + 7).getTime() - 1).toISOString(),
});
const window = (monday: number, ...fasts: BasicFastFragment[]): FastWindow => {
  const { from, until } = week(monday);
  const stats = getFastsStats(fasts, new Date(from), new Date(until));
  return { __typename: 'FastWindow', start: from, end: until, fasts, ...stats };
};
/** A window's Monday, its fasts and its hours of fasting. */
const shown = (windows: FastWindow[] | undefined) =>
  windows?.map(({ start, fasts, totalFastingTime }) => [
    new Date(start ?? '').getDate(),
    fasts?.map(({ id }) => id).join(' '),
    Math.round((totalFastingTime ?? 0) / hour),
  ]);

describe('the cached windows of the week of 4 May, after a fast', () => {
  const tuesday = fast('tuesday', at(5), at(5, 10));
  // This one crosses from Sunday to Monday: 4 of its 16 hours belong to the week of 4 May, and 12
  // to the next.
  const night = fast('night', at(10, 20), at(11, 12));
  const nextWeek = fast('next', at(12), at(12, 6));
  const inWeek = fast('new', at(6), at(6, 14));

  // Each row holds the cached windows, the added fast, the Monday of the week in which it ended,
  // and the expected windows, newest first. With Tuesday's 10 hours cached, the night makes the
  // queried week 14 hours and puts a window of 12 in front. Undefined means that the windows fit
  // none of the periods.
  test.each<[string, FastWindow[], BasicFastFragment, number, unknown]>([
    ['in an empty week', [], inWeek, 4, [[4, 'new', 14]]],
    ['in a week with fasts', [window(4, tuesday)], inWeek, 4, [[4, 'tuesday new', 24]]],
    [
      'until the next week, with nothing cached',
      [],
      night,
      11,
      [
        [11, 'night', 12],
        [4, '', 4],
      ],
    ],
    [
      'until the next week',
      [window(4, tuesday)],
      night,
      11,
      [
        [11, 'night', 12],
        [4, 'tuesday', 14],
      ],
    ],
    [
      'until the next week, which is cached too',
      [window(11, nextWeek), window(4, tuesday)],
      night,
      11,
      [
        [11, 'next night', 6],
        [4, 'tuesday', 20],
      ],
    ],
    [
      'in the week, with the next one cached too',
      [window(11, nextWeek), window(4, tuesday)],
      inWeek,
      4,
      [
        [11, 'next', 6],
        [4, 'tuesday new', 30],
      ],
    ],
    ['with windows of other weeks', [window(18), window(25)], inWeek, 4, undefined],
  ])('%s', (_, windows, added, ended, expected) => {
    // The query always asks for the week of 4 May. Only the week in which the fast ended varies,
    // and the following one with it.
    const periods = { queried: week(4), ended: week(ended), following: week(ended + 7) };
    expect(shown(updateWindows(windows, added, periods))).toEqual(expected);
  });

  // Without the night, the later window is empty and disappears, which leaves 10 + 14 = 24 hours.
  // Without the 14 hours of `new`, both windows remain and get the same total for the queried
  // week, 10 + 4 = 14.
  test('was deleted: a window without fasts is removed, and the others are counted again', () => {
    const windows = [window(11, night), window(4, tuesday, inWeek)];
    expect(shown(removeFromWindows(windows, 'night', week(4)))).toEqual([[4, 'tuesday new', 24]]);
    expect(shown(removeFromWindows(windows, 'new', week(4)))).toEqual([
      [11, 'night', 14],
      [4, 'tuesday', 14],
    ]);
  });
});
