/*
 * Checks the experiment hook through rendered hooks: which share of the users sees a variant,
 * which analytics event a start sends, and who is left out. Each test signs a user in before it
 * renders, because the hook reads the user id during the render. The flags are switched on before
 * each test, and the start events are read back from the recorded service calls.
 */
import { act, renderHook } from '@testing-library/react';
import { overrideFeature } from '@/core/features';
import { authSignIn, store } from '@/core/store';
import { callsTo } from '@/platform/services/serviceCalls';
import { experiments, useFeatureBasedExperiment } from '.';

const signIn = (userId: string) => act(() => store.dispatch(authSignIn({ userId, email: undefined })));
const started = () =>
  callsTo('productAnalytics', 'track')
    .filter(([event]) => event === '$experiment_started')
    .map(([, details]) => details);

/**
 * Signs in 200 fixed ids in turn and renders the hook anew for each. The variant depends on a hash
 * of flag and id, so the share is the same on each run.
 */
const shareOf = (experiment: Parameters<typeof useFeatureBasedExperiment>[0]) => {
  const users = Array.from({ length: 200 }, (_, index) => `user-${index}`);
  const enabled = users.filter((userId) => {
    signIn(userId);
    return renderHook(() => useFeatureBasedExperiment(experiment)).result.current;
  });
  return enabled.length / users.length;
};

beforeEach(async () => {
  await overrideFeature(experiments.moneyBackGuarantee.feature, true);
  await overrideFeature(experiments.groupSessionRating.feature, true);
});

test('each experiment reaches its share of the users', () => {
  // Rounding to tenths leaves some tolerance: 90 to 109 enabled users out of 200 give 5, and 170
  // to 189 give 9.
  expect(Math.round(shareOf(experiments.groupSessionRating) * 10)).toBe(5);
  expect(Math.round(shareOf(experiments.moneyBackGuarantee) * 10)).toBe(9);
});

test('an experiment starts once per user, who keeps the same variant', async () => {
  signIn('ann');
  const { result, rerender } = renderHook(() => useFeatureBasedExperiment(experiments.moneyBackGuarantee));
  const first = result.current;
  rerender();
  // Lets pending work finish first, so that a second event caused by the rerender would be counted
  // too.
  await act(async () => {});
  expect(result.current).toBe(first);
  expect(started()).toEqual([
    {
      'Experiment name': 'Money Back Guarantee',
      'Variant name': `Money Back Guarantee ${first ? 'Shown' : 'Not Shown'}`,
    },
  ]);
  // The new user id is a dependency of the hook's effect, so a second start is tracked even if
  // both users get the same variant.
  signIn('ben');
  rerender();
  await act(async () => {});
  expect(started()).toHaveLength(2);
});

test.each([
  ['a test account', 'test_ann', true],
  ['anybody while the flag is off', 'ann', false],
])('%s is left out of the experiment', async (_, userId, isOn) => {
  // Replaces the value from `beforeEach`: the second row runs with the flag off, while the first
  // keeps it on and depends on the user id alone.
  await overrideFeature(experiments.moneyBackGuarantee.feature, isOn);
  signIn(userId);
  const { result } = renderHook(() => useFeatureBasedExperiment(experiments.moneyBackGuarantee));
  await act(async () => {});
  expect(result.current).toBe(false);
  expect(started()).toEqual([]);
});
