/*
 * Offers the circle screens as functions for press handlers. Each hook makes its route afresh on
 * every render and leaves the pushing, and the handling of repeated taps, to `usePushOnce`.
 */
import { useScreenNavigation } from '@/common/navigation';
import { APIConfig } from '@/core/config';
import { useFeatures } from '@/core/features';
import { getOnCircleCreated } from '../getOnCircleCreated';
import {
  type CircleDetailsParams,
  type CircleListParams,
  circleDetailsRoute,
  circleSubscriptionOptionRouteName,
  circlesListRoute,
  createOrEditCircleRouteName,
} from '../routes';
import { usePushOnce } from '../usePushOnce';

/**
 * The default `referrer` comes first, so one given in `params` wins.
 */
const useListRoute = (params: CircleListParams) => usePushOnce(circlesListRoute({ referrer: 'next-gen', ...params }));

export const useCirclesSearchRoute = () => useListRoute({ circleListType: 'public', autoFocus: true });
export const useCirclesListRoute = () => useListRoute({ circleListType: 'featured', autoFocus: false });
export const useMyCirclesRoute = () => useListRoute({ circleListType: 'user' });
export const useRecommendedCirclesRoute = () => useListRoute({ circleListType: 'recommended' });

/**
 * Waits 1000 where the other hooks here leave the wait to the default of `usePushOnce`.
 */
export const useCircleDetailsRoute = (params: CircleDetailsParams) => usePushOnce(circleDetailsRoute(params), 1000);

/**
 * The first screen depends on the feature flag and on `isFederal`; both screens get the same
 * `onCircleCreated` callback.
 */
export function useCreateCircleRoute() {
  const { subscriptionCircles } = useFeatures('subscriptionCircles');
  const params = { onCircleCreated: getOnCircleCreated(useScreenNavigation()) };
  const offersFee = subscriptionCircles && !APIConfig.isFederal;
  return usePushOnce(offersFee ? [circleSubscriptionOptionRouteName, params] : [createOrEditCircleRouteName, params]);
}
