/*
 * Opens the coaching route on top of a test cloud and drives the screen by taps, checking what it
 * shows and calls back. The `open` helper turns an expert id into a circle whose owner is that
 * coach, and hands back the cloud and the unmount callback for later checks. The tests differ in
 * the expert they open, in a failure set on the cloud, or in a feature switched while the screen
 * is up.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { expertAccounts } from '@/core/config';
import { overrideFeature } from '@/core/features';
import { currentRouteName, openCloud, openScreens, passTapGuard } from '@/testing';
import { CircleCoachingRouteMap } from '../routeMaps';
import { circleCoachingRoute } from '../routes';

/**
 * `prepare` runs once the cloud exists but before the screens open, so a failure set there already
 * hits the first load.
 */
async function open(expertId: string, prepare?: (cloud: Awaited<ReturnType<typeof openCloud>>) => void) {
  // React Navigation warns about the function in the route's parameters.
  jest.spyOn(console, 'warn').mockImplementation();
  const cloud = await openCloud();
  prepare?.(cloud);
  const onUnmount = jest.fn();
  const tovrikConfig = { account: expertAccounts.nutrition, expertId };
  const route = circleCoachingRoute({ circle: { owner: { userId: 'priya' }, tovrikConfig }, onUnmount });
  await openScreens([CircleCoachingRouteMap], route, { cloud });
  return { cloud, onUnmount };
}

test("a circle's coach is shown with their group sessions, which another account lists, and can be called", async () => {
  const { onUnmount } = await open('expert-priya');
  await waitFor(() => expect(screen.getByTestId('expertName').textContent).toBe('Priya Raman'));
  screen.getByTestId('onlineIndicator');
  await screen.findByText('More Plants in Three Weeks');
  // Checked only after the coach's own session has appeared, since on a list still loading it
  // would pass for the wrong reason.
  expect(screen.queryByText('An Hour Before Bed')).toBeNull();

  fireEvent.click(screen.getByTestId('talkNowButton'));
  await screen.findByRole('dialog');
  // The call dialog opens over the screen without unmounting it, so the callback may run only
  // after the close button.
  expect(onUnmount).not.toHaveBeenCalled();
  fireEvent.click(screen.getByTestId('close-circle-coaching'));
  await waitFor(() => expect(currentRouteName()).toBe('app'));
  expect(onUnmount).toHaveBeenCalledTimes(1);
});

test('a coach without sessions says so, and one who fails to load cannot be called', async () => {
  // Only the coach's data fails here. The sessions still load, so the error and the empty list's
  // text appear together.
  await open('expert-nutrition-1', (cloud) => cloud.mode('500', { match: 'GetInitializationData' }));
  await screen.findByText(/fetching the circle owner's information/);
  await screen.findByText(/any group sessions scheduled/);
  expect(screen.getByTestId('talkNowButton').getAttribute('aria-disabled')).toBe('true');
});

test('a coach who has left the service cannot be called, and the screen says why', async () => {
  // Nothing fails in this case: the coach is simply absent, which gives the notice in the hero
  // instead of a load error.
  await open('expert-gone');
  await screen.findByText('This circle owner no longer offers coaching.');
  for (const button of ['talkNowButton', 'circleCoachingHero'])
    expect(screen.getByTestId(button).getAttribute('aria-disabled')).toBe('true');
});

test.each([
  ['a coupon', true, '$23 for all 3 sessions'],
  ['no coupon', false, '$45 for all 3 sessions'],
])(
  'a registration with %s keeps its confirmation, and its card shows that the place is taken',
  async (_, hasCoupon, price) => {
    const { cloud } = await open('expert-priya');
    await act(() => overrideFeature('tovrikUserActiveCoupons', hasCoupon));
    fireEvent.click(await screen.findByText(price));
    const dialog = within(await screen.findByRole('dialog'));
    // Waits for the button to be enabled, because a click on a disabled one would be lost.
    const press = async (name: string) => {
      const button = await dialog.findByRole('button', { name });
      await waitFor(() => expect(button.matches('[aria-disabled=true], :disabled')).toBe(false));
      passTapGuard();
      fireEvent.click(button);
    };
    await press('Next');
    fireEvent.change(await dialog.findByLabelText('Credit Card'), { target: { value: '4242424242424242' } });
    fireEvent.click(dialog.getByRole('checkbox'));
    await press('Submit');
    await dialog.findByText('All Set!');
    await waitFor(() => expect(cloud.requests('TovrikCoupons')).toHaveLength(hasCoupon ? 2 : 0));
    // The card behind the dialog has to change first. Only then does finding the confirmation
    // again prove that it outlived the update.
    await waitFor(() => expect(screen.queryByText('1 spot left!')).toBeNull());
    dialog.getByText('All Set!');

    fireEvent.click(screen.getByTestId('connect-widget-dialog-close'));
    await waitFor(() => expect(screen.queryByText('All Set!')).toBeNull(), { timeout: 2000 });
    fireEvent.click(await screen.findByText('More Plants in Three Weeks'));
    await screen.findByText(/This call is already full/);
  },
);
