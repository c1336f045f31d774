/*
 * Tests the push service and the permission prompts against fakes of the device, its storage and
 * the push platform. The fakes inject tokens, notifications and permissions, while sign-ins and
 * sign-outs go through the app's store, which the shared service follows.
 */
import { waitFor } from '@testing-library/react';
import { firstValueFrom } from 'rxjs';
import { restApiClient } from '@/core/rest';
import { authSignIn, authSignOut, store } from '@/core/store';
import { device } from '@/platform/device/device.fake';
import { storage } from '@/platform/device/storage.fake';
import { push, receivePushNotification, receivePushToken, setPushPermission } from '@/platform/services/push.fake';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import { askForPush, createPushNotificationService, notificationRequestResponseKey, pushNotificationService } from '.';

/**
 * Uploads fail by default, so the tests look at the attempts and not at their success.
 */
const updatePushToken = jest.spyOn(restApiClient, 'updatePushToken').mockRejectedValue(new Error('No response'));

beforeEach(() => {
  device.os = 'android';
});

test('a late subscriber receives the latest notification, with its payload flattened', async () => {
  // Sent before anyone subscribes, so the service has to replay it. The inner "title" wins over
  // the outer one, and "badge" is kept from the outer level.
  receivePushNotification({ data: { title: 'outer', badge: 1, data: { title: 'inner', authorId: 'ann' } } });
  const { data } = await firstValueFrom(pushNotificationService.pushNotification$);
  expect(data).toEqual({ title: 'inner', badge: 1, authorId: 'ann' });
});

test.each([
  ['gets a token of their own', undefined, ['two']],
  ['takes over a token that could not be ended', new Error('No connection'), ['one']],
])("whoever signs in next %s, so that the last user's notifications stop", async (_, failure, expected) => {
  setPushPermission('granted');
  store.dispatch(authSignIn({ userId: 'maya' }));
  receivePushToken('one');
  // Forgets the first user's upload, so that only uploads after the sign-out count.
  updatePushToken.mockClear();
  let token = 'one';
  // If ending the token succeeds, the next one is "two". If it fails, "one" remains and must be
  // uploaded again for the new user, although it was already uploaded for the previous one.
  jest.spyOn(push, 'endToken').mockImplementationOnce(async () => {
    if (failure) throw failure;
    token = 'two';
  });
  // Reads `token` at the time of the request, so the new user gets "two" only if the old token was
  // ended first.
  const requestPermissions = jest.spyOn(push, 'requestPermissions').mockImplementationOnce(async () => {
    receivePushToken(token);
    return true;
  });
  store.dispatch(authSignOut());
  store.dispatch(authSignIn({ userId: 'jonas' }));
  // The sign-in follows the sign-out without a pause, while the token is still being ended, so the
  // request has to be awaited here.
  await waitFor(() => expect(requestPermissions).toHaveBeenCalled());
  expect(updatePushToken.mock.calls.map(([{ deviceToken }]) => deviceToken)).toEqual(expected);
});

test('each token is uploaded, also after an upload that failed', async () => {
  store.dispatch(authSignIn({ userId: 'maya' }));
  updatePushToken.mockClear();
  receivePushToken('one');
  // An empty token isn't uploaded, so three tokens lead to two uploads.
  receivePushToken('');
  receivePushToken('two');
  const registration = { provider: 'GCM', application: 'quorid' };
  expect(updatePushToken.mock.calls).toEqual([
    [{ ...registration, deviceToken: 'one' }],
    [{ ...registration, deviceToken: 'two' }],
  ]);
});

test('a federal environment delivers no notifications but still reports the permission', async () => {
  // A separate instance, because the flag is passed at creation and the shared service already
  // exists.
  const service = createPushNotificationService(true);
  const listener = jest.fn();
  service.pushNotification$.subscribe(listener);
  receivePushNotification({});
  // Tries the second way in as well: a notification handed directly to the service instead of
  // coming from the platform.
  service._receivePushNotification({ userInteraction: true, data: {} });
  expect(listener).not.toHaveBeenCalled();
  setPushPermission('blocked');
  expect(await service.checkPermissions()).toEqual({ status: 'blocked' });
});

test.each([
  ['allowed', true, 'yes'],
  ['refused', false, 'no'],
])('on iOS start-up prompts only once: %s', async (_, answer, stored) => {
  device.os = 'ios';
  setPushPermission('denied', answer);
  await askForPush();
  expect(await storage.getItem(notificationRequestResponseKey)).toBe(stored);

  // With the opposite answer, a second prompt would change the stored value, so an unchanged value
  // shows that none appeared.
  setPushPermission('denied', !answer);
  await askForPush();
  expect(await storage.getItem(notificationRequestResponseKey)).toBe(stored);
});

// "Yes" leaves nothing in storage, because the pre-prompt itself records only a refusal.
test.each([
  ['No', false, 'no'],
  ['Yes, please!', true, null],
])('on iOS the pre-prompt comes before the system prompt: %s', async (button, result, stored) => {
  device.os = 'ios';
  setPushPermission('denied');
  const asked = pushNotificationService.requestPermissionsWithPrePromptAlert();
  // Lets the permission check finish, so that the alert is open. Otherwise `shownDialogs[0]` would
  // be undefined, the press would be skipped and `asked` would never settle.
  await Promise.resolve();
  await Promise.resolve();
  shownDialogs[0]?.press(button);
  expect(await asked).toBe(result);
  expect(await storage.getItem(notificationRequestResponseKey)).toBe(stored);
});

test('Android shows no pre-prompt', async () => {
  // Undefined means that no prompt was needed, unlike false, which is a refusal.
  expect(await pushNotificationService.requestPermissionsWithPrePromptAlert()).toBeUndefined();
  expect(shownDialogs).toEqual([]);
});
