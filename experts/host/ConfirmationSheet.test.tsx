/*
 * Drives the sheet from outside by rendering it again with another isVisible, with plain mocks as
 * handlers. The insets are provided by hand because the cancel button reads them.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { ConfirmationSheet } from './ConfirmationSheet';

test('the confirmation sheet reports which button was pressed, and closes when it is hidden', async () => {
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
  // Neither mock hides the sheet, so it is still open for this second press.
  fireEvent.click(screen.getByRole('button', { name: 'Cancel' }));
  expect([onConfirm, onCancel].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
  rerender(sheet(false));
  // Hiding only starts the closing animation, so the title is gone a moment later and not right
  // after the render.
  await waitFor(() => expect(screen.queryByText('Leave?')).toBeNull());
});
