/** @jest-environment-options {"timeZone": "America/New_York"} */
import { groupByDay, hasAllSlotsForDay, hasLaterDay, nextAvailableDay } from './slotDays';

/**
 * The functions under test read only the start, so one duration serves for all.
 */
const slotsAt = (...times: string[]) => times.map((startTime) => ({ startTime, duration: 30 }));

// The clocks go forward on 8 March and back on 1 November.
const shortDay = new Date('2026-03-08T12:00-04:00');
const longDay = new Date('2026-11-01T00:15-04:00');

// Midnight in UTC is still 7 PM on 1 November in New York, so that day isn't complete. 8 March
// starts at 05:00 UTC and ends at 04:00 UTC, so a check that added 24 hours would miss its end.
test.each([
  ['no slot is loaded', longDay, [], false],
  ['the last is half an hour before midnight', longDay, ['2026-11-01T23:30-05:00'], false],
  ['the last is at midnight', longDay, ['2026-11-01T23:30-05:00', '2026-11-02T00:00-05:00'], true],
  ['the last is at midnight in UTC', longDay, ['2026-11-02T00:00Z'], false],
  ['the last is at the midnight after 23 hours', shortDay, ['2026-03-09T04:00Z'], true],
])('whether a day is complete if %s', (_, day, times, isComplete) =>
  expect(hasAllSlotsForDay(day, slotsAt(...times))).toBe(isComplete),
);

test('slots are grouped by the calendar day, and the next day with slots is found across a clock change', () => {
  // The first two are exactly 24 hours apart and yet share a day, since 1 November has 25.
  const [early, late, monday, march] = slotsAt(
    '2026-11-01T00:30-04:00',
    '2026-11-01T23:30-05:00',
    '2026-11-02T00:30-05:00',
    '2027-03-14T23:30-04:00',
  );
  // Destructured elements may be undefined to the compiler; this drops such entries.
  const days = groupByDay([early, late, monday, march].flatMap((slot) => slot ?? []));
  expect([...days.values()]).toEqual([[early, late], [monday], [march]]);

  const next = (day: string) => nextAvailableDay(new Date(day), days);
  expect(next('2026-10-31T23:59-04:00')).toEqual(new Date('2026-11-01T00:00-04:00'));
  // The search includes the given day, so a late hour leads back to its start.
  expect(next('2026-11-02T23:00-05:00')).toEqual(new Date('2026-11-02T00:00-05:00'));
  expect(next('2026-11-03T00:00-05:00')).toEqual(new Date('2027-03-14T00:00-05:00'));
  expect(next('2027-03-15T00:00-04:00')).toBeUndefined();
  expect(hasLaterDay(new Date('2027-03-13T12:00-05:00'), days)).toBe(true);
  // Unlike the search above, this one leaves out the day itself.
  expect(hasLaterDay(new Date('2027-03-14T00:00-05:00'), days)).toBe(false);
});
