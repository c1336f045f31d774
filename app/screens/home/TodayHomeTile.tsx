/*
 * Shows the tile that opens the Today screen, with a badge that counts the open tasks. The badge
 * is a component of its own, so its tasks are requested only when the project has the tile.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { NotificationsBadge } from '@/common/brand';
import { HomeTileCard, homeTileStyles } from '@/common/cards';
import { useAppConfig } from '@/common/contexts';
import { Analytics, Events } from '@/core/analytics';
import { t } from '@/core/i18n';
import { countOpenTasks, useTodayTasks } from '@/marketplace';
import { todayTileRoute, todayTileRouteName } from '@/marketplace/routes';

export function TodayHomeTile() {
  const { brand, todayTileEnabled } = useAppConfig();
  const { navigate } = useNavigation();
  if (!todayTileEnabled) return null;

  function open() {
    // Not awaited, so tracking doesn't delay the navigation.
    void Analytics.track(Events.marketplace.appletOpened, { appletId: todayTileRouteName });
    navigate(...todayTileRoute({ app: brand.todayTileAppName ?? 'HVTile' }));
  }
  return (
    <View testID="today-tile-wrapper">
      <HomeTileCard Icon={brand.icons['today-tile']} title={t('Today')} onPress={open}>
        <TodayBadge />
      </HomeTileCard>
    </View>
  );
}

function TodayBadge() {
  const { brand } = useAppConfig();
  const { newTasks, incompleteActivitiesCount, refetch } = useTodayTasks();
  // Runs whenever the home screen gains focus, so tasks completed elsewhere leave the count. It
  // also runs again if refetch changes its identity while focused, so that function has to be
  // stable.
  useFocusEffect(refetch);
  const badgeCount = countOpenTasks(newTasks, incompleteActivitiesCount);
  return (
    <View style={[homeTileStyles.badge, brand.styles.todayTile?.badge]}>
      <NotificationsBadge
        unreadCount={badgeCount}
        accessibilityLabel={t('{{badgeCount}} activities to complete', { badgeCount })}
      />
    </View>
  );
}
