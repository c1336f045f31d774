/*
 * Shows the user's notifications as an endless list and marks them as read whenever the screen
 * gains focus. Rows, paging and errors come from useNotifications, while the read time belongs to
 * the manager, whose provider must be above this screen. The first load replaces the whole screen
 * with an indicator. After that the list stays mounted, and its empty and footer components decide
 * what to show from the same list state.
 */
import { NetworkStatus } from '@apollo/client';
import { useFocusEffect } from '@react-navigation/native';
import { FlatList, StyleSheet, View } from 'react-native';
import { BrandColors, BrandHeader, BrandIconView, BrandText, ScreenFrame, ThemedStatusBar } from '@/common/brand';
import { useAppConfig } from '@/common/contexts';
import { ListDivider } from '@/common/lists';
import { ActivityIndicatorView } from '@/common/loading';
import { LoadFailure } from '@/common/states';
import { t } from '@/core/i18n';
import { RefreshControl } from '@/platform/views/refreshControl';
import { NotificationRow } from './NotificationRow';
import { useNotificationManager } from './NotificationsManager';
import { useNotifications } from './useNotifications';
import { useOpenNotification } from './useOpenNotification';

export function NotificationsScreen() {
  const { brand } = useAppConfig();
  const open = useOpenNotification();
  const { setNotificationsRead } = useNotificationManager();
  const list = useNotifications();
  // The function is passed straight in, so it has to keep its identity between renders:
  // useFocusEffect runs again for a new callback while the screen is focused.
  useFocusEffect(setNotificationsRead);

  // This return has to stay below the hooks, which must run in the same order on every render.
  if (list.isFirstLoad)
    return (
      <ActivityIndicatorView
        message={t('7e124fc919d7e610a6cc70b628aa658d', { defaultValue: 'Waiting on notifications' })}
      />
    );
  // The pull-down spinner follows the refetch status alone, so loading a further page shows in the
  // footer and not at the top. With a threshold of 0.1 the next page is asked for when the end is
  // within a tenth of the visible height.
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
        <FlatList
          testID="notifications-list"
          data={list.notifications}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => <NotificationRow notification={item} onPress={() => open(item)} />}
          ItemSeparatorComponent={ListDivider}
          contentContainerStyle={styles.content}
          onEndReached={list.fetchNextPage}
          onEndReachedThreshold={0.1}
          refreshControl={
            <RefreshControl refreshing={list.networkStatus === NetworkStatus.refetch} onRefresh={list.refetch} />
          }
          ListEmptyComponent={<NoRows {...list} />}
          ListFooterComponent={<NextPage {...list} />}
        />
      </ScreenFrame>
    </View>
  );
}

type List = ReturnType<typeof useNotifications>;

/**
 * The order matters: a failure is reported before anything else. Hidden notifications mean that
 * the server did send some, so claiming there are none would be wrong and the space stays blank.
 */
function NoRows({ error, hasHiddenNotifications, refetch }: List) {
  if (error) return <LoadFailure error={error} onRetry={refetch} />;
  if (hasHiddenNotifications) return null;
  return (
    <View style={styles.empty}>
      <BrandIconView name="notifications" width={48} color={BrandColors.palette.grey} />
      <BrandText variant="subHeading3">
        {t('f478d19b8f322ebaf7f826c353200af8', { defaultValue: 'You have no notifications' })}
      </BrandText>
    </View>
  );
}

/**
 * Loading is checked before the error, so a retry swaps the failure for the indicator at once.
 * Both use the same footer style to keep the height steady.
 */
function NextPage({ networkStatus, nextPageError, fetchNextPage }: List) {
  if (networkStatus === NetworkStatus.fetchMore)
    return (
      <View testID="loading-notifications" style={styles.footer}>
        <ActivityIndicatorView
          message={t('5bd8062d8da9611accfe7fe6b54e4ea2', { defaultValue: 'Loading notifications' })}
        />
      </View>
    );
  if (!nextPageError) return null;
  return (
    <View style={styles.footer}>
      <LoadFailure isPart color={BrandColors.text.main} onRetry={fetchNextPage} />
    </View>
  );
}

/**
 * flexGrow lets the content fill the screen when there are no rows, which gives the empty view's
 * flex: 1 room to centre itself.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  // The same while loading and after a failure: each change of the list's length would ask for the page again.
  footer: { minHeight: 144, justifyContent: 'center' },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 28 },
});
