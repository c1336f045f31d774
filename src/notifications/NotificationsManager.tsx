/*
 * Keeps the unread count and the last-read time of the current user and hands them to the tree
 * through a context. The count is derived from a query's nodes and the stored read time, never
 * kept as state of its own. A push or a return to the foreground asks the server again, and new
 * data then flows through the memo to the consumers.
 */
import { createContext, type ReactNode, useContext, useEffect, useMemo } from 'react';
import { pushNotificationService } from '@/core/push';
import { appStateSelectors, useAppSelector } from '@/core/store';
import { onForeground } from '@/platform/device/appState';
import { useNotificationsCountQueryQuery } from './notifications.generated';
import { type CountedNotification, isRelevantNotification, isUnread, type NotificationType } from './notificationTypes';
import { useLastReadAt } from './useLastReadAt';
import { useNotificationsInclude } from './useNotificationsInclude';

type Manager = {
  /** Undefined until both the notifications and the last-read time have loaded. */
  unreadCount?: number;
  /**
   * Undefined while loading; null once loaded for a user who has not read anything yet.
   */
  lastReadAt?: Date | null;
  setNotificationsRead: () => void;
};

const NotificationsManagerContext = createContext<Manager | undefined>(undefined);

export function useNotificationManager() {
  const manager = useContext(NotificationsManagerContext);
  if (!manager) throw new Error('NotificationsManager consumer was used outside of a provider');
  return manager;
}

type Props = { notificationTypes?: readonly NotificationType[]; children?: ReactNode };

export function NotificationsManagerProvider({ notificationTypes, children }: Props) {
  // The empty string stands for no user: it skips the query below and keeps the effect from
  // subscribing.
  const userId = useAppSelector(appStateSelectors.selectCurrentUserId) ?? '';
  const { lastReadAt, setNotificationsRead } = useLastReadAt(userId);
  const include = useNotificationsInclude();
  const { data, refetch } = useNotificationsCountQueryQuery({ variables: { include }, skip: !userId });

  useEffect(() => {
    if (!userId) return;
    // The Apollo client reports a failure, and the next push or return to the foreground retries.
    const countAgain = () => void refetch().catch(() => undefined);
    const subscription = pushNotificationService.pushNotification$.subscribe(countAgain);
    const stopListening = onForeground(countAgain);
    // Runs on unmount and before the effect starts over for another user, so one push never
    // triggers two refetches from this provider.
    return () => {
      subscription.unsubscribe();
      stopListening();
    };
  }, [userId, refetch]);

  const manager = useMemo(() => {
    const nodes = data?.notificationsForUser?.edges.map(({ node }) => node);
    // Without notificationTypes the optional call gives undefined and ?? true lets every relevant
    // type count. An empty array, by contrast, counts none.
    const isCounted = (node: CountedNotification) =>
      isRelevantNotification(node) && (notificationTypes?.includes(node.__typename) ?? true);
    // The test is for undefined alone, because null is a loaded value and must still give a
    // number.
    const unreadCount =
      lastReadAt === undefined
        ? undefined
        : nodes?.filter((node) => isCounted(node) && isUnread(node, lastReadAt)).length;
    // Memoized so that consumers render again only when a dependency changes. Callers should pass
    // a constant notificationTypes array; an inline one is new on each render and defeats this.
    return { unreadCount, lastReadAt, setNotificationsRead };
  }, [data, lastReadAt, notificationTypes, setNotificationsRead]);
  return <NotificationsManagerContext value={manager}>{children}</NotificationsManagerContext>;
}
