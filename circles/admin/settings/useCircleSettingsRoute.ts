/*
 * Returns a function that pushes the circle settings screen with the given params when called.
 */
import { pushAction, useScreenNavigation } from '@/common/navigation';
import { type CircleSettingsParams, circleSettingsRoute } from '../../routes';

export function useCircleSettingsRoute(params: CircleSettingsParams) {
  const navigation = useScreenNavigation();
  return () => navigation.dispatch(pushAction(...circleSettingsRoute(params)));
}
