/*
 * Tests coaching from its pure rules up to the rendered slot. Tables of inputs cover the account,
 * banner and offer rules. The later tests run the hook and the components against a test cloud,
 * where they change features, make a query fail or switch a feature flag.
 */
import { act, screen, waitFor } from '@testing-library/react';
import { overrideFeature } from '@/core/features';
import { storage } from '@/platform/device/storage';
import { emptyScreens, openCloud, openComponent, openHook } from '@/testing';
import { groupSessionsRouteName } from '../routes';
// The lazy code is compiled here, because a first compilation can take longer than a test waits.
import './ExpertBanner';
import { CoachingSlot } from './CoachingSlot';
import { adviceOffer, coachingBannerState, coachingOfAccounts } from './coachingRules';
import { PersonalizedAdviceBanner } from './PersonalizedAdviceBanner';
import { useCoachingFeaturesEnabled } from './useCoachingFeaturesEnabled';

const minimizing = (id: string) => ({ id, features: ['minimizeCoachingFeatures'] as const });
const plain = (id: string) => ({ id, features: null });

// The consumer account doesn't count as an organisation, so its setting is ignored in the first
// row. In the second, the one organisation left minimizes coaching, which turns it off. In the
// third, one of two does, which isn't enough.
test.each([
  [[minimizing('norvaleovra')], true, false],
  [[plain('norvaleovra'), minimizing('a')], false, true],
  [[minimizing('a'), plain('b')], true, true],
])('coaching for the accounts %j', (accounts, isEnabled, hasAccountWithFeature) => {
  expect(coachingOfAccounts(accounts)).toEqual({ isEnabled, hasAccountWithFeature });
});

test.each([
  ['loading', { isLoading: true, count: 0 }, true],
  ['group-sessions', { isLoading: false, count: 1 }, true],
  ['coaching', { isLoading: false, count: 1 }, false],
  ['coaching', { isLoading: false, count: 0 }, true],
])('the slot is %s', (state, ...inputs) => expect(coachingBannerState(...inputs)).toBe(state));

const expert = (url: string | undefined, costPerMinute?: number) => ({ image: url ? { url } : null, costPerMinute });

// A `random` of 0.99 picks the last picture left. Of a, b and c, index floor(0.99 * 3) = 2 gives
// c, then floor(0.99 * 2) = 1 gives b. The costs of 0 are dropped before the minimum is taken.
// `toEqual` ignores keys that are undefined, such as the missing small picture.
test.each([
  [{ availableSources: [expert(undefined, 0)], availableLaterSources: [expert('a')] }, { largePicture: 'a' }],
  [
    { availableSources: [expert('a', 150), expert('b', 0)], availableLaterSources: [expert('c', 100)] },
    { largePicture: 'c', smallPicture: 'b', lowestCostPerMinute: 100 },
  ],
])('the offer of %j', (experts, offer) => expect(adviceOffer(experts, () => 0.99)).toEqual(offer));

// 30 minutes at 105 cents make 3150 cents, or $31.50.
test('half a dollar is rounded up', async () => {
  await openComponent(<PersonalizedAdviceBanner offer={{ lowestCostPerMinute: 105 }} />);
  await screen.findByText('Starts at only $32 / 30 min');
});

test("the override wins over the organisation's setting until it is reset", async () => {
  const cloud = await openCloud();
  for (const account of cloud.data.accounts.all())
    cloud.data.accounts.put({ ...account, features: ['minimizeCoachingFeatures'] });
  const { result } = await openHook(useCoachingFeaturesEnabled, { cloud });
  // `isEnabled` is false during loading as well, so `loading: false` is what shows that the
  // accounts' setting has been applied.
  await waitFor(() => expect(result.current).toMatchObject({ loading: false, isEnabled: false }));
  await act(result.current.override);
  expect(result.current.isEnabled).toBe(true);
  expect(await storage.getItem('force-enable-coaching-features')).toBe('forced');
  await act(result.current.resetOverride);
  expect(result.current.isEnabled).toBe(false);
});

test("coaching stays on when the accounts' features can't be read, and is advertised with an expert's price", async () => {
  const cloud = await openCloud();
  // Only the accounts query fails, so the sessions and experts still load.
  cloud.mode('500', { match: 'AccountFeatures' });
  // The banner shows "Browse Sessions" only if its route is registered, hence the empty screen.
  await openComponent(<CoachingSlot />, { cloud, routeMaps: [emptyScreens(groupSessionsRouteName)] });
  await screen.findByText('Talk with a Coach!');
  await screen.findByText('Starts at only $30 / 30 min');

  // The mounted slot has to react to the flag and swap the coaching banner for the group sessions
  // one.
  await act(() => overrideFeature('groupSessionsDiscoverability', true));
  await screen.findByText('Browse Sessions');
});
