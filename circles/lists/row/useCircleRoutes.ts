/*
 * Turns circle routes into functions that a press handler can call. Each hook builds its route
 * tuple on every render and hands it to `usePushOnce`, which keeps the newest one behind a single
 * debounced function.
 */
import { useState } from 'react';
import { leadingDebounce, useStableCallback } from '@/common/helpers';
import { pushAction, type RouteTuple, useScreenNavigation } from '@/common/navigation';
import { APIConfig } from '@/core/config';
import { useFeatures } from '@/core/features';
import { getOnCircleCreated } from '../../getOnCircleCreated';
import {
  type CircleDetailsParams,
  type CircleListParams,
  circleDetailsRoute,
  circleSubscriptionOptionRouteName,
  circlesListRoute,
  createOrEditCircleRouteName,
} from '../../routes';

/** Returns a stable function that pushes the latest route once for several quick taps. */
function usePushOnce(route: RouteTuple, wait = 300) {
  // The state initializer runs once per mounted component, so the debounce keeps its timing across
  // renders; a new one per render would forget the previous tap. For the same reason a later
  // change of `wait` has no effect.
  const navigation = useScreenNavigation();
  const push = useStableCallback(() => navigation.dispatch(pushAction(...route)));
  const [pushOnce] = useState(() => leadingDebounce(push, wait));
  return pushOnce;
}

/**
 * `params` is spread last, so a `referrer` in it would replace the default.
 */
const useListRoute = (params: CircleListParams) => usePushOnce(circlesListRoute({ referrer: 'next-gen', ...params }));

export const useCirclesSearchRoute = () => useListRoute({ circleListType: 'public', autoFocus: true });
export const useCirclesListRoute = () => useListRoute({ circleListType: 'featured', autoFocus: false });
export const useMyCirclesRoute = () => useListRoute({ circleListType: 'user' });
export const useRecommendedCirclesRoute = () => useListRoute({ circleListType: 'recommended' });

export const useCircleDetailsRoute = (params: CircleDetailsParams) => usePushOnce(circleDetailsRoute(params), 1000);

/**
 * With `subscriptionCircles` on and `isFederal` false, the fee choice comes first. Otherwise the
 * form opens directly, with the same params.
 */
export function useCreateCircleRoute() {
  const { subscriptionCircles } = useFeatures('subscriptionCircles');
  const params = { onCircleCreated: getOnCircleCreated(useScreenNavigation()) };
  const offersFee = subscriptionCircles && !APIConfig.isFederal;
  return usePushOnce(offersFee ? [circleSubscriptionOptionRouteName, params] : [createOrEditCircleRouteName, params]);
}
