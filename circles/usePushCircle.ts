import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { jumpToAction } from '@/common/navigation';
import { Analytics, Events } from '@/core/analytics';
import { CircleDetailTabs } from './circleDetailTabs';
import { circleDetailsRoute } from './routes';

/** Opens a circle's members in the Circles tab. */
export function usePushCircle() {
  const navigation = useNavigation();
  return useCallback(
    (circle?: { id: string; name: string }) => {
      void Analytics.track(Events.tiles.circle.circleNameTapped, { 'Circle Name': circle?.name ?? '' });
      if (!circle) return;
      const [screen, params] = circleDetailsRoute({
        circleId: circle.id,
        circleName: circle.name,
        circleDetailTab: CircleDetailTabs.Members,
      });
      navigation.dispatch(jumpToAction('Circles', { screen, initial: false, params }));
    },
    [navigation],
  );
}
