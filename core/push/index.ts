export { localNotificationTypes } from '@/platform/services/push';
export { askForPush } from './askForPush';
export { LocalNotificationType, RemoteNotificationType, SocialNotificationType } from './notificationTypes';
export { notificationRequestResponseKey } from './prePrompt';
export { createPushNotificationService, pushNotificationService, registerPushToken } from './pushNotificationService';
