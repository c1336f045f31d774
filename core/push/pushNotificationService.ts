import { BehaviorSubject, combineLatest, defer, filter, map, NEVER, ReplaySubject } from 'rxjs';
import { createTaskQueue } from '@/core/async';
import { APIConfig, AppConfigWithQD } from '@/core/config';
import { errorClient } from '@/core/monitoring';
import { restApiClient } from '@/core/rest';
import { userGoneObservable$, userIdObservable$ } from '@/core/store';
import { onForeground } from '@/platform/device/appState';
import { device } from '@/platform/device/device';
import { type LocalNotification, type PushNotification, push } from '@/platform/services/push';
import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';
import { requestPermissionsWithPrePromptAlert } from './prePrompt';

const report = (error: unknown) => errorClient.notify(error);

/** Push and local notifications. Federal environments receive no push notifications. */
export function createPushNotificationService(isFederal: boolean) {
  let notifications = new ReplaySubject<PushNotification>(1);
  resetBeforeTest(() => {
    notifications = new ReplaySubject(1);
  });
  const tokens = new BehaviorSubject('');
  const pushNotification$ = defer(() => notifications).pipe(map(flatten));
  const pushToken$ = tokens.pipe(filter(Boolean));

  const service = {
    _receivePushNotification: (notification: PushNotification) => notifications.next(notification),
    _receivePushToken: (token: string) => tokens.next(token),
    /** Replays the latest notification to new subscribers. */
    pushNotification$: isFederal ? NEVER : pushNotification$,
    tappedPushNotification$: isFederal ? NEVER : pushNotification$.pipe(filter(wasTapped)),
    pushToken$: isFederal ? NEVER : pushToken$,
    checkPermissions,
    requestPermissionsWithPrePromptAlert,
    scheduleLocalNotification: (details: LocalNotification) =>
      void push.scheduleLocalNotification(details).catch(report),
    cancelLocalNotification: ({ id }: { id: string }) => void push.cancelLocalNotification(id).catch(report),
    cancelAllLocalNotifications: () => void push.cancelAllLocalNotifications().catch(report),
  };

  if (!isFederal) {
    push.configure({
      onRegister: service._receivePushToken,
      onNotification: service._receivePushNotification,
    });
    keepTokenCurrent(tokens);
  }
  return service;
}

/** The sender's custom fields arrive nested in `data.data`. */
function flatten({ data: { data: inner, ...outer }, ...notification }: PushNotification): PushNotification {
  return { ...notification, data: { ...outer, ...(inner instanceof Object ? inner : undefined) } };
}

const wasTapped = ({ userInteraction, data }: PushNotification) =>
  device.os === 'android' ? userInteraction : data.ignoreNavigation !== true;

export async function checkPermissions(): Promise<{ status: 'notDetermined' | 'blocked' | 'granted' }> {
  const permission = await push.permission();
  if (permission === 'denied') return { status: 'notDetermined' };
  return { status: permission === 'blocked' ? 'blocked' : 'granted' };
}

/** Gives each user a push token of their own: a device that changes hands must not get the last one's notifications. */
function keepTokenCurrent(tokens: BehaviorSubject<string>) {
  const inTurn = createTaskQueue();
  /** Whether the token may still be that of a user who has signed out. */
  let isOutdated = false;

  /**
   * Requesting permission also fetches the token. Without permission only `askForPush` may prompt: this service can load
   * after the user has refused, and after a second refusal Android never asks again.
   */
  async function update() {
    if (tokens.value && !isOutdated) return;
    if ((await checkPermissions()).status !== 'granted') return;
    if (isOutdated) {
      try {
        await push.endToken();
        isOutdated = false;
      } catch (failure) {
        report(failure);
      }
    }
    await push.requestPermissions();
  }
  const startUpdate = () => void inTurn(update).catch(report);

  startUpdate();
  // The user may have allowed notifications in the system settings, or the connection may be back.
  onForeground(startUpdate);
  userGoneObservable$.subscribe(() => {
    isOutdated = true;
    tokens.next('');
    push.dismissNotifications().catch(report);
    startUpdate();
  });
  // Also for each user who signs in: without a connection the last user's token didn't end, and the next takes it over.
  // The REST client reports a failed upload, and the token is uploaded again at the next start.
  combineLatest([tokens, userIdObservable$]).subscribe(([token]) => {
    if (token) registerPushToken(token).catch(() => {});
  });
}

export async function registerPushToken(deviceToken: string) {
  await restApiClient.updatePushToken({
    provider: device.os === 'ios' ? 'APNS' : 'GCM',
    deviceToken,
    application: AppConfigWithQD.select({ ovra: 'ovra', zq: 'solvane', qd: 'quorid' }),
  });
}

export const pushNotificationService = createPushNotificationService(APIConfig.isFederal);
