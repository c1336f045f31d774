import { addMonths } from 'date-fns/addMonths';
import { useState } from 'react';
import { currentApp } from '@/core/config';
import { useGroupSessions } from '../widget/api';
import { MOBILE_TOVRIK_TAGS } from './session';

type Options = {
  /** An expert's id. */
  expert?: string;
  coupon?: string;
  /** Leaves out the sessions that belong to none of the app's pillars. */
  filterTags?: boolean;
};

/** The first 100 group sessions of the next three months. */
export function useUpcomingMobileGroupSessions({ expert, coupon, filterTags = true }: Options = {}) {
  const [now] = useState(() => new Date());
  return useGroupSessions(['upcoming-group-sessions', { expert, filterTags }, coupon], {
    account: `native-${currentApp()}`,
    includeSeries: true,
    startDate: now.toISOString(),
    endDate: addMonths(now, 3).toISOString(),
    first: 100,
    tags: filterTags ? Object.values(MOBILE_TOVRIK_TAGS) : undefined,
    coupon,
    expert,
  });
}
