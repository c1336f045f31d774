/*
 * Shows the user's notifications as a paged list and marks them as read. The screen turns its
 * focus into a ScreenOpenings value, and the list inside loads the data, reports the read time to
 * the notifications manager and passes presses on to the open handler.
 */
import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { BrandColors, BrandHeader, BrandIconView, BrandText, ScreenFrame, ThemedStatusBar } from '@/common/brand';
import { useAppConfig } from '@/common/contexts';
import { useStableCallback } from '@/common/helpers';
import { ListDivider, PagedList } from '@/common/lists';
import { ActivityIndicatorView } from '@/common/loading';
import { useOpenings } from '@/common/navigation';
import { t } from '@/core/i18n';
import { ScreenOpenings } from '@/graphql/screenOpenings';
import { NotificationRow } from './NotificationRow';
import { useNotificationManager } from './NotificationsManager';
import { useNotifications } from './useNotifications';
import { useOpenNotification } from './useOpenNotification';

/** Whenever it gets the focus, it marks everything as read. So the list has to load then, even after going back to it. */
export default function NotificationsScreen() {
  // The list is a component of its own so that its hooks run below this ScreenOpenings. AppTabs
  // supplies a value as well, based on the selected tab, but this one follows the focus of the
  // screen itself.
  return (
    <ScreenOpenings value={useOpenings(useIsFocused())}>
      <NotificationsList />
    </ScreenOpenings>
  );
}

function NotificationsList() {
  const { brand } = useAppConfig();
  // Every row receives this function as a prop. One that changed with each render would change all
  // rows' props, and loading a page must not render the existing rows again.
  const open = useStableCallback(useOpenNotification());
  const { setNotificationsRead } = useNotificationManager();
  const list = useNotifications();
  // Runs on each focus, and again if the function changes while the screen has the focus. It comes
  // before the early return below, so notifications are marked as read even while the list is
  // still loading.
  useFocusEffect(setNotificationsRead);

  // Only the first load replaces the whole screen, header included. Every other kind of list goes
  // to PagedList.
  if (list.kind === 'loading') return <ActivityIndicatorView message={t('Waiting on notifications')} />;
  // Ids as keys keep each row with its notification when others are added or deleted. A threshold
  // of 0.1 asks for the next page when the end is within a tenth of the list's visible length.
  return (
    <View style={brand.styles.notificationsViewWrapper}>
      <ThemedStatusBar />
      <ScreenFrame screen="NotificationsScreen">
        <BrandHeader
          useLogo={brand.useNotificationsLogo}
          title={brand.notificationsTitle}
          styleTitleView={brand.styles.header?.notificationsTitleView}
          styleTitleText={brand.styles.header?.notificationsTitleText}
        />
        <PagedList
          testID="notifications-list"
          list={list}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => <NotificationRow notification={item} onPress={open} />}
          ItemSeparatorComponent={ListDivider}
          onEndReachedThreshold={0.1}
          empty={<NoNotifications />}
          loadingMore={<LoadingMore />}
        />
      </ScreenFrame>
    </View>
  );
}

const NoNotifications = () => (
  <View style={styles.empty}>
    <BrandIconView name="notifications" width={48} color={BrandColors.palette.grey} />
    <BrandText variant="subHeading3">{t('You have no notifications')}</BrandText>
  </View>
);

/**
 * The list's test waits for this testID to disappear before it counts renders.
 */
const LoadingMore = () => (
  <View testID="loading-notifications" style={styles.loadingMore}>
    <ActivityIndicatorView message={t('Loading notifications')} />
  </View>
);

const styles = StyleSheet.create({
  loadingMore: { flexGrow: 1 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 28 },
});
