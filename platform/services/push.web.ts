import type { LocalNotification, PushHandlers, PushPermission } from './push';

/** A browser gets no notifications: everything new is on the notifications screen. */
export const push = {
  configure(_handlers: PushHandlers) {},
  requestPermissions: async () => false,
  permission: async (): Promise<PushPermission> => 'unavailable',
  async scheduleLocalNotification(_notification: LocalNotification) {},
  async cancelLocalNotification(_id: string) {},
  async cancelAllLocalNotifications() {},
};
