/*
 * Joins, leaves and removes members against a simulated server and compares what the Apollo cache
 * holds before and after. A test calls `open`, which fills the cache with the lists and
 * leaderboards that it needs, acts through a hook or `removeUserFromCircle`, and reads the outcome
 * with `shown` or `membersOf`. These two read the cache alone, so whatever they find there needed
 * no further load by the test. Order matters: changes to the cloud before `open` are part of what
 * gets loaded, while changes after it affect only later requests.
 */
import { type ApolloClient, gql } from '@apollo/client';
import { act, waitFor } from '@testing-library/react';
import { subDays } from 'date-fns/subDays';
import { SortType } from '@/common/headers';
import * as appIdentity from '@/core/config/appIdentity';
import type { EditProfileParams } from '@/health/routes';
import { callsTo } from '@/platform/services/serviceCalls';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import { type AppCloud, openCloud, openHook, stopClock } from '@/testing';
import { cacheFragmentOptions } from '../leaderboards/cachedMembers';
import { getMembersFromCircleResult, leaderboardQuery, leaderboardSortTypes } from '../leaderboards/leaderboardQuery';
import {
  CirclesDashboardFeaturedCirclesDocument,
  CirclesDashboardMyCirclesDocument,
} from '../lists/queries/circlesDashboard.generated';
import * as socialRouter from '../socialRouter';
import { addUserToCircleCache } from './addUserToCircleCache';
import { AddUserToCircleCircleFragmentDoc } from './membership.generated';
import { removeUserFromCircle, useLeaveCircle } from './removeUserFromCircle';
import { useJoinPublicCircle } from './useJoinPublicCircle';

const userId = 'demo';
/**
 * `open` loads this query and `shown` reads it back. Both must use the same variables, or the read
 * would miss the cached result.
 */
const myCircles = { query: CirclesDashboardMyCirclesDocument, variables: { userId } };

let cloud: AppCloud;
beforeEach(async () => {
  // Just after midnight nobody is active, and all have as many points.
  stopClock(new Date(2026, 2, 11, 12));
  // Tests change the cloud's data and its mode, so each of them gets a new one.
  cloud = await openCloud();
});

/**
 * Gives undefined, not an empty list, when the leaderboard can't be read from the cache, so tests
 * can tell a hidden leaderboard from one that lacks a member. With `optimistic: true` the read
 * includes changes that still wait for the server's response.
 */
const membersOf = (client: ApolloClient, circleId: string, sortType: SortType, date?: Date) =>
  getMembersFromCircleResult(
    client.readQuery({ ...leaderboardQuery(circleId, sortType, date), optimistic: true }) ?? undefined,
    sortType,
  ).value?.map((member) => member.userId);

/** What screens would show of a circle and of one user in it. */
function shown(client: ApolloClient, id: string, memberId = userId) {
  const circle = client.readFragment({
    id: `Circle:${id}`,
    ...cacheFragmentOptions(AddUserToCircleCircleFragmentDoc),
    optimistic: true,
  });
  // The place is 0 for the first circle, -1 if the loaded list lacks this one, and undefined if
  // the list isn't cached. A row counts how often the user is listed: 1 is normal, 2 would be a
  // duplicate, and undefined means that this leaderboard isn't cached.
  return {
    isMember: circle?.isMember,
    memberCount: circle?.circleStats?.memberCount,
    placeInMyCircles: client
      .readQuery({ ...myCircles, optimistic: true })
      ?.user?.circlesConnection?.edges.findIndex(({ node }) => node.id === id),
    rows: leaderboardSortTypes().map(
      (sortType) => membersOf(client, id, sortType)?.filter((other) => other === memberId).length,
    ),
  };
}

async function open(circleId: string, { withBoards = true } = {}) {
  // Both hooks run in one component and so use the same client, whose cache the test then reads.
  const { client, result } = await openHook(
    () => ({ join: useJoinPublicCircle(addUserToCircleCache)[0], leave: useLeaveCircle(circleId, userId)[0] }),
    { cloud },
  );
  const boards = withBoards ? leaderboardSortTypes() : [];
  // The featured circles must stay first in the array, because only the first result is taken from
  // it. The other queries are there to fill the cache.
  const [featured] = await Promise.all([
    client.query({ query: CirclesDashboardFeaturedCirclesDocument, variables: { first: 50 } }),
    client.query(myCircles),
    ...boards.map((sortType) => client.query(leaderboardQuery(circleId, sortType))),
  ]);
  // Tests that count requests mean those sent from here on, not the queries above.
  cloud.clear();
  const circle = featured.data?.publicCircles?.edges.find(({ node }) => node.id === circleId)?.node;
  // The circle has to be among the loaded public ones. Otherwise this rejects, so a mistyped id
  // fails the test instead of looking like a refused join.
  const join = () => (circle ? result.current.join(circle) : Promise.reject(new Error('Not a public circle')));
  return { client, result, join };
}

/**
 * Taken before any test replaces `useSocialRouter` on the module. If `useWatchedRouter` looked it
 * up there later, it would find itself and recurse without end.
 */
const { useSocialRouter } = socialRouter;
const routeToEditProfile = jest.fn<void, [EditProfileParams]>();
const useWatchedRouter = () => ({ ...useSocialRouter(), routeToEditProfile });

const joinedEvents = () => callsTo('productAnalytics', 'track').filter(([event]) => event === 'Circle Joined');
const dialogTitles = () => shownDialogs.map(({ title }) => title);

describe('joining', () => {
  test.each([
    [appIdentity.App.Quorid, [1, 1, 1, 1]],
    [appIdentity.App.Tarvel, [1]],
  ])('in %s it works without a cached profile, and every cached list follows without a reload', async (app, rows) => {
    jest.spyOn(appIdentity, 'currentApp').mockReturnValue(app);
    const { client, join } = await open('circle-sleep');
    await join();
    expect(shown(client, 'circle-sleep')).toEqual({ isMember: true, memberCount: 6, placeInMyCircles: 0, rows });
    expect(shownDialogs).toMatchObject([
      { title: 'Welcome to the Circle!', message: 'You are now a member of Sleep Better Together' },
    ]);
    await waitFor(() =>
      expect(joinedEvents()).toMatchObject([['Circle Joined', { 'Circle Type': 'public', Subscription: 'no' }]]),
    );
    // The only matching request is the join itself. A second one would mean that a circle list or
    // leaderboard had been loaded again.
    expect(cloud.requests(/Circle/)).toHaveLength(1);
  });

  test.each([
    ['a small circle', 'circle-sleep'],
    ['a circle of which only the first page has loaded', 'circle-habits'],
  ])('in %s, the new member has the same points and place as the server gives them', async (_, circleId) => {
    // The membership is removed before `open`, so that the lists are loaded without the user and
    // joining really adds a row.
    cloud.data.circleMembers.remove(`circle-habits ${userId}`);
    const { client, join } = await open(circleId);
    await join();
    const boards = leaderboardSortTypes().map((sortType) => leaderboardQuery(circleId, sortType));
    const cached = boards.map((board) => client.readQuery(board)?.circle?.membersConnection);
    // `no-cache` fetches the server's version without writing it to the cache. The cached version
    // was read before, so the two are independent.
    const loaded = await Promise.all(boards.map((board) => client.query({ ...board, fetchPolicy: 'no-cache' })));
    expect(cached).toEqual(loaded.map(({ data }) => data?.circle?.membersConnection));
  });

  test('a member who joins again is counted and listed once', async () => {
    const { client, join } = await open('circle-quiet');
    // The user is already in this circle when it loads. A second join must therefore leave the
    // member count, the place in the list and the rows exactly as they are.
    const before = shown(client, 'circle-quiet');
    await join();
    expect(shown(client, 'circle-quiet')).toEqual(before);
  });

  test('the feed and the members of a circle with requirements, which were hidden, load again', async () => {
    for (const circle of cloud.data.circles.where({ id: 'circle-runners' })) {
      // One requirement that isn't null is enough for `hasNonNullFields`, and so for the join to
      // evict the lists that the server had hidden.
      cloud.data.circles.put({ ...circle, restrictions: { age: { min: 18 } } });
    }
    const { client, join } = await open('circle-runners');
    const query = gql`query Feed { postsV2(filter: { parentId: "circle-runners" }) { edges { node { id } } } }`;
    const feed = client.watchQuery({ query });
    const subscription = feed.subscribe({});
    // Both queries are kept active by a subscription. Apollo fetches an active query again once
    // its cached data is evicted, so the test never asks for a reload itself.
    subscription.add(client.watchQuery(leaderboardQuery('circle-runners', SortType.Daily)).subscribe({}));
    expect(membersOf(client, 'circle-runners', SortType.Daily)).toBeUndefined();
    await waitFor(() => expect(feed.getCurrentResult().data).toMatchObject({ postsV2: { edges: [] } }));
    await join();
    await waitFor(() =>
      expect(feed.getCurrentResult().data).toMatchObject({ postsV2: { edges: [{ node: { id: 'post-11' } }] } }),
    );
    await waitFor(() => expect(membersOf(client, 'circle-runners', SortType.Daily)).toHaveLength(5));
    subscription.unsubscribe();
  });

  test('a user who has joined although the response was lost is welcomed and listed', async () => {
    const { client, join } = await open('circle-sleep');
    // The server carries out the join but its response never arrives. The hook then finds the
    // circle in the user's own list and goes on as if the mutation had returned true.
    cloud.mode('lost', { match: 'JoinPublicCircle', times: 1 });
    await join();
    expect(dialogTitles()).toEqual(['Welcome to the Circle!']);
    expect(shown(client, 'circle-sleep')).toMatchObject({ isMember: true, memberCount: 6, rows: [1, 1, 1, 1] });
  });

  const wentWrong = 'Something went wrong trying to join this Circle';
  // Runs after `open`, because a circle that was private from the start would be missing from the
  // public ones, and there would be nothing to join.
  const makePrivate = () => {
    for (const circle of cloud.data.circles.all()) cloud.data.circles.put({ ...circle, type: 'private' });
  };
  test.each<[string, string, string, (() => void) | null]>([
    ['an unmet requirement', 'circle-runners', 'You do not meet the requirements to join this Circle.', null],
    ['a fee', 'circle-kitchen', 'This Circle charges a subscription fee to join', null],
    ['the response false', 'circle-sleep', wentWrong, makePrivate],
    ['a lost connection', 'circle-sleep', wentWrong, () => cloud.mode('offline', { match: 'JoinPublicCircle' })],
    ['a profile that fails to load', 'circle-sleep', wentWrong, () => cloud.mode('500', { match: 'UserQuery' })],
  ])('%s shows its alert and changes nothing', async (_, circleId, title, prepare) => {
    const { client, join } = await open(circleId);
    const before = shown(client, circleId);
    // The failure is set up only now, so that the lists in `before` have loaded normally and the
    // comparison shows what the attempt to join did.
    prepare?.();
    await join();
    expect(dialogTitles()).toEqual([title]);
    expect(shown(client, circleId)).toEqual(before);
    expect(joinedEvents()).toEqual([]);
  });

  test.each([{ picture: undefined }, { summary: '' }])('with %p the user first updates their profile', async (gap) => {
    for (const maya of cloud.data.people.where({ id: userId })) cloud.data.people.put({ ...maya, ...gap });
    jest.spyOn(socialRouter, 'useSocialRouter').mockImplementation(useWatchedRouter);
    const { join } = await open('circle-sleep');
    await join();
    expect(shownDialogs).toMatchObject([{ title: 'Almost there', texts: ['Not now', 'Update'] }]);
    // Nothing may be sent while the profile is incomplete: the join waits for the user to finish
    // the update.
    expect(cloud.requests('JoinPublicCircle')).toEqual([]);

    shownDialogs[0]?.press('Update');
    // Plays the part of the edit screen, which calls this function when the profile is saved. The
    // hook passes its `send` here, so the join continues without checking the profile again.
    routeToEditProfile.mock.lastCall?.[0].onCompleteUpdate?.();
    await waitFor(() => expect(dialogTitles()).toEqual(['Almost there', 'Welcome to the Circle!']));
  });
});

describe('leaving and removing', () => {
  test.each([
    [appIdentity.App.Quorid, true, [0, 0, 0, 0]],
    [appIdentity.App.Tarvel, true, [0]],
    [appIdentity.App.Quorid, false, [undefined, undefined, undefined, undefined]],
  ])('leaving shows at once in %s (leaderboards cached: %p)', async (app, withBoards, rows) => {
    jest.spyOn(appIdentity, 'currentApp').mockReturnValue(app);
    const { client, result } = await open('circle-quiet', { withBoards });
    const left = { isMember: false, memberCount: 3, placeInMyCircles: -1 };
    // Not awaited, so the next line sees the optimistic update alone. It takes the count from 4 to
    // 3 and the circle out of the user's list before the server has answered.
    const request = result.current.leave();
    expect(shown(client, 'circle-quiet')).toEqual({ ...left, rows });
    await request;
    // The server may show the members only to each other.
    expect(shown(client, 'circle-quiet')).toEqual({ ...left, rows: rows.map(() => undefined) });
  });

  test('an active member who leaves no longer counts as one', async () => {
    const { client, result } = await open('circle-quiet');
    // One selects the number of active members on a date, and the other the current one.
    const queries = [SortType.Daily, SortType.Fast].map((sortType) => leaderboardQuery('circle-quiet', sortType));
    await Promise.all(queries.map((query) => client.query(query)));
    // Apollo stores a field with arguments under a key that includes them. Matching the start of
    // the key finds both the count for a date and the current one, whatever the date is.
    const activeMembers = () =>
      Object.entries(Object(client.cache.extract())['Circle:circle-quiet'].circleStats)
        .filter(([field]) => field.startsWith('activeUserCount'))
        .map(([, count]) => count);
    expect(activeMembers()).toEqual([4, 4]);
    // `act` lets React process the hook's change of its loading state before the test goes on.
    await act(() => result.current.leave());
    expect(activeMembers()).toEqual([3, 3]);
  });

  test('a user who has left although the response was lost is no longer a member', async () => {
    const { client, result } = await open('circle-quiet');
    cloud.mode('lost', { match: 'RemoveUserFromCircle', times: 1 });
    await act(() => result.current.leave());
    expect(shown(client, 'circle-quiet')).toMatchObject({ isMember: false, memberCount: 3, placeInMyCircles: -1 });
  });

  test("an admin's removal keeps the admin's membership and the leaderboards of earlier days", async () => {
    const circleId = 'circle-early';
    const yesterday = subDays(new Date(), 1);
    const { client } = await open(circleId);
    await client.query(leaderboardQuery(circleId, SortType.Daily, yesterday));
    // Here the signed-in user removes somebody else, so `isMember` and the place in the list,
    // which describe the signed-in user, must stay. Only the count, from 7 to 6, and noah's rows
    // change.
    const before = shown(client, circleId, 'noah');
    await removeUserFromCircle(client, { circleId, userId: 'noah' });
    expect(shown(client, circleId, 'noah')).toEqual({ ...before, memberCount: 6, rows: [0, 0, 0, 0] });
    // The update goes through today's leaderboards only, and yesterday's is cached under its own
    // date.
    expect(membersOf(client, circleId, SortType.Daily, yesterday)).toContain('noah');
  });

  test.each(['normal', '500'] as const)('a refusal (server: %s) rejects and brings the member back', async (mode) => {
    const circleId = 'circle-quiet';
    const { client } = await open(circleId);
    const before = shown(client, circleId, 'kofi');
    cloud.mode(mode);
    await expect(removeUserFromCircle(client, { circleId, userId: 'kofi' })).rejects.toThrow();
    // The rows are spelled out, although `before` has them too, to prove that kofi was listed in
    // all four leaderboards and is listed again after the rollback.
    expect(shown(client, circleId, 'kofi')).toEqual({ ...before, rows: [1, 1, 1, 1] });
  });
});
