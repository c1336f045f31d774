/*
 * Tests how an owner sets up a paid circle against a seeded cloud: opening a payments account,
 * leaving the terms early, recovering from a failed load, and accounts in different states. Each
 * test starts with open, which fills the shared cloud variable, mounts the screens and picks the
 * fee option. The tests then click through the screens, act for the web pages by reporting
 * navigations on the recorded ones, and check the route or the Next button.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import {
  circleSubscriptionOptionRouteName,
  createCircleSubscriptionOptionRoute,
  createOrEditCircleRouteName,
} from '@/circles/routes';
import { overrideFeature } from '@/core/features';
import { shownPages } from '@/platform/views/webPage.fake';
import { type AppCloud, currentRouteName, navigation, openCloud, openScreens, passTapGuard, settled } from '@/testing';
import { CreateCircleSubscriptionOptionCircleStackMap } from './circleStackMaps';

/**
 * Replaced by each call of open, so a test may use it only after that call.
 */
let cloud: AppCloud;
const routeMaps = [CreateCircleSubscriptionOptionCircleStackMap];

async function open(as?: string, failsToLoadAccounts = false) {
  cloud = await openCloud({ seed: 'managedCircles', as });
  // Set before the screens open, so that their first request for the accounts already fails. The
  // match limits the failure to that request.
  if (failsToLoadAccounts) cloud.mode('500', { match: 'UsersConnectedAccounts' });
  await overrideFeature('subscriptionCircles', true);
  passTapGuard();
  await openScreens(routeMaps, createCircleSubscriptionOptionRoute({}), { cloud });
  await chargeFee();
}

async function chargeFee() {
  const option = await screen.findByRole('radio', { name: /Charge a Subscription Fee/ });
  // The option can be rendered before it can be chosen, and a click would then have no effect. A
  // missing attribute also counts as enabled.
  await waitFor(() => expect(option.getAttribute('aria-disabled')).not.toBe('true'));
  fireEvent.click(option);
}

const next = () => screen.getByRole('button', { name: 'Next' });
const isDisabled = (element: HTMLElement) => element.getAttribute('aria-disabled') === 'true';
/**
 * Resolves to the newest page once its address differs from the given one; without an argument,
 * any page will do. The throw makes waitFor try again.
 */
const findPage = (after?: string) =>
  waitFor(() => {
    const page = shownPages.at(-1);
    if (!page || page.source.uri === after) throw new Error('There is no new page');
    return page;
  });

test('an owner without an account accepts the terms, opens one, and charges a fee', async () => {
  await open();
  fireEvent.click(next());
  const connect = await screen.findByRole('button', { name: 'Connect with Stripe' });
  expect(isDisabled(connect)).toBe(true);
  fireEvent.click(screen.getByTestId('agree-checkbox'));
  fireEvent.click(connect);

  const first = await findPage();
  // The refresh address has to lead to a second page with another address, so the next search
  // excludes the first one.
  act(() => first.navigate({ url: `${cloud.origin}/connect-account/refresh`, canGoBack: false }));
  const { source, navigate } = await findPage(first.source.uri);
  // Posts the outcome straight to the page's address, in place of a user submitting the form, and
  // does so before the return is reported.
  await fetch(source.uri, {
    method: 'POST',
    headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
    body: 'outcome=COMPLETE',
  });
  const back = { url: `${cloud.origin}/connect-account/return`, canGoBack: false };
  // The return is reported twice, but must be handled once: the route below still has to be the
  // subscription option.
  act(() => {
    navigate(back);
    navigate(back);
  });

  await screen.findByText(/4242/);
  expect(currentRouteName()).toBe(circleSubscriptionOptionRouteName);
  passTapGuard();
  fireEvent.click(next());
  await waitFor(() => expect(currentRouteName()).toBe(createOrEditCircleRouteName));
  await screen.findByText(/^Monthly Subscription Fee/);
});

test('the onboarding pages do not open for an owner who has left the terms', async () => {
  await open();
  fireEvent.click(next());
  fireEvent.click(await screen.findByTestId('agree-checkbox'));
  // Keeps the link request pending, so that the owner can leave the terms before respond lets the
  // answer through.
  const respond = cloud.hold('CreateCircleOwnerOnboardingLink');
  fireEvent.click(screen.getByRole('button', { name: 'Connect with Stripe' }));
  act(() => navigation.goBack());
  respond();
  await settled();
  // The single request proves that the click did ask for a link, so the route check can't pass
  // just because nothing happened.
  expect(cloud.requests('CreateCircleOwnerOnboardingLink')).toHaveLength(1);
  expect(currentRouteName()).toBe(circleSubscriptionOptionRouteName);
});

test('an account that failed to load is loaded again when the owner comes back', async () => {
  await open('jonas', true);
  await screen.findByText(/^There was an error fetching your Stripe account details/);
  fireEvent.click(next());
  await screen.findByTestId('agree-checkbox');
  cloud.mode('normal');
  act(() => navigation.goBack());
  await screen.findByText(/4242/);
});

// Each row holds the username, the text shown for the account, and whether Next is disabled while
// the fee is chosen. Choosing the free option must enable Next in every row.
test.each([
  ['jonas', /4242/, false],
  ['priya', /Come back later/, true],
  ['tomas', 'Review Stripe Info', true],
  ['hanna', 'Review Stripe Info', true],
])("%s's account shows %s, and stops the user: %s", async (username, text, isStopped) => {
  await open(username);
  await screen.findByText(text);
  expect(isDisabled(next())).toBe(isStopped);
  fireEvent.click(screen.getByRole('radio', { name: /Free To Join/ }));
  expect(isDisabled(next())).toBe(false);
});
