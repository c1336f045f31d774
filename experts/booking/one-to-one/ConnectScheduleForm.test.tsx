import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { lakesideCoaches } from '@/cloud/seeds/experts';
import { unreachablePhone } from '@/cloud/subjects/expertBookings';
import { cardProvider } from '@/platform/views/cardField.fake';
import { type AppCloud, openCloud, openComponent, passTapGuard } from '@/testing';
import { Connect, type ConnectProps } from '../../widget/Connect';
import { ConversationType } from '../../widget/state';
import { WidgetVariant } from '../../widget/variants';

let cloud: AppCloud;
beforeEach(async () => {
  cloud = await openCloud();
});

const bookings = () => cloud.data.expertBookings.all();
const next = () => {
  passTapGuard();
  fireEvent.click(screen.getByTestId('dialog-footer-next-button'));
};
const press = async (text: string) => fireEvent.click(await screen.findByText(text));
const type = async (testId: string, value: string) =>
  fireEvent.change(await screen.findByTestId(testId), { target: { value } });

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
  const nextDay = await screen.findByTestId('paginator-next');
  await waitFor(() => expect(nextDay).toHaveProperty('disabled', false));
  fireEvent.click(nextDay);
  const [slot] = await screen.findAllByTestId('time-slot-title');
  if (slot) fireEvent.click(slot);
  next();
}

async function payWith(card: string) {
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
  expect(sent).toMatchObject([{ variables: { phone: unreachablePhone } }, { variables: { phone: '' } }]);
});

test('a double tap on the chosen time does not confirm the next step, which would book', async () => {
  await openBooking({ expertIdFilter: 'expert-grace', conversationTypes: [ConversationType.scheduleVideo] });
  await chooseTomorrow();
  fireEvent.click(screen.getByTestId('dialog-footer-next-button'));
  expect(screen.queryByText('Your Information')).not.toBeNull();
  next();
  await screen.findByText('Join Call');
});

test('a card that is accepted after the dialog was closed books nothing', async () => {
  let accept = (_token: string) => {};
  cardProvider.createToken = () => new Promise((resolve) => (accept = resolve));
  await openBooking({ expertIdFilter: 'expert-omar', conversationTypes: [ConversationType.callNow] });
  await screen.findByText('Your Information');
  next();
  await payWith('4242424242424242');
  fireEvent.click(screen.getByTestId('connect-widget-dialog-close'));
  await act(async () => accept('tok_local_0_test'));
  expect(screen.queryByText('Billing Information')).not.toBeNull();
  expect(cloud.requests('StartConversation')).toEqual([]);
});

test.each(['lost', '504'] as const)('a booking whose response is %s is not sent again', async (mode) => {
  await openBooking({ expertIdFilter: 'expert-grace', conversationTypes: [ConversationType.callNow] });
  await screen.findByText('Your Information');
  cloud.mode(mode, { match: 'StartConversation' });
  next();
  await screen.findByText(/^Unable to connect to an expert/);
  expect(bookings()).toHaveLength(1);
});

test('a booking that ends after the dialog was closed still counts as a purchase', async () => {
  const onPurchase = jest.fn();
  await openBooking({ expertIdFilter: 'expert-grace', conversationTypes: [ConversationType.callNow], onPurchase });
  await screen.findByText('Your Information');
  const respond = cloud.hold('StartConversation');
  next();
  fireEvent.click(await screen.findByTestId('connect-widget-dialog-close'));
  await waitFor(() => expect(screen.queryByText('All Set!')).toBeNull());
  respond();
  await waitFor(() => expect(onPurchase).toHaveBeenCalledTimes(1));
  expect(bookings()).toHaveLength(1);
});
