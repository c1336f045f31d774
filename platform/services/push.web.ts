import type { LocalNotification, PushHandlers, PushPermission } from './push';

export const localNotificationTypes: unknown = undefined;

/** The web build has no push notifications. Users find everything new on the notifications screen. */
export const push = {
  configure(_handlers: PushHandlers) {},
  requestPermissions: async () => false,
  async endToken() {},
  async dismissNotifications() {},
  permission: async (): Promise<PushPermission> => 'unavailable',
  async scheduleLocalNotification(_notification: LocalNotification) {},
  async cancelLocalNotification(_id: string) {},
  async cancelAllLocalNotifications() {},
};
