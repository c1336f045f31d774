/*
 * Tests how the root navigator follows the session, using the whole app: a failed check that is
 * retried, and a session that ends while a consent screen is open.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { requireConsentRoute } from '@/auth/routes';
import { authManager } from '@/platform/services/authentication';
import { navigation, openApp } from '@/testing';

test('when the session cannot be checked, the user can retry', async () => {
  // A promise runs its executor at once, so `fail` already rejects firstTry when the test calls
  // it.
  let fail = (_: Error) => {};
  const firstTry = new Promise<never>((_, reject) => {
    fail = reject;
  });
  // Only the first call gets this promise. Later calls reach the real method, which lets the retry
  // arrive at the home screen.
  jest.spyOn(authManager, 'authStatus').mockReturnValueOnce(firstTry);
  await openApp();
  screen.getByLabelText('Waiting for authorization');
  fail(new Error('No keychain'));
  await screen.findByText('Network Error');
  fireEvent.click(screen.getByRole('button', { name: 'Try Again' }));
  screen.getByLabelText('Waiting for authorization');
  await screen.findByTestId('home-screen');
});

test('an agreement that is open when the session ends closes with it', async () => {
  const { cloud } = await openApp();
  await screen.findByTestId('home-screen');
  const form = { id: 'study', title: "Maya's study" };
  act(() => navigation.navigate(...requireConsentRoute([{ form }], '', () => {})));
  await screen.findByText("Maya's study");
  act(cloud.closeSession);
  await screen.findByText('Invitation required for app access');
  expect(screen.queryByText("Maya's study")).toBeNull();
});
