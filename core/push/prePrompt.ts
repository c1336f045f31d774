import { App, currentApp } from '@/core/config';
import { t } from '@/core/i18n';
import { errorClient, reducedFailure } from '@/core/monitoring';
import { setItemAsyncStorage } from '@/core/storage';
import { device } from '@/platform/device/device';
import { push } from '@/platform/services/push';
import { showAlert } from '@/platform/views/dialogs';

/** Stores "yes" or "no" for whether the user wants notifications. Once it is set, start-up doesn't prompt again. */
export const notificationRequestResponseKey = 'notificationRequestResponse';

/**
 * iOS shows its permission prompt only once per install, so the app shows its own alert first. Resolves to undefined if
 * no prompt is needed or if the request fails.
 */
export async function requestPermissionsWithPrePromptAlert(): Promise<boolean | undefined> {
  try {
    if (device.os === 'android' || (await push.permission()) !== 'denied') return undefined;
    return (await askWhetherToAsk()) && (await askSystem());
  } catch (failure) {
    console.warn(reducedFailure(failure));
    errorClient.notify(failure);
    return undefined;
  }
}

function askWhetherToAsk() {
  const title = t('free-user-notification-consent-text', {
    defaultValue:
      '{{app}} can send a notification when you reach your fasting target. We also use notifications to let you know about updates from members of your circles. Would you like to enable notifications?',
    app: currentApp() === App.Tarvel ? 'OVRA' : 'Solvane',
  });
  return new Promise<boolean>((resolve) =>
    showAlert(title, '', [
      {
        text: t('No'),
        style: 'cancel',
        onPress() {
          errorClient.leaveBreadcrumb('Registering for notifications', { pressed: 'no' });
          void setItemAsyncStorage(notificationRequestResponseKey, 'no');
          resolve(false);
        },
      },
      {
        text: t('Yes, please!'),
        onPress() {
          errorClient.leaveBreadcrumb('Registering for notifications', { pressed: 'yes' });
          resolve(true);
        },
      },
    ]),
  );
}

async function askSystem() {
  const isAllowed = await push.requestPermissions();
  errorClient.leaveBreadcrumb('Notification Permission Response', { pressed: isAllowed });
  return isAllowed;
}
