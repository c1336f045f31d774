import { NetworkStatus } from '@apollo/client';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useNotificationsListQueryQuery } from './notifications.generated';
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
  const [failedPage, setFailedPage] = useState<{ after?: string | null; error: unknown }>();
  // News that were only counted so far make the query ask again; what it had is shown until then.
  const list = (query.data ?? query.previousData)?.notificationsForUser;
  const notifications = (list?.edges ?? [])
    .map(({ node }) => node)
    .filter((node) => RELEVANT_NOTIFICATION_TYPES.includes(node.__typename) && isRelevantNotification(node));
  const { hasNextPage = false, endCursor } = list?.pageInfo ?? {};

  const fetchNextPage = () => {
    if (!hasNextPage || networkStatus === NetworkStatus.loading || networkStatus === NetworkStatus.fetchMore) return;
    setFailedPage(undefined);
    query.fetchMore({ variables: { after: endCursor } }).catch((error) => setFailedPage({ after: endCursor, error }));
  };

  /** Nobody can scroll to the end of a list that doesn't fill the screen. */
  const hasHiddenNotifications = hasNextPage && notifications.length < pageSize;
  const mayGoOn = hasHiddenNotifications && networkStatus === NetworkStatus.ready;
  const wentOnAt = useRef<typeof endCursor>(undefined);
  const goOn = useEffectEvent(fetchNextPage);
  useEffect(() => {
    // Once for as long as the list ends at this place: after a failure it's the user who goes on.
    if (wentOnAt.current === endCursor) return;
    wentOnAt.current = mayGoOn ? endCursor : undefined;
    if (mayGoOn) goOn();
  }, [mayGoOn, endCursor]);

  return {
    notifications,
    /** Nothing is known yet; later loads leave the list in place. */
    isFirstLoad: !list && networkStatus === NetworkStatus.loading,
    error: query.error,
    /** Why the page that follows the last row didn't come. */
    nextPageError: failedPage?.after === endCursor ? failedPage?.error : undefined,
    hasHiddenNotifications,
    networkStatus,
    fetchNextPage,
    refetch() {
      wentOnAt.current = undefined;
      setFailedPage(undefined);
      // Its failure is the error above.
      query.refetch().catch(() => undefined);
    },
  };
}
