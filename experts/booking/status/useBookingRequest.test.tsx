import { renderHook, waitFor } from '@testing-library/react';
import { defaultWidgetContext, WidgetContext } from '../../widget/display';
import { useBookingRequest } from './useBookingRequest';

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
