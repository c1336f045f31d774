/*
 * Runs the widget's host and its hooks against a fake cloud, whose responses can be made to fail
 * or be held back, and whose data can be edited between requests. The tests cover when the widget
 * hides or waits, where its events end up, which coupon is chosen, and how the cached user is
 * followed.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { couponIds } from '@/cloud/seeds/experts';
import { CoachCategory } from '@/common/theme';
import { expertAccounts } from '@/core/config';
import { overrideFeature } from '@/core/features';
import { UserQueryDocument } from '@/graphql/mainApiDocuments.generated';
import { callsTo } from '@/platform/services/serviceCalls';
import { openCloud, openComponent, openHook } from '@/testing';
import { ConnectWrapper } from './ConnectWrapper';
import { handleAnalyticsEvent } from './handleAnalyticsEvent';
import { useCurrentUser } from './useCurrentUser';
import { useTovrikCoupons } from './useTovrikCoupons';

test('a widget that finds nobody disappears, but one that fails to load stays and can try again', async () => {
  const cloud = await openCloud();
  cloud.mode('500', { match: 'GetInitializationData' });
  // With these experts removed, the first successful load finds nobody. The failure set above
  // comes first, so the same widget goes through both outcomes.
  for (const { id } of cloud.data.experts.where({ accountId: expertAccounts.fasting })) cloud.data.experts.remove(id);
  await openComponent(<ConnectWrapper category={CoachCategory.Fasting} sourceScreen="Fasting" />, { cloud });
  const retry = await screen.findByRole('button', { name: 'Connect Expert card' });
  await waitFor(() => expect(retry.textContent).toBe('Service unavailable. Check again...'));

  cloud.mode('normal');
  fireEvent.click(retry);
  // The wrapper's own view stays in the tree, and only its content goes. That is why the test
  // counts children and doesn't look for a missing wrapper.
  await waitFor(() => expect(screen.getByTestId('ConnectWrapper').children).toHaveLength(0));
});

test('the card waits for the coupon, and then loads its expert once with it', async () => {
  const cloud = await openCloud();
  // Holds back the coupon response until release is called, which keeps the widget in its waiting
  // state for as long as the test needs.
  const release = cloud.hold('TovrikCoupons');
  await act(() => overrideFeature('tovrikUserActiveCoupons', true));
  await openComponent(<ConnectWrapper category={CoachCategory.Nutrition} sourceScreen="Nutrition" />, { cloud });
  // The coupon request has to be on its way before the waiting text is checked. Otherwise the text
  // could be there just because nothing has started yet.
  await waitFor(() => expect(cloud.requests('TovrikCoupons')).toHaveLength(1));
  screen.getByText('Finding Available Experts');
  release();
  await screen.findByText(/^Connect with/);
  // The array must match in length too, so a first load without the coupon, followed by a second
  // one with it, would fail here.
  expect(cloud.requests('GetInitializationData').map(({ body }) => body)).toMatchObject([
    { variables: { coupon: couponIds.halfPrice } },
  ]);
});

test("events go to the app's analytics with their source, and errors to the crash reporter", async () => {
  const metadata = { expertId: 'a' };
  const event = { action: 'event', eventCategory: 'ConnectWidget', metadata } as const;
  const source = { account: 'b', 'Source Screen': 'Fasting' };
  // Two events are sent but only the second is expected in the analytics: initialize is not
  // tracked.
  handleAnalyticsEvent({ ...event, eventAction: 'initialize' }, source);
  handleAnalyticsEvent({ ...event, eventAction: 'openConnectDialog' }, source);
  await waitFor(() => expect(callsTo('productAnalytics', 'track')).toHaveLength(1));
  expect(callsTo('productAnalytics', 'track')).toMatchObject([
    ['Connect Widget', { ...source, metadata, eventCategory: 'ConnectWidget', eventAction: 'openConnectDialog' }],
  ]);
  handleAnalyticsEvent({ action: 'error', error: new Error('No'), message: 'Nobody answered' }, source);
  expect(callsTo('crashReporter', 'notify')).toMatchObject([
    [{ failure: { message: 'No' }, metadata: { custom: { message: 'Nobody answered', context: 'Connect' } } }],
  ]);
});

test('the newest coupon is offered, and one of the employer only to those in its programme', async () => {
  const cloud = await openCloud();
  const { result } = await openHook(useTovrikCoupons, { cloud });
  expect(result.current.coupon).toBeUndefined();
  // While the feature is off, the hook must not even ask for coupons. Switching it on below is
  // enough to make it load them.
  expect(cloud.requests('TovrikCoupons')).toHaveLength(0);

  await act(() => overrideFeature('tovrikUserActiveCoupons', true));
  await waitFor(() => expect(result.current.coupon?.id).toBe(couponIds.halfPrice));
  const [account] = cloud.data.accounts.all();
  // Puts the account in the employer's programme. The coupon changes only with the next load,
  // which asks for the wellness data as well.
  if (account) cloud.data.accounts.put({ ...account, products: ['Brellis'] });
  await act(async () => void (await result.current.refetch({ includeWellness: true })));
  expect(result.current.coupon?.id).toBe(couponIds.employer);

  // The coupon may have been used for a purchase, so it must not stay after a failed reload.
  cloud.mode('500', { match: 'TovrikCoupons' });
  // The rejection is swallowed here because only the state after it matters.
  await act(() => result.current.refetch().catch(() => undefined));
  await waitFor(() => expect(result.current.coupon).toBeUndefined());
});

test('a change of the cached user is picked up without another load', async () => {
  const { client, result } = await openHook(useCurrentUser);
  await waitFor(() => expect(result.current?.profile?.displayName).toBe('Maya Lindqvist'));
  // The query and its variables must equal those the hook uses, since the cache finds the entry to
  // update by them.
  const query = { query: UserQueryDocument, variables: { userId: result.current?.userId ?? '' } };
  act(() => {
    client.cache.updateQuery(query, (data) => {
      // Returning undefined leaves the cache as it is. The nested copies are needed because cached
      // data must not be changed in place.
      const { user } = data ?? {};
      return user?.profile ? { user: { ...user, profile: { ...user.profile, displayName: 'Maya L.' } } } : undefined;
    });
  });
  await waitFor(() => expect(result.current?.profile?.displayName).toBe('Maya L.'));
});
