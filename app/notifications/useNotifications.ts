import { usePaging } from '@/common/lists';
import { reloadOnOpen } from '@/graphql/client';
import { useNotificationsListQueryQuery } from './notifications.generated';
import { isRelevantNotification, RELEVANT_NOTIFICATION_TYPES } from './notificationTypes';
import { useNotificationsInclude } from './useNotificationsInclude';

const pageSize = 10;

/** The paged list of the notifications that this app can show. */
export function useNotifications(options?: Parameters<typeof useNotificationsListQueryQuery>[0]) {
  const include = useNotificationsInclude();
  const query = useNotificationsListQueryQuery({
    ...reloadOnOpen(),
    ...options,
    variables: { include, first: pageSize },
    notifyOnNetworkStatusChange: true,
  });
  // When the unread count caches a new notification, it lacks some of this query's fields, so the list reloads. Show
  // the previous rows until then.
  const { edges = [], pageInfo } = (query.data ?? query.previousData)?.notificationsForUser ?? {};
  const notifications = edges
    .map(({ node }) => node)
    .filter((node) => RELEVANT_NOTIFICATION_TYPES.includes(node.__typename) && isRelevantNotification(node));

  return {
    ...usePaging(query, { items: notifications, pageInfo, minItems: pageSize }),
    notifications,
    loading: query.loading,
    networkStatus: query.networkStatus,
    hasHiddenNotifications: Boolean(pageInfo?.hasNextPage) && notifications.length < pageSize,
  };
}
