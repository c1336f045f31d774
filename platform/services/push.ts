import { applicationName } from 'expo-application';
import * as Notifications from 'expo-notifications';
import { NativeModules } from 'react-native';

export type PushNotification = {
  id?: string;
  title?: string;
  message?: string;
  /** Whether the user tapped the notification. */
  userInteraction: boolean;
  data: Record<string, unknown>;
};

/** After "denied" the app can still prompt; after "blocked" it can't. */
export type PushPermission = 'denied' | 'blocked' | 'granted' | 'limited' | 'unavailable';

export type PushHandlers = { onRegister(token: string): void; onNotification(notification: PushNotification): void };

export type LocalNotification = { id: string; title: string; message?: string; date?: Date };

/** Absent in a build without the app's own `Notifications` module. */
export const localNotificationTypes: unknown = NativeModules.Notifications?.notificationTypes;

let handlers: PushHandlers | undefined;

/** Firebase delivers every field as a text, also a nested record. */
function parsed(field: unknown): unknown {
  if (typeof field !== 'string') return field;
  try {
    return JSON.parse(field);
  } catch {
    return field;
  }
}

const read = ({ identifier, content }: Notifications.NotificationRequest, userInteraction: boolean) => ({
  id: identifier,
  title: content.title ?? undefined,
  message: content.body ?? undefined,
  userInteraction,
  data: { ...content.data, data: parsed(content.data?.data) },
});

export const push = {
  /** Starts delivering notifications, including the one that launched the app. It doesn't prompt for permission. */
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

  /** Prompts for permission if undecided, and registers for a token. Returns whether notifications are allowed. */
  async requestPermissions(): Promise<boolean> {
    // Android prompts only if the app has a channel. The channel's name appears in the system settings.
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

  /** Nothing more arrives until `requestPermissions` has fetched another token. Without a connection it rejects. */
  async endToken() {
    await Notifications.unregisterForNotificationsAsync();
  },

  /** Removes the notifications that the phone shows. */
  async dismissNotifications() {
    await Notifications.dismissAllNotificationsAsync();
  },

  async permission(): Promise<PushPermission> {
    const { granted, canAskAgain } = await Notifications.getPermissionsAsync();
    if (granted) return 'granted';
    return canAskAgain ? 'denied' : 'blocked';
  },

  /** Shows the notification immediately if it has no date. */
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
