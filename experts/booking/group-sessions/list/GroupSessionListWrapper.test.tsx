/*
 * Tests the list of group sessions together with the dialog that opens from it. The list helper
 * builds the element with default props, so that a test can render it and later render it again
 * with others. The focus is on timing: what happens when props change under an open dialog, when
 * one session is opened right after another, and when the host acts as soon as the list has
 * loaded.
 */
import { act, fireEvent, render, screen, waitFor, within } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { couponIds } from '@/cloud/seeds/experts';
import { expertAccounts } from '@/core/config';
import { openCloud } from '@/testing/openCloud';
import { passTapGuard } from '@/testing/passTapGuard';
import { DefaultGroupContent } from './DefaultGroupContent';
import { GroupSessionListWrapper } from './GroupSessionListWrapper';

const list = (props: Partial<ComponentProps<typeof GroupSessionListWrapper>> = {}) => (
  <SafeAreaInsetsContext value={{ top: 0, bottom: 0, left: 0, right: 0 }}>
    <GroupSessionListWrapper
      account={expertAccounts.nutrition}
      GroupSessionContent={DefaultGroupContent}
      customerName="Maya"
      customerEmail="maya@example.org"
      {...props}
    />
  </SafeAreaInsetsContext>
);

async function press(text: string) {
  // The search is limited to the dialog, because the cards of the list can contain the same texts.
  // It throws at once if no dialog is open.
  const button = await within(screen.getByRole('dialog')).findByText(text);
  await waitFor(() => expect(button.closest('[aria-disabled=true], :disabled')).toBeNull());
  passTapGuard();
  await act(async () => void fireEvent.click(button));
}

test('the rating on a card opens the reviews, and new tags wait until the dialog has closed', async () => {
  const cloud = await openCloud();
  const { rerender } = render(list());
  const [rating] = await screen.findAllByTestId('group-session-info-bio-button');
  if (rating) fireEvent.click(rating);
  await screen.findByTestId('expert-bio-popover');
  rerender(list({ tags: ['skill:zq:sleep'] }));
  await press('Close');
  // The new tags were passed while the dialog was open, so there must still be just the first
  // search. After closing, the list searches with a tag that matches no session and shows its
  // empty state.
  expect(cloud.requests('GetGroupSessionListInitializationData')).toHaveLength(1);
  fireEvent.click(await screen.findByTestId('connect-widget-dialog-close'));
  await screen.findByText('Check back later for more group sessions!');
});

test('a session that is opened right after a registration starts with its own details, at the price without the used coupon', async () => {
  const cloud = await openCloud();
  render(list({ coupon: couponIds.halfPrice }));
  fireEvent.click(await screen.findByTestId('reserve-session-session-shopping-list'));
  await press('Next');
  await press('$7.50 USD');
  fireEvent.change(screen.getByLabelText('Credit Card'), { target: { value: '4242424242424242' } });
  await press('Submit');
  await screen.findByText('All Set!');
  fireEvent.click(screen.getByTestId('connect-widget-dialog-close'));
  // The next session is opened without waiting for the first dialog to go away. Its card field
  // must be empty, and its price is the full $45.00, since the coupon went into the $7.50 booking.
  fireEvent.click(screen.getByTestId('reserve-session-session-more-plants'));
  await press('Next');
  await press('$45.00 USD');
  expect(screen.getByLabelText('Credit Card')).toHaveProperty('value', '');
  expect(cloud.data.expertBookings.all()).toHaveLength(1);

  // The service may still grant the coupon, but a booking no longer sends it.
  fireEvent.click(screen.getByTestId('connect-widget-dialog-close'));
  const searches = () =>
    cloud.requests('GetGroupSessionListInitializationData').map(({ body }) => JSON.stringify(body));
  // The second search starts some time after the dialog was closed, so the limit is raised above
  // the default of one second.
  await waitFor(() => expect(searches()).toHaveLength(2), { timeout: 3000 });
  expect(searches()[1]).not.toContain(couponIds.halfPrice);
});

test('the host can open a session as soon as the list has loaded, and a date that cannot be read is no bound', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  await openCloud();
  const onInitializationEvent = jest.fn(({ openGroupSession }) => {
    // An unknown id throws to the host. The valid call after it must still open its session.
    expect(() => openGroupSession('unknown')).toThrow('invalid session ID: unknown');
    openGroupSession('session-breakfast');
  });
  render(list({ startDate: 'yesterday', onInitializationEvent }));
  await screen.findByText('This call has already ended');
  expect(warn).toHaveBeenCalledWith('Invalid startDate string provided to GroupSessionList: yesterday');
});

test('a list that fails to load is empty, and its host learns why', async () => {
  const cloud = await openCloud();
  // Set before rendering, so that the first search already fails. The user sees the same text as
  // for an empty list, and the error goes to the host alone.
  cloud.mode('500');
  const onInitializationEvent = jest.fn();
  render(list({ onInitializationEvent }));
  await screen.findByText('Check back later for more group sessions!');
  await waitFor(() => expect(onInitializationEvent).toHaveBeenCalledWith({ error: expect.any(Error) }));
});
