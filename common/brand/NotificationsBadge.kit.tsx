/*
 * Samples of the badge when hidden, with a single digit, and above the limit, where 12 appears as
 * "9+".
 */
import { NotificationsBadge } from './NotificationsBadge';

const badge = (unreadCount?: number) => (
  <NotificationsBadge unreadCount={unreadCount} accessibilityLabel={`${unreadCount} unread`} />
);

export default { 'nothing new': badge(0), few: badge(5), many: badge(12) };
