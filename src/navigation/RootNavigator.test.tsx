/*
 * Checks the way from a failed session check through a retry to the home screen.
 */
import { fireEvent, screen } from '@testing-library/react';
import { authManager } from '@/platform/services/authentication';
import { openApp } from '@/testing';

test('when the session cannot be checked, the user can retry', async () => {
  let fail = (_: Error) => {};
  // The promise stays open until `fail` is called, so the waiting state can be observed first.
  const firstTry = new Promise<never>((_, reject) => {
    fail = reject;
  });
  // Only the first call is replaced, which lets the retry succeed.
  jest.spyOn(authManager, 'authStatus').mockReturnValueOnce(firstTry);
  await openApp();
  screen.getByLabelText('Waiting for authorization');
  fail(new Error('No keychain'));
  await screen.findByText('Network Error');
  fireEvent.click(screen.getByRole('button', { name: 'Try Again' }));
  screen.getByLabelText('Waiting for authorization');
  await screen.findByTestId('home-screen');
});
