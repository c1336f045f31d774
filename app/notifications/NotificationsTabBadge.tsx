/*
 * Shows the unread count from the notification manager as a badge, using 0 in place of an
 * undefined count.
 */
import { NotificationsBadge } from '@/common/brand';
import { t } from '@/core/i18n';
import { useNotificationManager } from './NotificationsManager';

export function NotificationsTabBadge() {
  const { unreadCount = 0 } = useNotificationManager();
  return (
    <NotificationsBadge
      unreadCount={unreadCount}
      accessibilityLabel={t('{{unreadCount}} unread notifications', { unreadCount })}
    />
  );
}
