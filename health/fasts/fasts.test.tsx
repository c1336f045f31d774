/*
 * Starts, changes and ends fasts against a simulated cloud, then checks what that leaves in the
 * Apollo cache, the cloud's data, the dialogs, the tracked events and the messages to the
 * extension. Most tests get their create and update functions from `open`, which renders both
 * mutation components around one client. The readers after it look into that client's cache
 * without sending a request, so the circles have to be loaded before a change to them can be seen.
 * Cloud modes delay, fail or lose chosen requests to expose the states in between.
 */
import type { ApolloClient, OperationVariables } from '@apollo/client';
import { waitFor } from '@testing-library/react';
import { subDays } from 'date-fns/subDays';
import type { DocumentNode } from 'graphql';
import * as appIdentity from '@/core/config/appIdentity';
import { CurrentFastQuery } from '@/graphql/sharedQueries';
import { sentEvents } from '@/platform/device/extensionBridge.fake';
import { callsTo } from '@/platform/services/serviceCalls';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import { type AppCloud, openCloud, openComponent, openHook, stopClock } from '@/testing';
import { MutationCreateFast, useCreateFast } from './createFast';
import * as backOff from './delayWithBackOff';
import { OPTIMISTIC_FAST_ID } from './fastingStatusCache';
import {
  ActiveFastingCircleDetailsDocument,
  CachedCirclesQueryDocument,
  CurentAndLastFastSinceDateDocument,
  EatingWindowUserFastsQueryDocument,
} from './fasts.generated';
import { pillarFasts, pillarHistory, removeFastAndUpdateUserPillarHistoryCache } from './pillarHistoryCache';
import { markFastAsRecentlyEnded } from './recentlyEndedFasts';
import {
  getLastFastsSinceTodayVariables,
  getTodaysFastHistory,
  removeFromTodayEatingWindowFastHistory,
  setLastFastsSinceToday,
} from './todaysFasts';
import { MutationUpdateFast } from './updateFast';
import { removeFastAndUpdateUserFastsCache, userFasts, windowTypes } from './userFastsCache';

type CreateFast = Parameters<Parameters<typeof MutationCreateFast>[0]['children']>[0];
type UpdateFast = Parameters<Parameters<typeof MutationUpdateFast>[0]['children']>[0];

const minute = 60_000;
/** In whole seconds. */
const ago = (minutes: number) => new Date(Math.floor((Date.now() - minutes * minute) / 1000) * 1000).toISOString();

/**
 * The render functions run inside React, so they leave the two mutation functions in `actions`,
 * where the test can pick them up once `openComponent` has resolved.
 */
async function open(cloud: AppCloud) {
  const actions: { create?: CreateFast; update?: UpdateFast } = {};
  const { client } = await openComponent(
    <MutationCreateFast>
      {(create) => (
        <MutationUpdateFast>
          {(update) => {
            Object.assign(actions, { create, update });
            return null;
          }}
        </MutationUpdateFast>
      )}
    </MutationCreateFast>,
    { cloud },
  );
  const { create, update } = actions;
  if (!create || !update) throw new Error('Nothing was rendered');
  return { client, create, update };
}

/**
 * The second argument includes optimistic layers, so a change shows before its response. The
 * result is null if no fast is running, and undefined if the query isn't cached.
 */
const currentFast = (client: ApolloClient) => client.readQuery({ query: CurrentFastQuery }, true)?.currentFast;

const eatingWindow = (client: ApolloClient) =>
  client
    .readQuery({ query: EatingWindowUserFastsQueryDocument, variables: getTodaysFastHistory() }, true)
    ?.fastHistory?.[0]?.fasts?.map(({ id }) => id);

const activeFasters = (circleId: string) => ({
  query: ActiveFastingCircleDetailsDocument,
  variables: { circleId, activeFastersOnly: true },
});

/** The count of a circle's active fasters, and those listed. */
function fasters(client: ApolloClient, circleId: string) {
  const circle = client.readQuery(activeFasters(circleId), true)?.circle;
  return [
    circle?.circleStats?.activelyFastingCount,
    circle?.membersConnection?.edges.map(({ node }) => node.userId).join(' '),
  ];
}

/**
 * Both variants of the details of circle-quiet are loaded, with and without `activeFastersOnly`,
 * because Apollo caches a field separately for different arguments.
 */
async function openCircles(client: ApolloClient) {
  await Promise.all([
    client.query({ query: CurrentFastQuery }),
    client.query({ query: CachedCirclesQueryDocument, variables: { userId: 'demo' } }),
    client.query({ query: ActiveFastingCircleDetailsDocument, variables: { circleId: 'circle-quiet' } }),
    client.query(activeFasters('circle-quiet')),
    client.query(activeFasters('circle-habits')),
  ]);
}

/**
 * The circle has 25 active fasters, but the query lists ten of them. Both strings hold the same
 * ten names, so only the order tells them apart.
 */
const firstTen = 'amara arjun chloe daniel elena fatima greta hanna ines jonas';
const byProgress = 'greta fatima daniel chloe arjun ines hanna elena amara jonas';

test('starting and ending a fast changes the active fasters of each circle', async () => {
  const cloud = await openCloud({ seed: 'othersFast' });
  const { client, create, update } = await open(cloud);
  await openCircles(client);
  const before = [3, 'amara elena kofi'];
  expect(fasters(client, 'circle-quiet')).toEqual(before);
  expect(fasters(client, 'circle-habits')).toEqual([25, firstTen]);

  // The delay keeps the response away long enough to observe the optimistic state.
  cloud.mode('late', { match: 'CreateFast', delay: 100 });
  const creation = create({ variables: { fast: { start: ago(0), goalDuration: 3600 } } });
  await waitFor(() => expect(eatingWindow(client)).toEqual([OPTIMISTIC_FAST_ID]));
  // Until the server has confirmed the fast, only the eating window shows it. The current fast and
  // the circle stay as they were.
  expect([currentFast(client), fasters(client, 'circle-quiet')]).toEqual([null, before]);
  await creation;

  const fast = currentFast(client);
  if (!fast) throw new Error('There is no current fast');
  // The stored fast has to replace the optimistic one. If both stayed, the list would have two
  // ids.
  expect(eatingWindow(client)).toEqual([fast.id]);
  expect(fasters(client, 'circle-quiet')).toEqual([4, 'kofi elena amara demo']);
  // The count includes the user, from 25 to 26, but the ten listed names don't: the new fast comes
  // last, as in circle-quiet, and so falls outside this list.
  expect(fasters(client, 'circle-habits')).toEqual([26, byProgress]);

  const end = ago(0);
  await update(fast, { id: fast.id, end });
  expect(currentFast(client)).toBeNull();
  expect(fasters(client, 'circle-quiet')).toEqual([3, 'kofi elena amara']);
  expect(fasters(client, 'circle-habits')).toEqual([25, byProgress]);
  // The creation sends no message to the extension. The single one comes from the update, and
  // carries the unchanged start and goal along with the new end.
  expect(sentEvents).toEqual([{ type: 'FAST_UPDATED', id: fast.id, start: fast.start, end, goalDuration: 3600 }]);
});

describe('when the server reports that another fast is running', () => {
  // Returns the properties of the tracked events with this name, in order. The inner array lets
  // `flatMap` drop the other events.
  const events = (name: string) =>
    callsTo('productAnalytics', 'track').flatMap(([event, properties]) => (event === name ? [properties] : []));
  const dialogs = () => shownDialogs.map(({ title }) => title);
  const newFast = () => ({ variables: { fast: { start: ago(0), goalDuration: 3600 } } });

  // The limit for the alert is 120 seconds. Ten minutes are 600 seconds, so the user is told,
  // while 1.5 minutes are about 90, so no dialog appears.
  test.each([
    ['is adopted, and the user is told', 10, ['Ongoing Fast']],
    ['is adopted silently while it is new', 1.5, []],
  ])('one from another device %s', async (_, minutes, expected) => {
    const cloud = await openCloud({ seed: 'othersFast' });
    const { client, create } = await open(cloud);
    await openCircles(client);
    // The fast goes straight into the cloud after the cache was filled, so the client still
    // believes that nothing is running.
    cloud.data.fasts.put({ id: 'elsewhere', userId: 'demo', start: ago(minutes), goalDuration: 7200 });
    await create(newFast());
    await waitFor(() => expect(events('Restore Ongoing Fast')).toMatchObject([{ retryAttempts: 0 }]));
    expect(events('Ongoing Fast Error')).toMatchObject([{ reason: 'ongoing fast' }]);
    expect(currentFast(client)).toMatchObject({ id: 'elsewhere', goalDuration: 7200 });
    expect(fasters(client, 'circle-habits')).toEqual([26, byProgress]);
    expect(dialogs()).toEqual(expected);
    // Adopting the running fast must not send the refused one again.
    expect(cloud.requests('CreateFast')).toHaveLength(1);
  });

  test('one that has just been ended here gives way to the new one', async () => {
    const cloud = await openCloud();
    const { client, create, update } = await open(cloud);
    const { data } = await client.query({ query: CurrentFastQuery });
    const old = data?.currentFast;
    if (!old) throw new Error('There is no current fast');
    // While this request is held, the cloud still counts the old fast as running, and refuses the
    // new one.
    const respond = cloud.hold('UpdateFast', 'slow');
    const ending = update(old, { id: old.id, end: ago(0) });
    // The end has to be on its way before the creation starts, or the test wouldn't show the
    // overlap of the two.
    await waitFor(() => expect(cloud.requests('UpdateFast')).toHaveLength(1));
    await create(newFast());
    expect(currentFast(client)).toBeNull();
    await waitFor(() => expect(events('Ongoing Fast Error')).toMatchObject([{ reason: 'recently deleted fast' }]));
    respond();
    // The first retry waits 300 ms, which gives the released request time to end the old fast.
    await waitFor(() => expect(events('Retry Start Fast Success')).toMatchObject([{ attempt: 1 }]));
    await ending;
    expect(currentFast(client)).toMatchObject({ goalDuration: 3600, end: null });
    expect(dialogs()).toEqual([]);
  });

  test('one whose end could not be saved continues', async () => {
    const cloud = await openCloud();
    const { client, create, update } = await open(cloud);
    const { data } = await client.query({ query: CurrentFastQuery });
    const old = data?.currentFast;
    if (!old) throw new Error('There is no current fast');
    cloud.mode('500', { match: 'UpdateFast' });
    // The failure has to take back the mark that the fast was ended here. With the mark left in
    // place, the recovery would retry the creation instead of restoring the old fast.
    await expect(update(old, { id: old.id, end: ago(0) })).rejects.toThrow();
    await create(newFast());
    await waitFor(() => expect(events('Restore Ongoing Fast')).toHaveLength(1));
    expect(currentFast(client)?.id).toBe(old.id);
  });

  test('four retries follow, and then one alert', async () => {
    const wait = jest.spyOn(backOff, 'delayWithBackOff');
    // The spy still calls through here. The delay doubles from 300 ms and stops growing at 4800,
    // which is why attempt 9 gets no more than that.
    expect([1, 2, 3, 4, 9].map((attempt) => backOff.delayWithBackOff(attempt))).toEqual([300, 600, 1200, 2400, 4800]);
    // Clearing forgets the five calls above, so that the later check sees just the retries. A
    // delay of 0 spares the test the waiting.
    wait.mockClear().mockReturnValue(0);
    const cloud = await openCloud();
    const { create } = await open(cloud);
    // The fast is marked as ended although no request ends it. The cloud therefore refuses every
    // attempt, and the recovery keeps choosing to retry.
    markFastAsRecentlyEnded('demo-fast-0');
    await create(newFast());
    await waitFor(() => expect(dialogs()).toEqual(['Error Creating Fast']));
    expect(wait.mock.calls).toEqual([[1], [2], [3], [4]]);
    // The first request and four retries make five. The error is tracked for attempt 0 alone, so
    // it appears once.
    expect(cloud.requests('CreateFast')).toHaveLength(5);
    expect(events('Ongoing Fast Error')).toHaveLength(1);
  });
});

test('refused times have alerts of their own, unless the screen handles a start in the future', async () => {
  const cloud = await openCloud({ seed: 'othersFast' });
  const onFutureStartError = jest.fn();
  const { result } = await openHook(() => useCreateFast({ onFutureStartError }), { cloud });
  // A negative argument of `ago` lies ahead, so the first fast starts in an hour and the second
  // ends in an hour. The third has its times in order, and is refused for its goal of -1.
  const refused = [
    { start: ago(-60) },
    { start: ago(60), end: ago(-60) },
    { start: ago(60), end: ago(0), goalDuration: -1 },
  ];
  // The fasts are sent one after another, which fixes the order of the dialogs below. A refusal
  // resolves with an `error` instead of rejecting.
  for (const fast of refused) expect(await result.current[0]({ variables: { fast } })).toHaveProperty('error');
  expect(onFutureStartError).toHaveBeenCalledTimes(1);
  expect(shownDialogs).toMatchObject([
    { title: 'Oops!', message: expect.stringContaining('in the future to end your fast') },
    { title: 'Oops!', message: expect.stringContaining('AFTER the end time') },
  ]);
});

// The times in this table are computed once, when the tests are registered. `stored` can therefore
// find the fast by comparing its start as a string.
test.each([
  ['starts', ago(0), undefined],
  ['is entered later', ago(60), ago(30)],
])('a fast that %s is stored once, and changed, although the responses are lost', async (_, start, end) => {
  const cloud = await openCloud({ seed: 'othersFast' });
  const { client, create, update } = await open(cloud);
  for (const match of ['CreateFast', 'UpdateFast']) cloud.mode('lost', { match });
  const created = (await create({ variables: { fast: { start, end, goalDuration: 3600 } } })).data?.createFast;
  const stored = () => cloud.data.fasts.where({ userId: 'demo' }).filter((fast) => fast.start === start);
  // One match with the returned id shows that recovering from the lost response found the stored
  // fast and didn't add a second.
  expect(stored()).toMatchObject([{ id: created?.id }]);
  // This only narrows the type. Without a created fast, the expectation above has already failed.
  if (!created) return;
  expect(currentFast(client)?.id).toBe(end ? undefined : created.id);

  const newEnd = ago(0);
  await update(created, { id: created.id, end: newEnd });
  expect(stored()).toMatchObject([{ end: newEnd }]);
  expect(currentFast(client)).toBeFalsy();
  expect(sentEvents).toMatchObject([{ type: 'FAST_UPDATED', end: newEnd }]);
  expect(shownDialogs).toEqual([]);
});

test('a failing cache update is no failed creation', async () => {
  jest.spyOn(appIdentity, 'isCurrentAppZQ').mockReturnValue(true);
  const cloud = await openCloud();
  const { client, create } = await open(cloud);
  // The spy is set after rendering, so that it affects the creation and not the setup.
  jest.spyOn(client.cache, 'updateQuery').mockImplementation(() => {
    throw new Error('Unexpected shape');
  });
  jest.spyOn(console, 'warn').mockImplementation();
  const { data } = await create({ variables: { fast: { start: ago(60), end: ago(0) } } });
  expect(data?.createFast).toMatchObject({ __typename: 'Fast' });
  expect(shownDialogs).toEqual([]);
});

test('the cached histories follow a fast that ends, a past one and a deletion as if loaded again', async () => {
  // In the first hour of a month, a fast of an hour would have begun in the month before.
  stopClock(new Date(2026, 2, 11, 12));
  jest.spyOn(appIdentity, 'isCurrentAppZQ').mockReturnValue(true);
  const cloud = await openCloud();
  const { client, create, update } = await open(cloud);
  // With the clock at 11 March, these are 11 March, 4 March and 25 February: three weeks in two
  // months.
  const days = [0, 7, 14].map((count) => subDays(new Date(), count));
  const queries: { query: DocumentNode; variables: OperationVariables }[] = [
    ...days.flatMap((date) => windowTypes.map((windowType) => userFasts.optionsFor({ date, windowType }))),
    pillarFasts.optionsFor(pillarHistory()),
    { query: CurentAndLastFastSinceDateDocument, variables: getLastFastsSinceTodayVariables() },
    { query: EatingWindowUserFastsQueryDocument, variables: getTodaysFastHistory() },
  ];
  /** Windows that we write begin a millisecond later than the server's, and list their fasts in another order. */
  const comparable = (data: unknown) =>
    JSON.parse(
      JSON.stringify(data, (key, value) => {
        // The replacer sees the list before its items. Once they are reduced to ids, the times of
        // the listed fasts no longer reach the next two lines.
        if (key === 'fasts') return value.map(({ id }: { id: string }) => id).sort();
        if (key === 'start') return undefined;
        if (key === 'end') return Date.parse(value);
        return typeof value === 'number' ? Math.round(value) : value;
      }),
    );
  const expectCurrent = async () => {
    for (const query of queries) {
      // Without `no-cache`, the fresh response would overwrite the very data that it is compared
      // with.
      const { data } = await client.query({ ...query, fetchPolicy: 'no-cache' });
      expect(comparable(client.readQuery(query))).toEqual(comparable(data));
    }
  };

  await Promise.all([client.query({ query: CurrentFastQuery }), ...queries.map((query) => client.query(query))]);
  const fast = currentFast(client);
  if (!fast) throw new Error('There is no current fast');
  await update(fast, { id: fast.id, end: ago(0) });
  cloud.mode('late', { match: 'CreateFast', delay: 200 });
  const known = cloud.data.fasts.all().length;
  const creation = create({ variables: { fast: { start: ago(60), end: ago(0) } } });
  // The cloud has stored the fast, but its response is still delayed. The lists loaded next
  // already contain it, so the creation must not add it twice.
  await waitFor(() => expect(cloud.data.fasts.all()).toHaveLength(known + 1));
  // A query can load the new fast first.
  await Promise.all(queries.map((query) => client.query({ ...query, fetchPolicy: 'network-only' })));
  const { data } = await creation;
  await expectCurrent();
  // The eating window began with the end of yesterday's last fast.
  await create({ variables: { fast: { start: ago(24 * 60 + 1), end: ago(24 * 60) } } });
  await expectCurrent();

  const past = data?.createFast;
  if (!past) throw new Error('The past fast was not stored');
  const daysAgo = (count: number) => ({ id: past.id, start: ago(count * 24 * 60 + 1), end: ago(count * 24 * 60) });
  let moved = past;
  // The fast moves to last week, to a week in the previous month, to yesterday and to today. It
  // thus leaves the eating window's two days and comes back.
  for (const count of [7, 14, 1, 0]) {
    // Each update gets the fast as the last one left it, because the old times tell which cached
    // windows it has to leave.
    moved = (await update(moved, daysAgo(count))).data?.updateFast ?? past;
    await expectCurrent();
  }

  const stored = cloud.data.fasts.get(past.id);
  if (!stored) throw new Error('The past fast was not stored');
  // The cloud's record is marked directly, without a request, so the calls below have to bring the
  // cached lists in line themselves.
  cloud.data.fasts.put({ ...stored, deleted: true });
  const [start, end] = [new Date(stored.start), new Date(stored.end ?? '')];
  removeFastAndUpdateUserPillarHistoryCache(end, client.cache, stored.id);
  removeFastAndUpdateUserFastsCache(start, end, client.cache, stored.id);
  setLastFastsSinceToday(client.cache, (fasts) => fasts.filter(({ id }) => id !== stored.id));
  removeFromTodayEatingWindowFastHistory(client.cache, stored.id);
  await expectCurrent();
});
