/*
 * Tests the fee screen through its rendered input and Save button, then the conversion of a fee
 * into the mutation's input as a plain function.
 */
import { fireEvent, screen } from '@testing-library/react';
import { openScreens, passTapGuard } from '@/testing';
import { CircleSubscriptionFeeRouteMap } from '../../routeMaps';
import { circleSubscriptionFeeRoute } from '../../routes';
import { subscriptionFeeToInput } from './subscriptionFeeToInput';

test('a fee is typed from the right, within 2 and 1000 dollars', async () => {
  const onSave = jest.fn();
  passTapGuard();
  await openScreens([CircleSubscriptionFeeRouteMap], circleSubscriptionFeeRoute({ onSave }));
  const input = await screen.findByRole<HTMLInputElement>('textbox');
  expect(input.value).toBe('0.00');
  // Presses Save after every change, so one call checks both the reformatted text and whether the
  // amount was accepted.
  const type = (value: string) => {
    fireEvent.change(input, { target: { value } });
    fireEvent.click(screen.getByRole('button', { name: 'Save' }));
    return input.value;
  };
  expect(type('0.001')).toBe('0.01');
  expect(type('1.99')).toBe('1.99');
  expect(onSave).not.toHaveBeenCalled();
  fireEvent.change(input, { target: { value: '1000.00' } });
  // The extra digit would shift the amount to 10000.01, above the maximum, so the field keeps its
  // previous text.
  fireEvent.change(input, { target: { value: '1000.001' } });
  expect(input.value).toBe('1000.00');
  type('2.00');
  expect(onSave.mock.calls).toEqual([[200]]);
});

// The last three rows each break one condition, and each gives null.
test.each([
  [200, 'account', true, { currency: 'usd', fee: 200, stripeConnectAccountId: 'account' }],
  [0, 'account', true, null],
  [200, undefined, true, null],
  [200, 'account', false, null],
])('a fee of %p for %p with paid circles on: %p', (fee, account, isOn, input) => {
  expect(subscriptionFeeToInput(fee, account, isOn)).toEqual(input);
});
