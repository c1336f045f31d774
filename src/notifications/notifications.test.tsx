/*
 * Runs the real list, manager and delete code against a test server, with fake storage and app
 * state. Each test signs in, renders both hooks under one set of providers and then changes the
 * server's data or its answers to see how list and count follow. The server and its rows are
 * shared by all tests, so a test that changes rows for its own ends puts them back.
 */
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { returnToForeground } from '@/platform/device/appState.fake';
import { storage } from '@/platform/device/storage.fake';
import { type AppCloud, startAppCloud } from '@/testing/startAppCloud';

/**
 * typeof import gives the types without loading the modules at run time, which is left to
 * beforeAll.
 */
let cloud: AppCloud;
let core: typeof import('@/core/store');
let push: typeof import('@/core/push');
let makeClient: typeof import('@/testing/createTestClient').createTestClient;
let remove: typeof import('./deleteNotification').mutationDeleteNotification;
let manager: typeof import('./NotificationsManager');
let relevantTypes: typeof import('./notificationTypes').RELEVANT_NOTIFICATION_TYPES;
let useNotifications: typeof import('./useNotifications').useNotifications;

// The app's modules are imported after the server has started, so whatever they set up on loading
// finds it running.
beforeAll(async () => {
  cloud = await startAppCloud({ seed: 'manyNotifications' });
  core = await import('@/core/store');
  push = await import('@/core/push');
  makeClient = (await import('@/testing/createTestClient')).createTestClient;
  remove = (await import('./deleteNotification')).mutationDeleteNotification;
  manager = await import('./NotificationsManager');
  ({ RELEVANT_NOTIFICATION_TYPES: relevantTypes } = await import('./notificationTypes'));
  ({ useNotifications } = await import('./useNotifications'));
});
afterAll(() => cloud.close());
// Resets the server's answers, its record of requests and the device storage. The rows are not
// seeded again here.
beforeEach(() => {
  cloud.mode('normal');
  cloud.clear();
  storage.clear();
});

/**
 * Wrapped in act because hooks that are already rendered react to the change of user. Without a
 * name the default user is signed in.
 */
function signIn(name?: string) {
  act(() => void cloud.openSession(name));
  return core.getAuthUserId();
}

/**
 * Signs in before rendering, so the first render already has a user id. Each call makes a new
 * client and thus starts with an empty cache, while store and storage carry over. The manager's
 * provider sits innermost, since it needs both the store and the client.
 */
function open() {
  const userId = signIn();
  const client = makeClient();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={core.store}>
      <ApolloProvider client={client}>
        <manager.NotificationsManagerProvider notificationTypes={relevantTypes}>
          {children}
        </manager.NotificationsManagerProvider>
      </ApolloProvider>
    </Provider>
  );
  // One render for both hooks, so that list and count are seen at the same moment and over the
  // same cache.
  const both = () => ({ list: useNotifications(), manager: manager.useNotificationManager() });
  const { result } = renderHook(both, { wrapper });
  return { result, client, userId, listed: () => result.current.list.notifications.map(({ id }) => id) };
}

/** What the server has for the list, newest first. */
const expected = (userId: string) =>
  cloud.data.notifications
    .where({ userId })
    .filter(({ __typename }) => relevantTypes.some((type) => type === __typename))
    .sort((a, b) => Date.parse(b.time) - Date.parse(a.time))
    .map(({ id }) => id);

/**
 * Waits a fixed 150 ms, for steps that have no visible end or where nothing is supposed to happen.
 */
const settled = () => act(() => new Promise((resolve) => setTimeout(resolve, 150)));

test('news that arrive between two pages leave no gap and no double row', async () => {
  const { result, userId, listed } = open();
  await waitFor(() => expect(listed()).toHaveLength(10));
  await waitFor(() => expect(result.current.manager.unreadCount).toBe(10));
  act(() => result.current.list.fetchNextPage());
  await waitFor(() => expect(listed().length).toBeGreaterThan(10));

  // An existing row is copied to get a complete one; the new id and the current time make it the
  // newest in the list.
  const [like] = cloud.data.notifications.where({ userId, __typename: 'EngagementNotification' });
  if (!like) throw new Error('The demo has no such notification');
  cloud.data.notifications.put({ ...like, id: 'news', time: new Date().toISOString() });
  // The push makes the manager count again, and that in turn brings the list up to date.
  act(() => push.pushNotificationService._receivePushNotification({ userInteraction: false, data: {} }));
  await waitFor(() => expect(listed()[0]).toBe('news'));
  await settled();
  // The list is back at its first page after the push, so pages two and three are fetched anew.
  // Three pages must be enough for the seeded rows, as the result is compared with everything the
  // server has.
  for (let page = 2; page <= 3; page++) {
    act(() => result.current.list.fetchNextPage());
    await settled();
  }
  expect(listed()).toEqual(expected(userId));
  cloud.data.notifications.remove('news');
});

// The ten newest rows, places 0 to 9, get a type the list doesn't show, and the rest one it does.
// The first page is therefore empty to the user, and the hook has to go on to the second by
// itself. The changed rows are copies, so kept still has the originals.
test('pages without a row to show are passed by; a failure ends that until the user asks', async () => {
  const userId = signIn();
  const kept = cloud.data.notifications.where({ userId });
  for (const [place, row] of [...kept].sort((a, b) => Date.parse(b.time) - Date.parse(a.time)).entries())
    cloud.data.notifications.put({
      ...row,
      __typename: place < 10 ? 'UpdateLikeNotification' : 'SurveyAssignedNotification',
    });
  // The first page comes, the second doesn't.
  cloud.mode('500', { match: 'NotificationsListQuery' });
  // Holds for a single request, the first page; the next one meets the 500 set above.
  cloud.mode('slow', { match: 'NotificationsListQuery', times: 1, delay: 0 });
  const { result, listed } = open();
  await waitFor(() => expect(result.current.list).toMatchObject({ nextPage: 'failed' }));
  await settled();
  // Counts the requests, waits and counts again: an equal number shows that the failed page isn't
  // asked for in a loop.
  const asked = cloud.requests('NotificationsListQuery').length;
  await settled();
  expect(cloud.requests('NotificationsListQuery')).toHaveLength(asked);

  cloud.mode('normal');
  act(() => result.current.list.refetch());
  // The newest row that can be shown is at place 10, so it appears only if the second page was
  // loaded too.
  await waitFor(() => expect(listed()[0]).toBe(expected(userId)[0]));

  // Counting again cuts the list back to its first page.
  cloud.clear();
  act(returnToForeground);
  // Waits for a request first, because the old row may still be on screen and would satisfy the
  // next check too early.
  await waitFor(() => expect(cloud.requests('NotificationsListQuery')).not.toEqual([]));
  await waitFor(() => expect(listed()[0]).toBe(expected(userId)[0]));
  for (const row of kept) cloud.data.notifications.put(row);
});

test('a deleted row goes once the server has confirmed, and no longer counts', async () => {
  const { result, client, userId, listed } = open();
  await waitFor(() => expect(result.current.manager.unreadCount).toBe(10));
  await waitFor(() => expect(listed()).toHaveLength(10));
  const [first = ''] = listed();
  const include = { weeklyWinners: false };

  // Fails once only, so the same call can succeed further down.
  cloud.mode('500', { match: 'DeleteNotificationMutation', times: 1 });
  await expect(remove(first, include, client)).rejects.toThrow();
  // The row must still be there, which rules out removing it before the server has answered.
  expect(listed()).toContain(first);

  await act(() => remove(first, include, client));
  expect(listed()).not.toContain(first);
  // From 10 to 9 without a push or a return to the foreground: the deletion itself has to update
  // the count.
  expect(result.current.manager.unreadCount).toBe(9);
  expect(expected(userId)).not.toContain(first);
});

test('each user has a read time of their own, also after a restart', async () => {
  const { result } = open();
  const maya = core.getAuthUserId();
  // Null, not undefined: the read time has loaded and storage, cleared before the test, had none.
  await waitFor(() => expect(result.current.manager.lastReadAt).toBeNull());
  act(() => result.current.manager.setNotificationsRead());
  await waitFor(() => expect(result.current.manager.unreadCount).toBe(0));

  // The user changes under the mounted provider, which must drop the first user's read time.
  signIn('jonas');
  await waitFor(() => expect(result.current.manager.lastReadAt).toBeNull());
  // The key carries the user's id, and merely loading the second user's read time has written
  // nothing.
  expect(await storage.getAllKeys()).toEqual([`${maya}:lastNotificationReadTime`]);

  // Signs the default user in again with a new client and a new render. Nothing is marked as read
  // this time, so a count of 0 has to come from the stored time.
  const restarted = open();
  await waitFor(() => expect(restarted.result.current.manager.unreadCount).toBe(0));
});
