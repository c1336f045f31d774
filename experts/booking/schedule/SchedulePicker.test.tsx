/** @jest-environment-options {"timeZone": "America/New_York"} */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import type { Calendar } from '@/cloud/rows';
import { lakesideCoaches } from '@/cloud/seeds/experts';
import { openCloud, openComponent, passTapGuard, stopClock, travelTo } from '@/testing';
import { Connect } from '../../widget/Connect';
import { ConversationType } from '../../widget/state';
import * as RadioIcon from './RadioIcon';
import { forgetSlots } from './slotsQuery';

/**
 * The name by which the tests count the requests for times, and make just those fail.
 */
const slotsQuery = 'GetAvailableConversationSlotsByExpert';

/** Opens the step for an expert with 40 times a day, on the night in which the clocks go back. */
async function openPicker({ calendar }: { calendar?: Partial<Calendar> } = {}) {
  // Stopped before anything renders, because the hook reads both today and its first day from the
  // clock.
  stopClock(new Date('2026-11-01T00:15-04:00'));
  const cloud = await openCloud();
  const ida = cloud.data.experts.get('expert-ida');
  // Lays the given fields over the seeded calendar, so a test names only what it changes.
  if (ida) cloud.data.experts.put({ ...ida, calendar: { ...ida.calendar, ...calendar } });
  await openComponent(
    <Connect
      account={lakesideCoaches}
      expertIdFilter="expert-ida"
      conversationTypes={[ConversationType.scheduleVideo]}
      skipInitialQuestion
      customerName="Maya"
      customerEmail="maya@example.org"
    />,
    { cloud },
  );
  fireEvent.click(await screen.findByText(/Ida Mortensen/));
  // The paginator shows while the times are still loading, so each test has to wait for the times
  // itself.
  await screen.findByTestId('paginator');
  return cloud;
}

/**
 * Sees only the rows that are rendered, and gives an empty array if there are none.
 */
const times = () => screen.queryAllByTestId('time-slot-title').map(({ textContent }) => textContent);
const day = () => screen.getByTestId('paginator-label').textContent;
const press = (testId: string) => fireEvent.click(screen.getByTestId(testId));
const isDisabled = (testId: string) => screen.getByTestId<HTMLButtonElement>(testId).disabled;

test('the first look costs one request and the next none, and a choice is kept on other days', async () => {
  const cloud = await openPicker();
  // 25 is the number of rows that TimeSlotList renders at first, not the day's 40 times.
  await waitFor(() => expect(times()).toHaveLength(25));
  expect(isDisabled('paginator-previous')).toBe(true);
  fireEvent.click(screen.getByText('8:15 AM EST'));
  press('paginator-next');
  expect(day()).toBe('Monday 11/02/2026');
  // Sunday's choice still counts while Monday is shown, so the button is enabled.
  press('dialog-footer-next-button');
  await screen.findByText('Your Information');
  passTapGuard();
  press('dialog-footer-next-button');
  await screen.findByText(/8:15 AM EST/);

  fireEvent.click(screen.getByRole('button', { name: 'Go to 1' }));
  // The hook reads its initial day on mount, so coming back opens the day of the chosen time and
  // not Monday, the last one shown.
  await waitFor(() => expect(day()).toBe('Sunday 11/01/2026'));
  expect(times()).toHaveLength(25);
  screen.getByText('11/01/2026 8:15 AM');
  expect(isDisabled('dialog-footer-next-button')).toBe(false);
  // Still one, even after the step was opened again, because the loaded times never go stale.
  expect(cloud.requests(slotsQuery)).toHaveLength(1);
});

test('pages load until the day is complete, and a choice renders only the rows that it changes', async () => {
  // A time every five minutes around the clock takes several pages. The hook goes on until a slot
  // of Monday arrives, here on the third.
  const cloud = await openPicker({ calendar: { from: 0, to: 24, minutes: 5 } });
  await waitFor(() => expect(cloud.requests(slotsQuery)).toHaveLength(3));
  await waitFor(() => expect(isDisabled('paginator-next')).toBe(false));
  expect(times()).toHaveLength(25);

  // Set up after the first render, so it records only the rows that a press draws again.
  const rows = jest.spyOn(RadioIcon, 'RadioIcon');
  fireEvent.click(screen.getByText('12:30 AM EDT'));
  fireEvent.click(screen.getByText('12:45 AM EDT'));
  // The first press draws one row, now selected. The second draws the old row as unselected and
  // the new one as selected, in the order of the list.
  expect(rows.mock.calls.map(([{ isSelected }]) => isSelected)).toEqual([true, false, true]);

  // Sunday is complete by now, so the next request is the one that Monday needs, and it fails.
  cloud.mode('500', { match: slotsQuery });
  press('paginator-next');
  await screen.findByText('There was a problem getting available time slots.');
  expect(cloud.requests(slotsQuery)).toHaveLength(4);
  cloud.mode('normal');
  fireEvent.click(screen.getByText('Retry'));
  await waitFor(() => expect(day()).toBe('Monday 11/02/2026'));
  // Four requests so far, three for loading the held pages again, and three more until Monday is
  // complete: 4 + 3 + 3 = 10.
  await waitFor(() => expect(cloud.requests(slotsQuery)).toHaveLength(10));
  expect(times()[0]).toBe('12:00 AM EST');
});

test('from a day without times the user gets to the first that has some, and not past the last', async () => {
  // One time every three days, at midnight. Today's has passed.
  await openPicker({ calendar: { from: 0, to: 1, minutes: 60, everyDays: 3, days: 7 } });
  // The times fall on 1, 4 and 7 November, and the first has passed, so the button leads to the
  // 4th.
  fireEvent.click(await screen.findByText('Go to first available day'));
  expect([day(), times()]).toEqual(['Wednesday 11/04/2026', ['12:00 AM EST']]);
  press('paginator-next');
  // The comparison covers the whole empty state, so it also shows that the button is absent on a
  // day after today.
  expect(screen.getByTestId('time-slot-list-empty-state').textContent).toBe(
    'No time slots available for this day. Select another day.',
  );
  press('paginator-next');
  press('paginator-next');
  expect([day(), times()]).toEqual(['Saturday 11/07/2026', ['12:00 AM EST']]);
  expect(isDisabled('paginator-next')).toBe(true);
});

test('after a flight, the times are those of the new time zone', async () => {
  await openPicker();
  await screen.findByText('8:15 AM EST');
  act(() => travelTo('Europe/London'));
  // 8:15 in New York is 13:15 UTC, and London is on GMT in November.
  await screen.findByText('1:15 PM GMT');
  press('paginator-next');
  await screen.findByText('1:15 PM GMT');
});

test('a booking that ends while the user is back at the list takes its time from it', async () => {
  const cloud = await openPicker();
  await screen.findByText('8:15 AM EST');
  const startTime = new Date('2026-11-01T08:15-05:00').toISOString();
  cloud.data.expertBookings.put({ id: 'booked', expertId: 'expert-ida', startTime });
  // Without this call the list would keep the booked time, since nothing else makes it load again.
  act(() => forgetSlots('expert-ida'));
  await waitFor(() => expect(screen.queryByText('8:15 AM EST')).toBeNull());
  await screen.findByText('8:30 AM EST');
});
