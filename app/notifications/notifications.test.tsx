/*
 * Runs the list hook and the notification manager together against a fake cloud, to check how
 * paging, the unread count, deletion and the last-read time affect each other. Tests change the
 * server's rows directly, announce them with a push, and compare the listed ids with what the
 * server holds. Each test starts from newly opened seed data. The order of the waits matters,
 * because a count that changes can reload the list while a page is still loading.
 */
import { act, waitFor } from '@testing-library/react';
import { getAuthUserId } from '@/core/store';
import { returnToForeground } from '@/platform/device/appState.fake';
import { storage } from '@/platform/device/storage.fake';
import { receivePushNotification } from '@/platform/services/push.fake';
import { type AppCloud, openCloud, openHook, settled } from '@/testing';
import { mutationDeleteNotification } from './deleteNotification';
import { useNotificationManager } from './NotificationsManager';
import { RELEVANT_NOTIFICATION_TYPES } from './notificationTypes';
import { useNotifications } from './useNotifications';

let cloud: AppCloud;
beforeEach(async () => {
  cloud = await openCloud({ seed: 'manyNotifications' });
});

/**
 * One component holds both hooks, so a change that the manager causes reaches the list as it does
 * in the app.
 */
const useBoth = () => ({ list: useNotifications(), manager: useNotificationManager() });

/**
 * `listed` reads the current result on every call, so inside waitFor it sees the rows of the
 * latest render.
 */
async function open() {
  const opened = await openHook(useBoth, { cloud });
  const listed = () => opened.result.current.list.notifications.map(({ id }) => id);
  return { ...opened, userId: getAuthUserId(), listed };
}

/** What the server has for the list, newest first. */
const expected = (userId: string) =>
  cloud.data.notifications
    .where({ userId })
    .filter(({ __typename }) => RELEVANT_NOTIFICATION_TYPES.some((type) => type === __typename))
    .sort((a, b) => Date.parse(b.time) - Date.parse(a.time))
    .map(({ id }) => id);

test('notifications that arrive between two pages cause no gap and no duplicate row', async () => {
  const { result, userId, listed } = await open();
  await waitFor(() => expect(listed()).toHaveLength(10));
  // Let the first count finish too, so that the push below is what sets off the next one.
  await waitFor(() => expect(result.current.manager.unreadCount).toBe(10));
  act(() => result.current.list.fetchNextPage());
  await waitFor(() => expect(listed().length).toBeGreaterThan(10));

  // A copy of an existing row is sure to have valid fields. The new id and the current time make
  // it the newest row, which belongs at the top.
  const [like] = cloud.data.notifications.where({ userId, __typename: 'EngagementNotification' });
  if (!like) throw new Error('The demo has no such notification');
  cloud.data.notifications.put({ ...like, id: 'news', time: new Date().toISOString() });
  act(() => receivePushNotification({}));
  await waitFor(() => expect(listed()[0]).toBe('news'));
  await settled();
  // The reload has put the list back to its first page, so the later pages are fetched again, one
  // at a time.
  for (let page = 2; page <= 3; page++) {
    act(() => result.current.list.fetchNextPage());
    await settled();
  }
  // Comparing the whole ordered list catches a missing row, a repeated row and a wrong order
  // alike.
  expect(listed()).toEqual(expected(userId));
});

test('a page that arrives after the count has reloaded the list leaves no gap', async () => {
  const { result, userId, listed } = await open();
  await waitFor(() => expect(listed()).toHaveLength(10));
  await waitFor(() => expect(result.current.manager.unreadCount).toBe(10));
  // Forget the requests so far, so that the wait below sees the one for the second page.
  cloud.clear();
  // The answer to the second page is held back until respond() is called, by which time the push
  // has been handled.
  const respond = cloud.hold('NotificationsListQuery');
  act(() => result.current.list.fetchNextPage());
  await waitFor(() => expect(cloud.requests('NotificationsListQuery')).toHaveLength(1));

  const [like] = cloud.data.notifications.where({ userId, __typename: 'EngagementNotification' });
  if (!like) throw new Error('The demo has no such notification');
  cloud.data.notifications.put({ ...like, id: 'news', time: new Date().toISOString() });
  act(() => receivePushNotification({}));
  // The held request is still open, so this wait has to leave it out.
  await settled({ ignoreOpen: true });
  respond();
  await waitFor(() => expect(listed()[0]).toBe('news'));
  await waitFor(() => expect(result.current.list).toMatchObject({ nextPage: 'available' }));
  // How many pages are loaded by now isn't fixed, so compare with the same number of rows from the
  // top of the server's list.
  expect(listed()).toEqual(expected(userId).slice(0, listed().length));
});

test('pages with no visible rows are skipped; an error stops that until the user retries', async () => {
  const userId = getAuthUserId();
  const kept = cloud.data.notifications.where({ userId });
  // Places 0 to 9 are the ten newest rows and get a type that isn't listed. They fill the first
  // page of 10, so the first visible row is the eleventh.
  for (const [place, row] of [...kept].sort((a, b) => Date.parse(b.time) - Date.parse(a.time)).entries())
    cloud.data.notifications.put({
      ...row,
      __typename: place < 10 ? 'UpdateLikeNotification' : 'SurveyAssignedNotification',
    });
  // The first page loads, and the second fails.
  cloud.mode('500', { match: 'NotificationsListQuery' });
  // This mode takes precedence for one request, and after that the 500 applies again.
  cloud.mode('slow', { match: 'NotificationsListQuery', times: 1, delay: 0 });
  const { result, listed } = await open();
  await waitFor(() => expect(result.current.list).toMatchObject({ nextPage: 'failed' }));
  await settled();
  // With the failure still in place, a further quiet period must bring no new request, which shows
  // that the skipping doesn't retry by itself.
  const asked = cloud.requests('NotificationsListQuery').length;
  await settled();
  expect(cloud.requests('NotificationsListQuery')).toHaveLength(asked);

  cloud.mode('normal');
  act(() => result.current.list.refetch());
  // The first visible row is beyond the first page, so it appears only if the skipping has started
  // again.
  await waitFor(() => expect(listed()[0]).toBe(expected(userId)[0]));

  // Refetching the count resets the list to its first page.
  cloud.clear();
  act(returnToForeground);
  // Wait for the request first: the rows from before could satisfy the next check at once.
  await waitFor(() => expect(cloud.requests('NotificationsListQuery')).not.toEqual([]));
  await waitFor(() => expect(listed()[0]).toBe(expected(userId)[0]));
});

test('a deleted row is removed once the server has confirmed, and is no longer counted', async () => {
  const { result, client, userId, listed } = await open();
  await waitFor(() => expect(result.current.manager.unreadCount).toBe(10));
  await waitFor(() => expect(listed()).toHaveLength(10));
  const [first = ''] = listed();
  // This must equal the value that the list hook uses, because the mutation finds the cached list
  // by it. With another value the row would stay.
  const include = { weeklyWinners: false };

  cloud.mode('500', { match: 'DeleteNotificationMutation', times: 1 });
  await expect(mutationDeleteNotification(first, include, client)).rejects.toThrow();
  // The cache update runs after a successful answer, so a failed deletion leaves the row in place.
  expect(listed()).toContain(first);

  await act(() => mutationDeleteNotification(first, include, client));
  expect(listed()).not.toContain(first);
  expect(result.current.manager.unreadCount).toBe(9);
  expect(expected(userId)).not.toContain(first);
});

test('each user has their own last-read time, which survives a restart', async () => {
  const { result, userId: maya, unmount } = await open();
  await waitFor(() => expect(result.current.manager.lastReadAt).toBeNull());
  act(() => result.current.manager.setNotificationsRead());
  await waitFor(() => expect(result.current.manager.unreadCount).toBe(0));

  // `void` drops whatever openSession returns, so that act treats the callback as synchronous.
  act(() => void cloud.openSession('jonas'));
  await waitFor(() => expect(result.current.manager.lastReadAt).toBeNull());
  // The second user hasn't opened the list, so loading their time must not have stored anything
  // under their id.
  const keys = await storage.getAllKeys();
  expect(keys.filter((key) => key.includes('Notification'))).toEqual([`${maya}:lastNotificationReadTime`]);

  // Unmounting discards the time held in component state, so the 0 below has to come from storage.
  unmount();
  cloud.openSession();
  const restarted = await open();
  await waitFor(() => expect(restarted.result.current.manager.unreadCount).toBe(0));
});
