/*
 * Checks the fasting helpers at the edges where their results change, such as the last second
 * before a zone, with fixed times so that no result depends on the clock.
 */
import {
  currentDisplayedFastingZones,
  currentFastingZone,
  FastingZone,
  fastArcCompleteAngle,
  fastTypeLabel,
  isActivelyFasting,
  targetFastingUser,
  wholeNumberHourIncrement,
} from './fastingZones';

const { Initial, Ketosis, HeavyKetosis, Autophagy, PeakGH, MinimumInsulin, ImmuneRegeneration } = FastingZone;
/**
 * In the order in which a fast reaches them and without the initial zone, so the first `shown`
 * entries are the expected list.
 */
const all = [Ketosis, HeavyKetosis, Autophagy, PeakGH, MinimumInsulin, ImmuneRegeneration];

// The shown zones include the next one: 43,200 seconds reach ketosis, so two are shown. After the
// last zone there is no next one, and the count stays at 6. `NaN` fails every comparison and falls
// back to the initial zone.
test.each([
  [Number.NaN, Initial, 1],
  [-1, Initial, 1],
  [43_199, Initial, 1],
  [43_200, Ketosis, 2],
  [86_399, HeavyKetosis, 3],
  [172_800, PeakGH, 5],
  [194_400, MinimumInsulin, 6],
  [10_000_000, ImmuneRegeneration, 6],
])('after %d seconds a fast is in the zone %s', (seconds, zone, shown) => {
  expect(currentFastingZone(seconds)).toBe(zone);
  expect(currentDisplayedFastingZones(seconds)).toEqual(all.slice(0, shown));
});

test("a fast's ring ends between its shortest and its full length", () => {
  const fast = (hours: number, goalDuration?: number) =>
    fastArcCompleteAngle({
      start: '2026-03-02T08:00:00Z',
      end: new Date(Date.UTC(2026, 2, 2, 8 + hours)).toISOString(),
      goalDuration,
    });
  // The ring runs from 40 to 320 degrees, so half of a goal gives 40 + 140 = 180, be it 8 of the
  // default 16 hours or 6 of 12. A fast without progress is raised to 47, and 30 hours are cut off
  // at 320.
  expect([fast(0), fast(8), fast(6, 12 * 3600), fast(30)]).toEqual([47, 180, 180, 320]);
  expect([isActivelyFasting(null), isActivelyFasting({ end: null }), isActivelyFasting({ end: 'x' })]).toEqual([
    false,
    true,
    false,
  ]);
});

// 5,400 seconds are 1.5 hours. Adding 1 first rounds down to 1 and gives 2 hours; subtracting 1
// first rounds up to 2 and gives 1. Zero rounds up as well, so it gives 2.
test.each([
  [1, 5400, 7200],
  [-1, 5400, 3600],
  [0, 5400, 7200],
])('%d hours from %d seconds make %d', (hours, seconds, result) => {
  expect(wholeNumberHourIncrement(hours, seconds)).toBe(result);
});

// "20" has no case of its own and gets the default level, and the plan "16" has no label of its
// own and gets the text with the hours.
test('targets and plans have their own names', () => {
  expect(['12', '48', '18', '20'].map((hours) => targetFastingUser(hours).title)).toEqual([
    'BEGINNER',
    'INTERMEDIATE',
    'HIGH INTERMEDIATE',
    'EXPERT',
  ]);
  expect(['OMAD', 'AD', '16'].map(fastTypeLabel)).toEqual(['ONE MEAL A DAY', 'ALTERNATE DAY', '16 HOUR FAST']);
});
