import { useState } from 'react';
import { leadingDebounce, useStableCallback } from '@/common/helpers';
import { pushAction, type RouteTuple, useScreenNavigation } from '@/common/navigation';

/** Returns a stable function that pushes the latest route once for several quick taps. */
export function usePushOnce(route: RouteTuple, wait = 300) {
  const navigation = useScreenNavigation();
  const push = useStableCallback(() => navigation.dispatch(pushAction(...route)));
  const [pushOnce] = useState(() => leadingDebounce(push, wait));
  return pushOnce;
}
