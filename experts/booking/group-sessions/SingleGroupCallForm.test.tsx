/*
 * Drives the Connect widget for one group session against a simulated cloud, from its opening
 * button through details, payment and registration. openSession stores any changed session fields
 * before it renders, then returns the cloud together with a reader for the registration inputs.
 * From there press and pay walk through the steps, and the tests compare what the screen says with
 * the requests sent and the bookings stored. Several tests alter the cloud between two steps, so
 * the widget then works with details that are already out of date.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import type { GroupSession } from '@/cloud/rows';
import { couponIds } from '@/cloud/seeds/experts';
import { unreachablePhone } from '@/cloud/subjects/expertBookings';
import { expertAccounts } from '@/core/config';
import { openedLinks } from '@/platform/device/links.fake';
import { shownVideo } from '@/platform/media/video.fake';
import { openCloud } from '@/testing/openCloud';
import { passTapGuard } from '@/testing/passTapGuard';
import { stopClock } from '@/testing/stopClock';
import { Connect, type ConnectProps } from '../../widget';

const customer = { customerName: 'Maya', customerEmail: 'maya@example.org' };

/** Opens the booking of a session, as its card does. */
async function openSession(id: string, props: Partial<ConnectProps> = {}, changes: Partial<GroupSession> = {}) {
  const cloud = await openCloud();
  const session = cloud.data.groupSessions.get(id);
  // The changes go in before rendering, so the first load already sees them. An id without a row
  // is left as it is, and the changes are then dropped.
  if (session) cloud.data.groupSessions.put({ ...session, ...changes });
  render(
    <SafeAreaInsetsContext value={{ top: 0, bottom: 0, left: 0, right: 0 }}>
      <Connect account={expertAccounts.nutrition} groupSessionIdFilter={id} {...customer} {...props} />
    </SafeAreaInsetsContext>,
  );
  fireEvent.click(await screen.findByText('Connect with Priya Raman'));
  await screen.findByTestId('group-session-info-title');
  // This is a function so that each call reads the requests made up to that moment. The JSON round
  // trip drops keys whose value is undefined, so a test can tell a field that was left out from
  // one that was sent empty.
  const registrations = () =>
    cloud.requests('RegisterForGroupSession').map(({ body }) => JSON.parse(JSON.stringify(body)).variables.input);
  return { ...cloud, registrations };
}

async function press(name: string) {
  const button = await screen.findByText(name);
  // closest looks at the element itself and at its ancestors, because the text may sit inside the
  // disabled button. A click on a disabled button would have no effect, and the test would then
  // fail at a later and less telling step.
  await waitFor(() => expect(button.closest('[aria-disabled=true], :disabled')).toBeNull());
  passTapGuard();
  // The async act also waits for state updates that follow from promises the click has started.
  // void discards the boolean that fireEvent returns.
  await act(async () => void fireEvent.click(button));
}

async function pay(cardNumber: string) {
  const card = await screen.findByLabelText('Credit Card');
  // Matters most on a second call: after a refused card, the field must come up empty instead of
  // keeping the refused number.
  expect(card).toHaveProperty('value', '');
  fireEvent.change(card, { target: { value: cardNumber } });
  await press('Submit');
}

// textContent joins neighbouring texts without a space, hence "sessionsNext". Each pattern is
// anchored at its end, so the first two prove that Next is offered, and the last two prove that
// nothing, not even a Next button, follows the message about a full or ended call.
test.each([
  [
    'session-more-plants',
    /Session 3:.*1 Spot Available!.*\$10\.00 USD No-Show Fee per session.*\$45\.00 USD\/3 sessionsNext$/,
  ],
  ['session-ask-priya', /\(45 minutes\)Priya Raman.*18 Spots Available!.*FREE!Next$/],
  ['session-knife-skills', /Sold Out!This call is already full. {2}Check back later or try a different date$/],
  ['session-breakfast', /until lunch\.This call has already ended$/],
])('the details of %s', async (id, text) => {
  await openSession(id);
  expect(screen.getByRole('dialog').textContent).toMatch(text);
});

test("the expert's picture replaces a broken one of the session, and a broken video disappears", async () => {
  const onAnalyticsEvent = jest.fn();
  const { origin } = await openSession('session-shopping-list', { onAnalyticsEvent });
  const picture = screen.getByTestId('group-session-image');
  fireEvent.error(picture);
  const next = screen.getByTestId('group-session-image');
  // Both sources are read after the first failure. The first can still be the market picture just
  // because a new element took its place; an element that was reused with another source would
  // give the expert's picture twice.
  expect([picture, next].map((image) => image.getAttribute('src'))).toEqual([
    `${origin}/pictures/scenes/market`,
    `${origin}/pictures/people/priya`,
  ]);
  fireEvent.error(next);
  expect(screen.queryByTestId('group-session-image')).toBeNull();

  // The handler is called directly and not through fireEvent, so act has to flush the state
  // change. If no video was shown, the call is skipped, and the missing third message below makes
  // the test fail.
  act(() => shownVideo.props?.onError());
  expect(screen.queryByTestId('group-call-media-video')).toBeNull();
  const failures = onAnalyticsEvent.mock.calls.flatMap(([{ action, message }]) => (action === 'error' ? message : []));
  expect(failures).toEqual([
    'Session image failed to load',
    'Session image failed to load',
    'Session video failed to load session-shopping-list',
  ]);
});

test('a refused card leads to an empty card field, and a good one registers with the coupon and the regular price', async () => {
  const onPurchase = jest.fn();
  const coupon = couponIds.halfPrice;
  const { registrations } = await openSession('session-more-plants', { coupon, onPurchase });
  await press('Next');
  expect((await screen.findByTestId('price-subheader')).textContent).toBe(
    'Reg: $45.00 USD\n3 sessions for a flat rate\n$10.00 USD No-Show Fee',
  );
  expect(screen.getAllByTestId('payment-disclaimer').map(({ textContent }) => textContent)).toEqual([
    'Card Authorization: Your card will be charged immediately for the cost of the series.',
    '$10.00 USD No-Show Fee: Charged in addition for each session you do not attend.',
  ]);
  await pay('4242424242420006');
  await screen.findByText(/security code is incorrect/);
  await press('Retry');
  await pay('4242424242424242');
  await screen.findByText(/You will receive a text or email with a link/);

  // 4500 cents are the $45.00 for all three parts together. The coupon travels as an id next to
  // that amount, which is not reduced by it.
  const pricing = {
    stripeSourceToken: '[hidden]',
    expectedCost: 4500,
    expectedCostBillingUnit: 'FLAT_RATE',
    coupon,
  };
  // The refused attempt was sent as well, so index 1 is the one with the good card. onPurchase has
  // a single call, which shows that a refusal is not reported as a purchase.
  expect(registrations()).toHaveLength(2);
  expect(registrations()[1]).toMatchObject({ expectedCost: 4500, email: 'maya@example.org', pricing });
  expect(onPurchase.mock.calls).toEqual([[{ coupon }]]);
});

test('a typed e-mail address is still there after the dialog was closed', async () => {
  await openSession('session-ask-priya');
  fireEvent.change(screen.getByLabelText('Email'), { target: { value: 'maya@work.example' } });
  fireEvent.click(screen.getByTestId('connect-widget-dialog-close'));
  // hidden: true also finds a dialog that is merely hidden from assistive technology, so this
  // waits until it has left the document.
  await waitFor(() => expect(screen.queryByRole('dialog', { hidden: true })).toBeNull());
  await press('Connect with Priya Raman');
  expect(await screen.findByLabelText('Email')).toHaveProperty('value', 'maya@work.example');
});

test('a free session that starts in three minutes only asks for a confirmation, and can be joined at once', async () => {
  const { registrations } = await openSession('session-quick-recipe', { coupon: couponIds.halfPrice });
  await press('Next');
  await screen.findByText('Please review the session time above and submit your registration');
  await press('Submit');
  await press('Join Call');
  await waitFor(() => expect(openedLinks).toEqual([expect.stringContaining('/join.html')]));
  expect(registrations()).toMatchObject([{ pricing: { expectedCost: 0 } }]);
  // The widget was given a coupon, but a free session must not send it. toMatchObject above
  // ignores extra keys, so the absence needs its own check.
  expect(registrations()[0].pricing).not.toHaveProperty('coupon');
});

test('a phone number that was refused can be removed', async () => {
  const { registrations } = await openSession('session-ask-priya', { customerPhone: unreachablePhone });
  await press('Next');
  await press('Submit');
  await screen.findByText(/submit your contact information using only a valid email address/);
  await press('Retry');
  fireEvent.change(await screen.findByLabelText('Phone'), { target: { value: '' } });
  await press('Next');
  await press('Submit');
  await screen.findByText('All Set!');
  // The emptied field must be left out of the second request; an empty string would show up here
  // as '' instead of undefined.
  expect(registrations().map(({ phoneNumber }) => phoneNumber)).toEqual([unreachablePhone, undefined]);
});

test('after a refusal, the details say that the session is full by now', async () => {
  const { data } = await openSession('session-ask-priya');
  const session = data.groupSessions.get('session-ask-priya');
  // The spots go to zero after the details were loaded, so the wizard still lets the user submit
  // and gets the refusal. Retry then has to load the session again, or the old number of spots
  // would stay on screen.
  if (session) data.groupSessions.put({ ...session, openSpots: 0 });
  await press('Next');
  await press('Submit');
  await press('Retry');
  await screen.findByText('Sold Out!');
});

test('a second registration shows and costs the full price, because the first has used the coupon', async () => {
  const { registrations, data } = await openSession('session-shopping-list', { coupon: couponIds.halfPrice });
  for (const [spots, price] of [
    ['5 Spots Available!', '$7.50 USD'],
    ['4 Spots Available!', '$15.00 USD'],
  ] as const) {
    // Waiting for the number of spots proves that the second pass works on reloaded details: the
    // first registration took one of 5 spots, and the price went from the halved $7.50 back to
    // $15.00.
    await screen.findByText(spots);
    await press('Next');
    expect((await screen.findByTestId('price-header')).textContent).toBe(price);
    await pay('4242424242424242');
    fireEvent.click(await screen.findByTestId('connect-widget-dialog-close'));
    await waitFor(() => expect(screen.queryByRole('dialog', { hidden: true })).toBeNull());
    await press('Connect with Priya Raman');
  }
  expect(registrations().map(({ pricing }: { pricing: object }) => 'coupon' in pricing)).toEqual([true, false]);
  expect(data.expertBookings.all()).toHaveLength(2);
});

test('a coupon can pay for a whole session', async () => {
  const onPurchase = jest.fn();
  const { data } = await openSession('session-shopping-list', { coupon: couponIds.welcome, onPurchase });
  await press('Next');
  // No card is entered before this, because a discounted cost of zero needs none.
  await press('Submit');
  await waitFor(() => expect(onPurchase).toHaveBeenCalledWith({ coupon: couponIds.welcome }));
  await screen.findByText('All Set!');
  expect(data.expertBookings.all()).toHaveLength(1);
});

test('a registration whose response is lost may have gone through, so the session is loaded again', async () => {
  const { mode, data } = await openSession('session-ask-priya');
  // The loss applies to the registration request alone, so the reload after Retry works. The
  // booking was stored although its response was lost: 18 spots become 17, and there is one
  // booking.
  mode('lost', { match: 'RegisterForGroupSession' });
  await press('Next');
  await press('Submit');
  await screen.findByText(/^Unable to confirm your booking/);
  await press('Retry');
  await screen.findByText('17 Spots Available!');
  expect(data.expertBookings.all()).toHaveLength(1);
});

test('a session that has begun can still be joined', async () => {
  // The clock stands 30 minutes after the start set below. The session lasts 45 minutes and so
  // ends at 10:15, which is why it does not count as ended at 10:00.
  stopClock(new Date('2026-05-04T10:00Z'));
  const startTime = '2026-05-04T09:30Z';
  const { data } = await openSession('session-ask-priya', {}, { startTime, repeatsEvery: undefined });
  await press('Next');
  await press('Submit');
  await screen.findByText('Join Call');
  expect(data.expertBookings.all()).toHaveLength(1);
});
