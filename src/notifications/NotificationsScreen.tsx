import { NetworkStatus } from '@apollo/client';
import { useFocusEffect } from '@react-navigation/native';
import { FlatList, StyleSheet, View } from 'react-native';
import {
  ActivityIndicatorView,
  BrandColors,
  BrandHeader,
  BrandIconView,
  BrandText,
  LoadFailure,
  ScreenFrame,
  ThemedStatusBar,
} from '@/common/brand';
import { useAppConfig } from '@/common/contexts';
import { type ScreenNavigation, useScreenNavigation } from '@/common/helpers/screenProps';
import { ListDivider } from '@/common/lists';
import { t } from '@/core/i18n';
import { surveyScreenRoute } from '@/marketplace/routes';
import { RefreshControl } from '@/platform/refreshControl';
import { postDetailsRoute } from '@/social/routes';
import { NotificationRow } from './NotificationRow';
import { useNotificationManager } from './NotificationsManager';
import type { Notification } from './notificationTypes';
import { useNotifications } from './useNotifications';

export function NotificationsScreen() {
  const { brand } = useAppConfig();
  const navigation = useScreenNavigation();
  const { setNotificationsRead } = useNotificationManager();
  const { notifications, isFirstLoad, error, hasHiddenNotifications, networkStatus, fetchNextPage, refetch } =
    useNotifications();
  useFocusEffect(setNotificationsRead);

  if (isFirstLoad)
    return (
      <ActivityIndicatorView
        message={t('7e124fc919d7e610a6cc70b628aa658d', { defaultValue: 'Waiting on notifications' })}
      />
    );
  const isFetchingMore = networkStatus === NetworkStatus.fetchMore;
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
          data={notifications}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => (
            <NotificationRow notification={item} onPress={() => open(item, navigation, brand.todayTileAppName)} />
          )}
          ItemSeparatorComponent={ListDivider}
          contentContainerStyle={styles.content}
          onEndReached={fetchNextPage}
          onEndReachedThreshold={0.1}
          refreshControl={<RefreshControl refreshing={networkStatus === NetworkStatus.refetch} onRefresh={refetch} />}
          ListEmptyComponent={
            error ? (
              <LoadFailure error={error} onRetry={refetch} />
            ) : hasHiddenNotifications ? null : (
              <NoNotifications />
            )
          }
          ListFooterComponent={
            isFetchingMore ? (
              <View testID="loading-notifications" style={styles.footer}>
                <ActivityIndicatorView
                  message={t('5bd8062d8da9611accfe7fe6b54e4ea2', { defaultValue: 'Loading notifications' })}
                />
              </View>
            ) : null
          }
        />
      </ScreenFrame>
    </View>
  );
}

function open(notification: Notification, navigation: ScreenNavigation, todayApp = 'HVTile') {
  switch (notification.__typename) {
    case 'SurveyAssignedNotification': {
      const { questionnaireResponseId, surveyName, account, projectId } = notification;
      if (questionnaireResponseId && account && projectId)
        navigation.push(
          ...surveyScreenRoute({
            questionnaire: questionnaireResponseId,
            surveyName: surveyName ?? '',
            account,
            projectId,
          }),
        );
      return;
    }
    case 'PostReplyNotification': {
      const { post, replyPostId } = notification;
      if (post)
        navigation.push(
          ...postDetailsRoute({
            postId: post.id,
            focusCommentWithId: replyPostId ?? undefined,
            isComment: post.originalPost !== null && post.id !== post.originalPost.id,
          }),
        );
      return;
    }
    case 'CircleAdminPostNotification':
      if (notification.postId) navigation.push(...postDetailsRoute({ postId: notification.postId }));
      return;
    case 'EngagementNotification':
      navigation.navigate('HomeTab', { screen: 'tiles/Today', params: { app: todayApp }, initial: false });
  }
}

const NoNotifications = () => (
  <View style={styles.empty}>
    <BrandIconView name="notifications" width={48} color={BrandColors.palette.grey} />
    <BrandText variant="subHeading3">
      {t('f478d19b8f322ebaf7f826c353200af8', { defaultValue: 'You have no notifications' })}
    </BrandText>
  </View>
);

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  footer: { height: 96 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 28 },
});
