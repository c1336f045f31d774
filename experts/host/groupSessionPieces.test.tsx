/*
 * Checks the session price line and the confirmation sheet, each rendered alone with hand-made
 * props. The price cases compare the whole text content, so an extra label or a missing one fails
 * them as well as a wrong amount.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { ConfirmationSheet } from './ConfirmationSheet';
import { GroupSessionCost } from './GroupSessionCost';

const discount = (discountedCost: number) => ({ discount: { discountedCost } });

// Amounts go in as cents: 2550 is 25.5 dollars and shows as $26. When the total and the discounted
// cost are both 0, the text is FREE alone, without the regular price or the details link.
test.each([
  ['a free one', { totalCost: 0 }, 0, 'FREE'],
  ['a series', { totalCost: 4000 }, 4, '$40 for all 4 sessions'],
  ['whole dollars', { totalCost: 2550 }, 0, '$26'],
  ['a discount', { totalCost: 5000, ...discount(3000) }, 0, '$30Reg: $50Details'],
  ['a discount on nothing', { totalCost: 0, ...discount(0) }, 0, 'FREE'],
])('the cost of a session: %s', (_, pricing, parts, text) => {
  // Zero parts gives an empty array, so these cases also show that an empty series reads as a
  // single session.
  const { container } = render(<GroupSessionCost pricing={pricing} seriesParts={Array(parts).fill({})} />);
  expect(container.textContent).toBe(text);
});

test('the confirmation sheet reports the answer and goes when it is hidden', async () => {
  const onConfirm = jest.fn();
  const onCancel = jest.fn();
  const sheet = (isVisible: boolean) => (
    <SafeAreaInsetsContext value={{ top: 0, bottom: 0, left: 0, right: 0 }}>
      <ConfirmationSheet title="Leave?" {...{ isVisible, onConfirm, onCancel }} />
    </SafeAreaInsetsContext>
  );
  const { rerender } = render(sheet(false));
  expect(screen.queryByText('Leave?')).toBeNull();
  rerender(sheet(true));
  fireEvent.click(await screen.findByRole('button', { name: 'Confirm' }));
  // The sheet is still there after Confirm, because only isVisible takes it away.
  fireEvent.click(screen.getByRole('button', { name: 'Cancel' }));
  expect([onConfirm, onCancel].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
  rerender(sheet(false));
  // The title may outlast the render that hides the sheet, so this waits for it to go.
  await waitFor(() => expect(screen.queryByText('Leave?')).toBeNull());
});
