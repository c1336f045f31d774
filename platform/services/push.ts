import { applicationName } from 'expo-application';
import * as Notifications from 'expo-notifications';

export type PushNotification = {
  id?: string;
  title?: string;
  message?: string;
  /** Whether the user touched it. */
  userInteraction: boolean;
  data: Record<string, unknown>;
};

/** As the system says: "denied" can still be asked, "blocked" can't. */
export type PushPermission = 'denied' | 'blocked' | 'granted' | 'limited' | 'unavailable';

export type PushHandlers = { onRegister(token: string): void; onNotification(notification: PushNotification): void };

export type LocalNotification = { id: string; title: string; message?: string; date?: Date };

let handlers: PushHandlers | undefined;

const read = ({ identifier, content }: Notifications.NotificationRequest, userInteraction: boolean) => ({
  id: identifier,
  title: content.title ?? undefined,
  message: content.body ?? undefined,
  userInteraction,
  data: content.data ?? {},
});

export const push = {
  /** Starts to deliver. Also delivers the notification that opened the app. Asks the user nothing. */
  configure(given: PushHandlers) {
    handlers = given;
    Notifications.setNotificationHandler({
      handleNotification: async () => ({
        shouldShowBanner: true,
        shouldShowList: true,
        shouldPlaySound: true,
        shouldSetBadge: true,
      }),
    });
    Notifications.addPushTokenListener(({ data }) => given.onRegister(String(data)));
    Notifications.addNotificationReceivedListener(({ request }) => given.onNotification(read(request, false)));
    Notifications.addNotificationResponseReceivedListener(({ notification }) =>
      given.onNotification(read(notification.request, true)),
    );
    const opened = Notifications.getLastNotificationResponse();
    if (opened) given.onNotification(read(opened.notification.request, true));
  },

  /** Asks the user unless the answer is known, and registers for a token. Tells whether alerts are allowed. */
  async requestPermissions(): Promise<boolean> {
    // Android asks only for apps that have a channel. Its name stands in the system's settings.
    await Notifications.setNotificationChannelAsync('default', {
      name: applicationName ?? 'Quorid',
      importance: Notifications.AndroidImportance.DEFAULT,
    });
    const { granted } = await Notifications.requestPermissionsAsync();
    if (granted) {
      const { data } = await Notifications.getDevicePushTokenAsync();
      handlers?.onRegister(String(data));
    }
    return granted;
  },

  async permission(): Promise<PushPermission> {
    const { granted, canAskAgain } = await Notifications.getPermissionsAsync();
    if (granted) return 'granted';
    return canAskAgain ? 'denied' : 'blocked';
  },

  /** Shows it at once when it has no date. */
  async scheduleLocalNotification({ id, title, message, date }: LocalNotification) {
    await Notifications.scheduleNotificationAsync({
      identifier: id,
      content: { title, body: message },
      trigger: date ? { type: Notifications.SchedulableTriggerInputTypes.DATE, date } : null,
    });
  },

  async cancelLocalNotification(id: string) {
    await Notifications.cancelScheduledNotificationAsync(id);
  },

  async cancelAllLocalNotifications() {
    await Notifications.cancelAllScheduledNotificationsAsync();
  },
};
