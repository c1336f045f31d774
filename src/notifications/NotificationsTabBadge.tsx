/*
 * Shows the manager's unread count as a badge. While the count is undefined, badge and
 * accessibility label both use 0.
 */
import { NotificationsBadge } from '@/common/brand';
import { t } from '@/core/i18n';
import { useNotificationManager } from './NotificationsManager';

export function NotificationsTabBadge() {
  const { unreadCount = 0 } = useNotificationManager();
  return (
    <NotificationsBadge
      unreadCount={unreadCount}
      accessibilityLabel={t('eb4c4786b08f2c9c5f15585b488960e2', {
        defaultValue: '{{unreadCount}} unread notifications',
        unreadCount,
      })}
    />
  );
}
