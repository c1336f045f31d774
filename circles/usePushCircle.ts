/*
 * Returns a callback that records a tap on a circle's name and then opens that circle on its
 * members tab.
 */
import { useCallback } from 'react';
import { Analytics, Events } from '@/core/analytics';
import { CircleDetailTabs } from './circleDetailTabs';
import { useSocialRouter } from './socialRouter';

/** Opens a circle's members. */
export function usePushCircle() {
  const { routeToCircleDetails } = useSocialRouter();
  return useCallback(
    (circle?: { id: string; name: string }) => {
      // Tracking comes before the check, so a tap without a circle is still recorded, with an
      // empty name.
      void Analytics.track(Events.tiles.circle.circleNameTapped, { 'Circle Name': circle?.name ?? '' });
      if (!circle) return;
      routeToCircleDetails({
        circleId: circle.id,
        circleName: circle.name,
        circleDetailTab: CircleDetailTabs.Members,
      });
    },
    [routeToCircleDetails],
  );
}
