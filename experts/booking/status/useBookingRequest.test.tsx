/*
 * Checks what a booking leaves behind: the outcome, the coupon in the state and the number of
 * purchase notifications. One test runs useBookingRequest against the real reducer; the other runs
 * useConversation with mocks to show that a refusal for missing contact details is final for the
 * mounted step.
 */
import { renderHook, waitFor } from '@testing-library/react';
import { useReducer } from 'react';
import { ConnectFormSteps } from '../../widget/dialog';
import { defaultWidgetContext, WidgetContext } from '../../widget/display';
import { sampleExpert } from '../../widget/presentations/sampleWidget';
import { getInitialState, stateReducer } from '../../widget/state';
import { useBookingRequest } from './useBookingRequest';
import { useConversation } from './useConversation';

/**
 * The coupon is read back from the reducer, so a dispatched reset shows up as undefined in the
 * result.
 */
function useBookingWithCoupon(response: object | null) {
  const [{ coupon }, dispatch] = useReducer(stateReducer, { account: 'a', coupon: 'c' }, getInitialState);
  return { ...useBookingRequest({ dispatch, coupon, send: async () => response }), coupon };
}

test.each([
  ['without a booking is a failure', null, { kind: 'failed', coupon: 'c' }, 0],
  ['with a booking uses up the coupon', { id: '7' }, { kind: 'booked', coupon: undefined }, 1],
])('a response %s', async (_, response, expected, purchases) => {
  const onPurchase = jest.fn();
  const { result } = renderHook(() => useBookingWithCoupon(response), {
    wrapper: ({ children }) => (
      <WidgetContext value={{ ...defaultWidgetContext, onPurchase }}>{children}</WidgetContext>
    ),
  });
  await waitFor(() => expect(result.current).toMatchObject(expected));
  // The hook notifies in the same synchronous run that sets the outcome, so the count is settled
  // once the wait ends.
  expect(onPurchase).toHaveBeenCalledTimes(purchases);
});

test('a phone number that arrives after a call was refused for lack of one does not start it', async () => {
  const send = jest.fn();
  const widgetState = { ...getInitialState({ account: 'a' }), expertiseSourceData: sampleExpert };
  const fallback = { message: '', step: ConnectFormSteps.Payment };
  const { result, rerender } = renderHook(
    (missingContact: string) =>
      useConversation({ widgetState, dispatch: jest.fn(), missingContact, send, fallback, phoneMessage: '' }),
    { initialProps: 'No phone number' },
  );
  const failure = { kind: 'failed', message: 'No phone number', step: ConnectFormSteps.ContactInformation };
  await waitFor(() => expect(result.current).toEqual(failure));
  // An empty string now means that nothing is missing, but the first attempt has set the sent
  // flag, so the stored error stays and `send` isn't called.
  rerender('');
  expect(result.current).toEqual(failure);
  expect(send).not.toHaveBeenCalled();
});
