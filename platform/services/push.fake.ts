/*
 * Plays the phone's push service in memory. The app registers handlers and schedules notifications
 * through `push`, while a test sets the permission and sends tokens or notifications to those
 * handlers.
 */
import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';
import type { LocalNotification, PushHandlers, PushNotification, PushPermission } from './push';

const handlers = new Set<PushHandlers>();
let permission: PushPermission = 'denied';
let answer = true;

export const localNotificationTypes: unknown = undefined;

/** Scheduled and not cancelled. */
export const localNotifications = new Map<string, LocalNotification>();

export const push = {
  configure: (given: PushHandlers) => void handlers.add(given),
  async requestPermissions() {
    // Only "denied" leads to a prompt. With the answer false it becomes "blocked", and later
    // requests return false without asking again.
    if (permission === 'denied') permission = answer ? 'granted' : 'blocked';
    return permission === 'granted';
  },
  async endToken() {},
  async dismissNotifications() {},
  permission: async () => permission,
  scheduleLocalNotification: async (notification: LocalNotification) =>
    void localNotifications.set(notification.id, notification),
  cancelLocalNotification: async (id: string) => void localNotifications.delete(id),
  cancelAllLocalNotifications: async () => localNotifications.clear(),
};

/** Sets the current permission and the result of the next prompt. */
export function setPushPermission(changed: PushPermission, answerWhenAsked = true) {
  permission = changed;
  answer = answerWhenAsked;
}

export function receivePushToken(token: string) {
  for (const { onRegister } of handlers) onRegister(token);
}

export function receivePushNotification(notification: Partial<PushNotification>) {
  // The given fields come last, so they override the defaults.
  for (const { onNotification } of handlers) onNotification({ userInteraction: false, data: {}, ...notification });
}

// The handlers stay registered across tests. Omitting the second argument also sets the next
// answer back to true.
resetBeforeTest(() => {
  localNotifications.clear();
  setPushPermission('denied');
});
