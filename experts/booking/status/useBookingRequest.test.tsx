import { renderHook, waitFor } from '@testing-library/react';
import { ConnectFormSteps } from '../../widget/dialog';
import { defaultWidgetContext, WidgetContext } from '../../widget/display';
import { sampleExpert } from '../../widget/presentations/sampleWidget';
import { getInitialState } from '../../widget/state';
import { useBookingRequest } from './useBookingRequest';
import { useConversation } from './useConversation';

test('a response without a booking is a failure', async () => {
  const onPurchase = jest.fn();
  const { result } = renderHook(() => useBookingRequest({ dispatch: jest.fn(), send: async () => null }), {
    wrapper: ({ children }) => (
      <WidgetContext value={{ ...defaultWidgetContext, onPurchase }}>{children}</WidgetContext>
    ),
  });
  await waitFor(() => expect(result.current.kind).toBe('failed'));
  expect(onPurchase).not.toHaveBeenCalled();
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
  rerender('');
  expect(result.current).toEqual(failure);
  expect(send).not.toHaveBeenCalled();
});
