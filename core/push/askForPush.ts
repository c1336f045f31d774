/*
 * Asks for push permission and, on iOS, remembers the answer in storage, where any earlier answer
 * ends the function before it prompts.
 */
import { errorClient } from '@/core/monitoring';
import { setItemAsyncStorage } from '@/core/storage';
import { device } from '@/platform/device/device';
import { storage } from '@/platform/device/storage';
import { push } from '@/platform/services/push';
import { notificationRequestResponseKey } from './prePrompt';

/** Requests push permission at start-up. Android limits repeated prompts itself; on iOS the app prompts only once. */
export async function askForPush() {
  if (device.os === 'android') {
    errorClient.leaveBreadcrumb('Registering for notifications');
    await push.requestPermissions();
    return;
  }
  // A stored "no" counts as well, including the one that the app's own alert writes under this
  // key.
  if ((await storage.getItem(notificationRequestResponseKey)) !== null) return;
  // Permission can exist without a stored answer, because agreeing in the app's own alert stores
  // nothing.
  if ((await push.permission()) === 'granted') {
    if (__DEV__) console.warn('Push notification alerts already enabled');
    await setItemAsyncStorage(notificationRequestResponseKey, 'yes');
    return;
  }
  errorClient.leaveBreadcrumb('Registering for notifications');
  const isAllowed = await push.requestPermissions();
  errorClient.leaveBreadcrumb(isAllowed ? 'Notifications accepted' : 'Notifications rejected');
  // Stored after the request, so if that throws, the next start asks again.
  await setItemAsyncStorage(notificationRequestResponseKey, isAllowed ? 'yes' : 'no');
}
