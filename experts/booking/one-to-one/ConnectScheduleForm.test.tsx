/*
 * Runs the booking dialog from the user's side against a simulated cloud, and checks both what is
 * on screen and what was booked or sent. A test opens the widget with contact details filled in,
 * then walks through the steps with the small helpers. To reach a race, it holds a response,
 * changes an expert's data in the cloud and lets the response go. The helpers wait for the step
 * that they act on, so they have to be called in the order of the wizard's steps.
 */
import { act, createEvent, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { Text } from 'react-native';
import { couponIds, lakesideCoaches, priyaAsCoach } from '@/cloud/seeds/experts';
import { unreachablePhone } from '@/cloud/subjects/expertBookings';
import { cardProvider } from '@/platform/views/cardField.fake';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import { type AppCloud, openCloud, openComponent, passTapGuard, settled, stopClock } from '@/testing';
import { Connect, type ConnectProps } from '../../widget/Connect';
import { ConsentType } from '../../widget/consentType';
import { ConversationType } from '../../widget/state';
import { WidgetVariant } from '../../widget/variants';

/**
 * Each test gets a new cloud, so the counts of bookings and requests start at zero.
 */
let cloud: AppCloud;
beforeEach(async () => {
  cloud = await openCloud();
});

/**
 * Reads the bookings that the cloud has stored. This also reveals a booking that the dialog did
 * not report.
 */
const bookings = () => cloud.data.expertBookings.all();
/**
 * The guard drops a tap that follows too closely on another. A test clicks much faster than a
 * user, so the guard has to be passed before the click.
 */
const next = () => {
  passTapGuard();
  fireEvent.click(screen.getByTestId('dialog-footer-next-button'));
};
const press = async (text: string) => fireEvent.click(await screen.findByText(text));
const type = async (testId: string, value: string) =>
  fireEvent.change(await screen.findByTestId(testId), { target: { value } });

/**
 * The given props come last and so replace the defaults, as with a phone number that is to be
 * refused. The contact details are filled in, so the contact step can be confirmed without typing.
 */
async function openBooking(props: Partial<ConnectProps>) {
  await openComponent(
    <Connect
      account={lakesideCoaches}
      variant={WidgetVariant.transparent}
      skipInitialQuestion
      customerName="Maya"
      customerEmail="maya@example.org"
      customerPhone="+12185550123"
      {...props}
    >
      <Text>Ask a coach</Text>
    </Connect>,
    { cloud },
  );
  await press('Ask a coach');
}

/** Today may have no free time left. */
async function chooseTomorrow() {
  // The button is disabled at first. A click before it is enabled would do nothing, and the slot
  // would then be taken from the wrong day.
  const nextDay = await screen.findByTestId('paginator-next');
  await waitFor(() => expect(nextDay).toHaveProperty('disabled', false));
  fireEvent.click(nextDay);
  // The search fails if there is no slot at all, so the condition below only satisfies the type
  // checker.
  const [slot] = await screen.findAllByTestId('time-slot-title');
  if (slot) fireEvent.click(slot);
  next();
}

async function payWith(card: string) {
  // Every payment in these tests also checks that the field starts empty, so a card number left
  // over from an earlier try makes the test fail.
  const field = await screen.findByLabelText('Credit Card');
  expect(field).toHaveProperty('value', '');
  fireEvent.change(field, { target: { value: card } });
  next();
}

test('a refused card leads back to an empty card field, and a good one then books once', async () => {
  const onPurchase = jest.fn();
  await openBooking({ expertIdFilter: 'expert-omar', conversationTypes: [ConversationType.callNow], onPurchase });
  await screen.findByText('Your Information');
  next();
  await payWith('4000000000000002');
  await screen.findByText('Your card was declined due to being expired. Please try a different card');
  expect(onPurchase).not.toHaveBeenCalled();
  await press('Retry');
  // The check for an empty field inside this helper is what proves the first half of the test's
  // title.
  await payWith('4242424242424242');
  await waitFor(() => expect(onPurchase).toHaveBeenCalledTimes(1));
  expect(bookings()).toHaveLength(1);
});

test('a user whose number is refused can book a video by e-mail alone', async () => {
  await openBooking({
    expertIdFilter: 'expert-grace',
    conversationTypes: [ConversationType.scheduleVideo],
    customerPhone: unreachablePhone,
  });
  await chooseTomorrow();
  await screen.findByText('Your Information');
  next();
  await screen.findByText(/^Your phone number could not be validated/);
  await press('Retry');
  await type('contact-information-phone-input', '');
  next();
  await screen.findByText('Join Call');
  const sent = cloud.requests('ScheduleVideoConversation').map(({ body }) => body);
  // Both tries reached the cloud: the first with the number that it refuses, the second with an
  // empty one.
  expect(sent).toMatchObject([{ variables: { phone: unreachablePhone } }, { variables: { phone: '' } }]);
});

test('a double tap on the chosen time does not confirm the next step, which would book', async () => {
  // On a busy machine, the two taps would be too far apart.
  const clock = jest.spyOn(performance, 'now').mockReturnValue(performance.now());
  await openBooking({ expertIdFilter: 'expert-grace', conversationTypes: [ConversationType.scheduleVideo] });
  await chooseTomorrow();
  const button = screen.getByTestId('dialog-footer-next-button');
  // The time stamp has to be read before the guard is passed. The tap then counts as made at the
  // moment of the first one, although it is handled later, so the guard must go by when the user
  // tapped.
  const secondTap = Object.defineProperty(createEvent.click(button), 'timeStamp', { value: performance.now() });
  // As if the app were busy for a second before it handles the tap.
  passTapGuard();
  fireEvent(button, secondTap);
  // The contact step is still there, so the second tap was dropped. The proper tap after it does
  // book, which shows that the guard does not block the button for good.
  expect(screen.queryByText('Your Information')).not.toBeNull();
  next();
  await screen.findByText('Join Call');
  clock.mockRestore();
});

test('a card that is accepted after the dialog was closed books nothing, even if it is open again', async () => {
  // The card provider's promise stays pending until the test calls `accept`, which leaves time to
  // close the dialog and open it again in between.
  let accept = (_token: string) => {};
  cardProvider.createToken = () => new Promise((resolve) => (accept = resolve));
  await openBooking({ expertIdFilter: 'expert-omar', conversationTypes: [ConversationType.callNow] });
  await screen.findByText('Your Information');
  next();
  await payWith('4242424242424242');
  fireEvent.click(screen.getByTestId('connect-widget-dialog-close'));
  passTapGuard();
  // The dialog is opened again without waiting for the wizard to go. The payment step is therefore
  // still there to receive the late token, which is the case at risk.
  await press('Ask a coach');
  await act(async () => accept('tok_local_0_test'));
  expect(screen.queryByText('Billing Information')).not.toBeNull();
  expect(cloud.requests('StartConversation')).toEqual([]);
});

const goBack = () => fireEvent.keyDown(screen.getByRole('dialog'), { key: 'Escape' });
/**
 * A closed dialog that is still mounted is hidden from queries by role, so `hidden: true` is
 * needed to find it and read its state.
 */
const isOpen = () => screen.getByRole('dialog', { hidden: true }).getAttribute('aria-hidden') === 'false';

/** Presses a button of the expert's card. */
async function choose(name: string, button: 'Talk Now' | 'Schedule') {
  // Several experts may be listed with the same buttons, so the click is limited to the card that
  // contains the name.
  const card = (await screen.findByText(name)).closest<HTMLElement>('[data-testid=expert-list-item]');
  if (!card) throw new Error(`${name} has no card`);
  passTapGuard();
  fireEvent.click(within(card).getByText(button));
}

async function confirmContact() {
  await screen.findByText('Your Information');
  next();
}

/** Closes the dialog, and waits until its wizard has gone. */
async function close() {
  fireEvent.click(await screen.findByTestId('connect-widget-dialog-close'));
  await waitFor(() => expect(screen.queryByRole('dialog', { hidden: true })).toBeNull());
}

/**
 * The variables of each request for the operation, in the order sent. Parsing the JSON again
 * yields an untyped value, so tests can read any field of it.
 */
const sent = (operation: string) =>
  cloud.requests(operation).map(({ body }) => JSON.parse(JSON.stringify(body)).variables);

test('a second booking shows and sends the full price, because the first has used the coupon', async () => {
  await openBooking({ coupon: couponIds.halfPrice, conversationTypes: [ConversationType.callNow] });
  await choose('Omar Sayegh', 'Talk Now');
  // The coupon halves the price of $2.50 per minute to $1.25.
  await screen.findByText(/^You: \$1\.25/);
  await confirmContact();
  await payWith('4242424242424242');
  await close();
  expect(cloud.data.coupons.get(couponIds.halfPrice)).toMatchObject({ isUsed: true });

  // The response with the experts is held until the end of the test. The full price below
  // therefore has to appear without its help.
  const respond = cloud.hold('GetExpertiseSources');
  await press('Ask a coach');
  await choose('Omar Sayegh', 'Talk Now');
  await screen.findByText('$2.50 USD per minute');
  await confirmContact();
  await payWith('4242424242424242');
  await screen.findByText('All Set!');
  // The first request carries the coupon and the second has none, so the price sent matches the
  // one shown.
  expect(sent('StartConversation').map(({ pricing }) => pricing.coupon)).toEqual([couponIds.halfPrice, undefined]);
  expect(bookings()).toHaveLength(2);
  respond();
});

test('a time and a card belong to the booking for which they were entered', async () => {
  // With the clock at 4 May, the slot chosen for tomorrow is on 05/05/2026, and a call right now
  // is on 05/04/2026. The date on the payment step thus tells which of them is used.
  stopClock(new Date('2026-05-04T10:00'));
  await openBooking({});
  await choose('Omar Sayegh', 'Schedule');
  await chooseTomorrow();
  await confirmContact();
  await screen.findByText(/05\/05\/2026/);
  // Three steps back lead from the payment over the contact details and the time to the list of
  // experts.
  for (let steps = 0; steps < 3; steps += 1) goBack();
  // The same expert keeps the chosen slot, but a call right now must not use it, so today's date
  // is expected.
  await choose('Omar Sayegh', 'Talk Now');
  await confirmContact();
  await screen.findByText(/05\/04\/2026/);
  // This request fails after the card was accepted, so a token exists when the user turns to
  // another expert.
  cloud.mode('500', { match: 'StartVideoConversation' });
  await payWith('4242424242424242');
  await press('Retry');
  await screen.findByText('Your Information');
  goBack();
  await choose('Rubén Castellanos', 'Talk Now');
  cloud.mode('normal');
  await screen.findByText('Connect Now');
  await confirmContact();
  await screen.findByText('Screen Share / Video');
  // The recorded requests show a token as "[hidden]". The first booking had one. The second, for
  // another expert, must have none, or the card would be used for a booking for which it was not
  // entered.
  expect(sent('StartVideoConversation').map(({ stripeSourceToken }) => stripeSourceToken)).toEqual([
    '[hidden]',
    undefined,
  ]);
  expect(bookings()).toMatchObject([{ expertId: 'expert-ruben' }]);
});

test('during a booking the dialog stays open, and afterwards Back closes it instead of leading to another one', async () => {
  const onPurchase = jest.fn();
  await openBooking({ expertIdFilter: 'expert-grace', onPurchase });
  await choose('Grace Halloran', 'Schedule');
  await chooseTomorrow();
  await screen.findByText('Your Information');
  // Holding the response keeps the booking under way while the test tries to leave the dialog.
  const respond = cloud.hold('ScheduleVideoConversation');
  next();
  await screen.findByText(/^Wait just a moment/);
  // Back must have no effect now. That shows only later, when the dialog is still open after the
  // response.
  goBack();
  expect(screen.queryByTestId('connect-widget-dialog-close')).toBeNull();
  respond();
  await screen.findByText('Join Call');
  await screen.findByTestId('connect-widget-dialog-close');
  expect(isOpen()).toBe(true);
  goBack();
  await waitFor(() => expect(isOpen()).toBe(false));
  expect(onPurchase).toHaveBeenCalledTimes(1);
  expect(bookings()).toHaveLength(1);
});

test('after a refusal the new price is shown before the booking is sent again', async () => {
  await openBooking({ expertIdFilter: 'expert-ruben', conversationTypes: [ConversationType.callNow] });
  await screen.findByText('$1.50 USD per minute');
  // Loading has to finish before the price changes. Otherwise the widget could receive the new
  // price early, and there would be nothing to refuse.
  await settled();
  const ruben = cloud.data.experts.get('expert-ruben');
  // Amounts are in cents: 300 is shown as $3.00, up from $1.50.
  if (ruben) cloud.data.experts.put({ ...ruben, costPerMinute: 300 });
  await confirmContact();
  await press('Retry');
  await screen.findByText('$3.00 USD per minute');
  expect(shownDialogs).toMatchObject([{ title: 'The price has changed' }]);
  // The retry leads back to a step with the price and does not book by itself. The user has to
  // confirm again, which then gives exactly one booking.
  expect(bookings()).toEqual([]);
  await confirmContact();
  await screen.findByText('All Set!');
  expect(bookings()).toHaveLength(1);
});

test('a price that rises after the last step that shows it is not booked unseen', async () => {
  const { account, expertId } = priyaAsCoach;
  await openBooking({ account, expertIdFilter: expertId, conversationTypes: [ConversationType.callNow] });
  const respond = cloud.hold('GetExpertiseSources', 'slow');
  await choose('Priya Raman', 'Talk Now');
  await screen.findByText('$2.00 USD per minute');
  await confirmContact();
  await payWith('4242424242424242');
  await screen.findByText('How a session works');
  const priya = cloud.data.experts.get(expertId);
  // The price rises from $2.00 to $9.00 on a step that shows none. The response is released after
  // the change, so the widget may hold the new price without the user having seen it.
  if (priya) cloud.data.experts.put({ ...priya, costPerMinute: 900 });
  respond();
  await settled();
  // The button that connects stays disabled until the links have been opened, so the test clicks
  // each of them.
  for (const link of screen.getAllByTestId('connect-widget-pre-call-step-link')) {
    passTapGuard();
    fireEvent.click(link);
  }
  const connect = screen.getByTestId('connect-widget-pre-call-steps-next-button');
  await waitFor(() => expect(connect).toHaveProperty('disabled', false));
  passTapGuard();
  fireEvent.click(connect);
  await press('Retry');
  await screen.findByText('$9.00 USD per minute');
  expect(bookings()).toEqual([]);
});

test('a no-show fee is named before the booking, also without a payment step', async () => {
  const ruben = cloud.data.experts.get('expert-ruben');
  // Without a price per minute there is no payment step to name the fee, so the step after the
  // choice of time has to. 2500 cents are shown as $25.00.
  if (ruben) cloud.data.experts.put({ ...ruben, costPerMinute: 0, noShowFee: 2500 });
  await openBooking({ expertIdFilter: 'expert-ruben', conversationTypes: [ConversationType.scheduleVideo] });
  await chooseTomorrow();
  await screen.findByText('Schedule Now');
  await screen.findByText('$25.00 USD No-Show Fee');
});

test('the user can go on if the payment step, which asks for the consent, turns out to be needed', async () => {
  // The answer reflects the data at its release: the price of 300 set in the meantime arrives as
  // $3.00.
  const respond = cloud.hold('GetExpertiseSources', 'slow');
  await openBooking({ conversationTypes: [ConversationType.callNow], consentType: ConsentType.oem });
  await choose('Grace Halloran', 'Talk Now');
  await screen.findByRole('checkbox');
  const grace = cloud.data.experts.get('expert-grace');
  if (grace) cloud.data.experts.put({ ...grace, costPerMinute: 300 });
  respond();
  await screen.findByText('$3.00 USD per minute');
  // The checkbox was shown while the expert was free, and the test leaves it unticked. Going on
  // must still work, since the payment step now asks for the consent.
  await confirmContact();
  await screen.findByText('Billing Information');
});

test('a payment step that is no longer needed does not lead on to the booking', async () => {
  await openBooking({ conversationTypes: [ConversationType.callNow] });
  await screen.findByText('Omar Sayegh');
  // The first opening loads Omar with his price. The second one starts from this data, which is
  // why the payment step appears although he is free by then.
  await settled();
  fireEvent.click(screen.getByTestId('connect-widget-dialog-close'));
  await waitFor(() => expect(screen.queryByRole('dialog', { hidden: true })).toBeNull());
  const omar = cloud.data.experts.get('expert-omar');
  if (omar) cloud.data.experts.put({ ...omar, costPerMinute: 0 });
  const respond = cloud.hold('GetExpertiseSources');
  await press('Ask a coach');
  await choose('Omar Sayegh', 'Talk Now');
  await confirmContact();
  await screen.findByText('Billing Information');
  respond();
  await screen.findByText('FREE!');
  // When the payment step drops out, the step in its place must not be the one that books. The
  // user is back at the contact details.
  await screen.findByText('Connect Now');
  expect(bookings()).toEqual([]);
});

/** The next response also reports an error, as for a field that the service could not fill in. */
function failInPart() {
  // The real request still goes out and books. Only the response is changed: it keeps its data and
  // gains an error.
  const send = globalThis.fetch;
  jest.spyOn(globalThis, 'fetch').mockImplementationOnce(async (...request) => {
    const body = await (await send(...request)).json();
    const error = { message: 'There is no link', extensions: { code: 'INVALID_PHONE_NUMBER' } };
    return Response.json({ ...body, errors: [error] });
  });
}

// In all three cases the cloud stores the booking but the widget gets no clear answer, so it may
// neither report success nor invite the user to book the same time again.
test.each([
  ['lost', () => cloud.mode('lost', { match: 'ScheduleVideoConversation' })],
  ['a 504', () => cloud.mode('504', { match: 'ScheduleVideoConversation' })],
  ['incomplete', failInPart],
])('a booking whose response is %s may have gone through', async (_, prepare) => {
  await openBooking({ expertIdFilter: 'expert-grace', conversationTypes: [ConversationType.scheduleVideo] });
  await chooseTomorrow();
  await screen.findByText('Your Information');
  // This comes right before the tap because the altered response applies to the next request,
  // which has to be the booking.
  prepare();
  next();
  await screen.findByText(/^Unable to confirm your booking\. It may have gone through/);
  expect(bookings()).toHaveLength(1);
  await press('Retry');
  // The time that may be booked is no longer offered.
  const nextDay = await screen.findByTestId('paginator-next');
  await waitFor(() => expect(nextDay).toHaveProperty('disabled', false));
  fireEvent.click(nextDay);
  // The first slot, 9:00, was the one booked, so the list now starts at 9:30.
  await screen.findByText(/^9:30/);
  expect(screen.queryByText(/^9:00/)).toBeNull();
});
