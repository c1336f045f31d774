import { NetworkStatus } from '@apollo/client';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useNotificationsListQueryQuery } from './notifications';
import { isRelevantNotification, RELEVANT_NOTIFICATION_TYPES } from './notificationTypes';
import { useNotificationsInclude } from './useNotificationsInclude';

const pageSize = 10;

/** The notifications that have a row, page by page. */
export function useNotifications() {
  const include = useNotificationsInclude();
  const query = useNotificationsListQueryQuery({
    variables: { include, first: pageSize },
    notifyOnNetworkStatusChange: true,
  });
  const { networkStatus } = query;
  const [pageError, setPageError] = useState<unknown>();
  // News that were only counted so far make the query ask again; what it had is shown until then.
  const list = (query.data ?? query.previousData)?.notificationsForUser;
  const edges = list?.edges ?? [];
  const notifications = edges
    .map(({ node }) => node)
    .filter((node) => RELEVANT_NOTIFICATION_TYPES.includes(node.__typename) && isRelevantNotification(node));
  const { hasNextPage = false, endCursor } = list?.pageInfo ?? {};

  const fetchNextPage = () => {
    if (!hasNextPage || networkStatus === NetworkStatus.loading || networkStatus === NetworkStatus.fetchMore) return;
    setPageError(undefined);
    query.fetchMore({ variables: { after: endCursor } }).catch(setPageError);
  };

  /** Nobody can scroll to the end of a list that doesn't fill the screen. */
  const hasHiddenNotifications = hasNextPage && (edges.length < pageSize || !notifications.length);
  const goOnAt = hasHiddenNotifications && networkStatus === NetworkStatus.ready ? endCursor : undefined;
  const wentOnAt = useRef<string>(undefined);
  const goOn = useEffectEvent(fetchNextPage);
  useEffect(() => {
    // Once for each place: after a failure it's the user who goes on.
    if (!goOnAt || wentOnAt.current === goOnAt) return;
    wentOnAt.current = goOnAt;
    goOn();
  }, [goOnAt]);

  return {
    notifications,
    /** Nothing is known yet; later loads leave the list in place. */
    isFirstLoad: !list && networkStatus === NetworkStatus.loading,
    error: query.error ?? pageError,
    hasHiddenNotifications,
    networkStatus,
    fetchNextPage,
    refetch() {
      wentOnAt.current = undefined;
      setPageError(undefined);
      // Its failure is the error above.
      query.refetch().catch(() => undefined);
    },
  };
}
