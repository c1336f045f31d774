import { createContext, type ReactNode, useContext, useEffect, useMemo, useState } from 'react';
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
  const userId = useAppSelector(appStateSelectors.selectCurrentUserId) ?? '';
  const { lastReadAt, setNotificationsRead } = useLastReadAt(userId);
  const [nodes, setNodes] = useState<CountedNotification[]>();

  const manager = useMemo(() => {
    const isCounted = (node: CountedNotification) =>
      isRelevantNotification(node) && (notificationTypes?.includes(node.__typename) ?? true);
    const unreadCount =
      lastReadAt === undefined
        ? undefined
        : nodes?.filter((node) => isCounted(node) && isUnread(node, lastReadAt)).length;
    return { unreadCount, lastReadAt, setNotificationsRead };
  }, [nodes, lastReadAt, notificationTypes, setNotificationsRead]);
  return (
    <NotificationsManagerContext value={manager}>
      {userId ? <NotificationsQuery key={userId} onChange={setNodes} /> : null}
      {children}
    </NotificationsManagerContext>
  );
}

/**
 * Loads a signed-in user's notifications, again after each push and return to the foreground. It is a component of its
 * own because even a skipped query takes a phone a while to prepare, which would delay the landing screen.
 */
function NotificationsQuery({ onChange }: { onChange: (nodes?: CountedNotification[]) => void }) {
  const include = useNotificationsInclude();
  const { data, refetch } = useNotificationsCountQueryQuery({ variables: { include } });

  useEffect(() => {
    onChange(data?.notificationsForUser?.edges.map(({ node }) => node));
    return () => onChange(undefined);
  }, [data, onChange]);

  useEffect(() => {
    // The Apollo client reports a failure, and the next push or return to the foreground retries.
    const countAgain = () => void refetch().catch(() => undefined);
    const subscription = pushNotificationService.pushNotification$.subscribe(countAgain);
    const stopListening = onForeground(countAgain);
    return () => {
      subscription.unsubscribe();
      stopListening();
    };
  }, [refetch]);
  return null;
}
