/*
 * Tests the circle lists, the search and the dashboard through rendered screens against a demo
 * cloud. A test first sets the flags and changes the cloud's data, then opens a route, and finally
 * checks what is shown, cached or requested. Request counts matter as much as the visible rows,
 * because several tests prove that a cache update replaces a reload. Some tests change the cloud
 * and others just the client's cache, so the two can differ on purpose.
 */
import type { ApolloClient } from '@apollo/client';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import type { Circle } from '@/cloud/rows';
import type { RouteMap } from '@/common/navigation';
import { overrideFeature } from '@/core/features';
import { getAuthUserId } from '@/core/store';
import { callsTo } from '@/platform/services/serviceCalls';
import { type AppCloud, currentRouteName, navigation, openCloud, openHook, openScreens } from '@/testing';
import { removeCircleFromMyCircles } from '../membership/myCircles';
import { useJoinPublicCircle } from '../membership/useJoinPublicCircle';
import { CirclesDashboardRouteMap } from '../routeMaps';
import {
  type CircleListParams,
  circleDetailsRouteName,
  circleSubscriptionOptionRouteName,
  circlesDashboardRoute,
  circlesListRoute,
  createOrEditCircleRouteName,
} from '../routes';
import { removeCircleFromPublicCircles } from './queries/cachedLists';
import { ListPublicCirclesDocument } from './queries/circleLists.generated';
import { CirclesDashboardFeaturedCirclesDocument } from './queries/circlesDashboard.generated';

const Empty = () => null;
/**
 * Stands in for the screens that the tests merely navigate to. They check the route's name and
 * params, not its content.
 */
const target = { screen: Empty };
const targets = {
  [circleDetailsRouteName]: target,
  [circleSubscriptionOptionRouteName]: target,
  [createOrEditCircleRouteName]: target,
} satisfies RouteMap;
/**
 * The lists and the dashboard come from the real route map.
 */
const routeMaps = [CirclesDashboardRouteMap, targets];

const circleFlags = ['newCircleSearchQuery', 'personalizedCircleRecommendations'] as const;

/** All flags are on unless stated. */
async function cloudWith(flags: { [name in (typeof circleFlags)[number]]?: boolean } = {}) {
  const cloud = await openCloud();
  for (const name of circleFlags) await overrideFeature(name, flags[name] ?? true);
  return cloud;
}

/**
 * Stores a changed copy. With a new `id` in the changes, the copy is added beside the original,
 * which is how `addCircles` multiplies one circle.
 */
function changeCircle(cloud: AppCloud, id: string, changes: Partial<Circle>) {
  const circle = cloud.data.circles.get(id);
  if (!circle) throw new Error(`The demo has no circle ${id}`);
  cloud.data.circles.put({ ...circle, ...changes });
}

function addCircles(cloud: AppCloud, count: number) {
  for (let index = 0; index < count; index++)
    changeCircle(cloud, 'circle-sleep', { id: `extra-${index}`, name: `Extra ${index}` });
}

const openList = (params: CircleListParams, cloud: AppCloud) =>
  openScreens(routeMaps, circlesListRoute(params), { cloud });
/**
 * The label must end with the name, so "Extra 1" doesn't match "Extra 10". The name goes into the
 * pattern unescaped.
 */
const findRow = (name: string) => screen.findByLabelText(new RegExp(`List: ${name}$`));
/**
 * Sets the whole text in one change event, not key by key.
 */
const type = async (value: string) =>
  fireEvent.change(await screen.findByLabelText('Set Search'), { target: { value } });
/**
 * A request's body can be one operation or a batch of them. Flattening handles both, and the name
 * filter drops other operations from the same batch.
 */
const variablesSent = (cloud: AppCloud, operation: string) =>
  cloud
    .requests(operation)
    .flatMap(({ body }) => body)
    .flatMap((sent) => (Object(sent).operationName === operation ? [Object(sent).variables] : []));

/**
 * Reads without variables, so it relies on the cache keeping all pages in one entry, whatever
 * `first` and `after` were.
 */
const cachedPublicCircles = (client: ApolloClient) =>
  client.readQuery({ query: ListPublicCirclesDocument })?.publicCircles;
/** Without layout the list never reaches its end, so the tests load the pages themselves. */
const loadNextPage = (client: ApolloClient) =>
  client.query({
    query: ListPublicCirclesDocument,
    variables: { first: 20, after: cachedPublicCircles(client)?.pageInfo.endCursor },
    fetchPolicy: 'network-only',
  });

describe('the public list', () => {
  test('a row shows owner, members, topics and fee, and two quick taps open the circle once', async () => {
    await openList({ circleListType: 'featured' }, await cloudWith());
    const row = await findRow('The Coached Kitchen');
    // Direction marks in the text are invisible but would break the match, so they are removed
    // first.
    expect(row.textContent?.replace(/\p{Bidi_Control}/gu, '')).toMatch(
      /^The Coached KitchenPriya.*4 MembersEnglish, Nutrition\$9\.99\/month - A meal/,
    );
    expect(within(row).queryByTestId('memberIcon')).toBeNull();
    // `getBy` throws when it finds nothing, so this line is a check without `expect`.
    within(await findRow('First Fast')).getByTestId('memberIcon');

    // Both clicks happen before the test waits for the navigation, as with a quick double tap.
    fireEvent.click(row);
    fireEvent.click(row);
    await waitFor(() => expect(currentRouteName()).toBe(circleDetailsRouteName));
    // The first two routes were there before the tap. The arrays must have the same length, so a
    // second details route would fail the test.
    expect(navigation.getRootState()?.routes.slice(2)).toMatchObject([
      { params: { circleId: 'circle-kitchen', circleName: 'The Coached Kitchen' } },
    ]);
  });

  test('a circle has at most one badge', async () => {
    const cloud = await cloudWith();
    const subscription = { fee: 200, currency: 'usd' } as const;
    // This circle has both a fee and an account, and the organization badge is expected to win.
    changeCircle(cloud, 'circle-plants', { subscription, accountId: 'lakeside' });
    // Here an account meets a challenge, and the challenge badge is expected to win.
    changeCircle(cloud, 'circle-challenge-steady', { accountId: 'lakeside' });
    const { client } = await openList({ circleListType: 'public' }, cloud);
    await findRow('Sauna and Snow');
    // Changes the purpose in the client's cache alone, after the list has loaded. The row is
    // expected to show no badge for it.
    await act(async () =>
      client.cache.modify({ id: 'Circle:circle-sauna', fields: { purpose: () => 'CHALLENGE_TEAM' } }),
    );
    // Each entry is a name followed by the expected badges, so the last one expects none.
    for (const [name, ...badges] of [
      ['Runners in Their Thirties', 'Restricted Circle'],
      ['The Coached Kitchen', 'Subscription Circle'],
      ['Plants on Your Plate', 'Organization Circle'],
      ['Five Steady Days', 'Challenge Circle'],
      ['Sauna and Snow'],
    ]) {
      const shown = within(await findRow(name ?? '')).queryAllByLabelText(/ Circle$/);
      // Compares the full list of labels, so an additional badge fails too.
      expect(shown.map((badge) => badge.getAttribute('aria-label'))).toEqual(badges);
    }
  });

  test('a deleted circle leaves every loaded page, and the next page still follows', async () => {
    const cloud = await cloudWith();
    // Enough circles for three pages of 20 with more to follow.
    addCircles(cloud, 60);
    const { client } = await openList({ circleListType: 'featured' }, cloud);
    await findRow('First Fast');
    await loadNextPage(client);
    // Removes the circle from the cache but not from the cloud, which is why `expected` has to
    // filter it out.
    removeCircleFromPublicCircles('extra-20', client.cache);
    await loadNextPage(client);
    const expected = cloud.data.circles.where({ type: 'public' }).filter(({ id }) => id !== 'extra-20');
    // Three pages of 20 minus the removed circle leave 59. A gap or a duplicate at a page border
    // would change the order of the IDs.
    expect(cachedPublicCircles(client)?.edges.map(({ node }) => node.id)).toEqual(
      expected.slice(0, 59).map(({ id }) => id),
    );
  });
});

describe('search', () => {
  test('sends one request after a pause in typing, and clearing brings the list back', async () => {
    // With the flag off, the screen uses the older search, whose operation is `SearchCircles`.
    const cloud = await cloudWith({ newCircleSearchQuery: false });
    await openList({ circleListType: 'public' }, cloud);
    await findRow('First Fast');
    await type('su');
    // The public list goes away with the first input, before a search result is there.
    expect(screen.queryByTestId('circles-list')).toBeNull();
    await type('sun');
    await type('sund');
    // The description is shortened to an excerpt around the match, hence the leading dots.
    expect((await findRow('Sleep Better Together')).textContent).toMatch(/\.\.\.We compare notes every Sunday\.$/);
    // `getByText` matches an element's own text, so "Sund" must stand in an element apart from the
    // "ay" of "Sunday". It also keeps the capital of the description, though the search term was
    // lower case.
    screen.getByText('Sund');
    // The terms "su" and "sun" were replaced before the pause ended, so just the last one was
    // sent.
    expect(variablesSent(cloud, 'SearchCircles')).toEqual([{ terms: 'sund', first: 15 }]);

    fireEvent.click(screen.getByLabelText('Clear'));
    await findRow('First Fast');
  });

  test('the newer search counts its results and never loads the public list', async () => {
    const cloud = await cloudWith();
    addCircles(cloud, 17);
    await openList({ circleListType: 'public', autoFocus: true }, cloud);
    await type('extra');
    await screen.findByText('17 results');
    await type('sauna');
    // One hit must use the singular.
    await screen.findByText('1 result');
    await type('nothing');
    await screen.findByText('No Circles to display');
    // Unlike the older search, clearing the field doesn't bring up the public list.
    await type('');
    expect(screen.queryByTestId('circles-list')).toBeNull();
    expect(cloud.requests('ListPublicCircles')).toEqual([]);
  });

  test('a failed search shows neither the earlier results nor a count', async () => {
    const cloud = await cloudWith();
    await openList({ circleListType: 'public', autoFocus: true }, cloud);
    await type('sauna');
    await screen.findByText('1 result');
    // Fails one matching request, so the retry further down succeeds.
    cloud.mode('500', { match: 'SearchCirclesNew', times: 1 });
    await type('kitchen');
    const retry = await screen.findByText('Try Again');
    // "Sauna" stands for the row of the earlier search and "result" for its count. Waiting for the
    // retry button first makes sure that the failure has been rendered.
    expect(screen.queryByText(/result|Sauna/)).toBeNull();
    fireEvent.click(retry);
    await findRow('The Coached Kitchen');
  });
});

test('my circles loses a circle without another request', async () => {
  const cloud = await cloudWith();
  const { client } = await openList({ circleListType: 'user' }, cloud);
  await screen.findByLabelText('My Circles List: Early Risers');
  // Only the client's cache changes, so the row can't disappear through a reload.
  removeCircleFromMyCircles('circle-early', getAuthUserId(), client.cache);
  await waitFor(() => expect(screen.queryByText('Early Risers')).toBeNull());
  // The one request is the first load of the list.
  expect(cloud.requests('UserCircles')).toHaveLength(1);
});

test('recommendations wait for the health profile, send its latest answers and record a tap', async () => {
  const cloud = await cloudWith();
  // The profile fails once, so the screen has to offer a retry before recommendations can load.
  cloud.mode('500', { match: 'OvraData', times: 1 });
  changeCircle(cloud, 'circle-sleep', {
    restrictions: { age: { min: 18, max: 99 }, dietaryPattern: { allowed: ['vegan', 'mostly_plants'] } },
  });
  await openList({ circleListType: 'recommended' }, cloud);
  fireEvent.click(await screen.findByText('Try Again'));
  fireEvent.click(await findRow('Sleep Better Together'));

  // Comparing the whole array also proves that no request went out before the profile was there.
  // The age may be any number, while the other answers must match exactly.
  expect(variablesSent(cloud, 'ListCircleRecommendations')).toEqual([
    {
      first: 15,
      info: {
        age: expect.any(Number),
        biologicalSex: 'female',
        race: 'asian',
        weight: { value: 68.4, unit: 'kg' },
        occupation: '0080',
        exercisePattern: '0040',
        dietaryPattern: '0030',
        primaryHealthConcern: '0020',
        diagnosedConditions: ['0060'],
        familyConditions: ['0020', '0030'],
      },
    },
  ]);
  // Other events may have been tracked too, so the test looks for this one among them.
  await waitFor(() =>
    expect(callsTo('productAnalytics', 'track')).toContainEqual([
      'Recommended Circle Viewed',
      expect.objectContaining({ restrictionsCount: 3 }),
    ]),
  );
});

describe('the dashboard', () => {
  const openDashboard = (cloud: AppCloud) => openScreens(routeMaps, circlesDashboardRoute(), { cloud });
  // Rows share texts such as "Try Again", so queries are limited to one row. The names are "my",
  // "featured" and "recommended".
  const row = (name: string) => within(screen.getByTestId(`${name}-circles-row`));
  const createButton = () => screen.getByText('Create a Circle');
  // The create button is disabled while a row loads, so the test waits until it has no disabled
  // ancestor. A failed row counts as loaded here.
  const loaded = () => waitFor(() => expect(createButton().closest('[aria-disabled=true]')).toBeNull());

  test.each<[string, CircleListParams]>([
    ['Search', { circleListType: 'public', autoFocus: true }],
    ['View all of my Circles', { circleListType: 'user' }],
    ['Browse featured circles', { circleListType: 'featured', autoFocus: false }],
    ['Browse recommended circles', { circleListType: 'recommended' }],
  ])('"%s" opens its list', async (name, params) => {
    await openDashboard(await cloudWith());
    await loaded();
    // Tries the accessibility label first and falls back to the visible text, so one test covers
    // both kinds of button.
    fireEvent.click(screen.queryByLabelText(name) ?? screen.getByText(name));
    await waitFor(() => expect(navigation.getCurrentRoute()?.params).toEqual({ ...params, referrer: 'next-gen' }));
  });

  test.each([
    [true, circleSubscriptionOptionRouteName],
    [false, createOrEditCircleRouteName],
  ])('with paid circles %s, the button opens %s', async (subscriptionCircles, routeName) => {
    await openDashboard(await cloudWith());
    await loaded();
    // The app turns this flag off when it starts.
    await act(() => overrideFeature('subscriptionCircles', subscriptionCircles));
    fireEvent.click(createButton());
    await waitFor(() => expect(currentRouteName()).toBe(routeName));
  });

  test('tells a failed row from an empty one, and requests no recommendations without their flag', async () => {
    const cloud = await cloudWith({ personalizedCircleRecommendations: false });
    // Only the first request for the user's circles fails, and the retry gets through.
    cloud.mode('500', { match: 'CirclesDashboardMyCircles', times: 1 });
    await openDashboard(cloud);
    await loaded();
    // A failed row must not claim that the user has no circles.
    expect(row('my').queryByText(/\(0\)|haven't joined/)).toBeNull();
    const { circleMembers } = cloud.data;
    // Removes the user's memberships in the cloud, so the retry loads an empty list and not the
    // demo's circles.
    for (const { id } of circleMembers.where({ userId: getAuthUserId() })) circleMembers.remove(id);
    fireEvent.click(row('my').getByText('Try Again'));
    // The placeholders return during the retry because the query reports its loading state again
    // on a refetch.
    await row('my').findAllByTestId('loading-circle');
    await row('my').findByText("You haven't joined any Circles yet.");
    row('my').getByText('My Circles (0)');
    expect(screen.queryByTestId('recommended-circles-row')).toBeNull();
    // The hidden row alone would not prove this, since its query could still run.
    expect(cloud.requests('CirclesDashboardCircleRecommendations')).toEqual([]);
  });

  test('a late response for the featured row leaves no gap in the public list', async () => {
    const cloud = await cloudWith();
    addCircles(cloud, 40);
    const { client } = await openList({ circleListType: 'featured' }, cloud);
    await findRow('First Fast');
    // The dashboard's query writes to the same cached `publicCircles` as the list. Its response
    // arrives last here and must leave the edges and the end cursor in agreement.
    await act(() => client.query({ query: CirclesDashboardFeaturedCirclesDocument, fetchPolicy: 'network-only' }));
    await act(() => loadNextPage(client));
    const ids = cachedPublicCircles(client)?.edges.map(({ node }) => node.id);
    // The next page asks for 20 circles, so 10 precede its cursor: 10 + 20 = 30, in the cloud's
    // order and without a gap.
    expect(ids).toEqual(
      cloud.data.circles
        .where({ type: 'public' })
        .slice(0, 30)
        .map(({ id }) => id),
    );
  });

  test('a joined circle comes first in my circles without another request', async () => {
    const cloud = await cloudWith();
    // Opens the hook first and moves to the dashboard afterwards, so the test can call the join
    // function while the row is mounted.
    const { client, result } = await openHook(useJoinPublicCircle, { cloud, routeMaps });
    act(() => navigation.navigate(...circlesDashboardRoute()));
    await loaded();
    // Each card has one membership text, such as "6 Members", so their number is the number of
    // cards shown.
    const count = row('my').getAllByText(/Members?$/).length;
    const circle = featuredCircle(client, 'circle-sleep');
    const [join] = result.current;
    await act(() => join(circle));

    await row('my').findByText(`My Circles (${count + 1})`);
    // The card's text is its name directly followed by its membership, hence no space before the
    // 6.
    expect(
      row('my')
        .getAllByText(/Members?$/)[0]
        ?.closest('button')?.textContent,
    ).toBe('Sleep Better Together6 Members');
    // The joined circle must come from the cache, as the first load is the only request allowed.
    expect(cloud.requests('CirclesDashboardMyCircles')).toHaveLength(1);
  });
});

/**
 * Reads the circle from the cache in the shape the featured row loaded, so call it after the
 * dashboard has loaded. It throws if the circle isn't there, which keeps a join from running with
 * undefined.
 */
function featuredCircle(client: ApolloClient, id: string) {
  const edges = client.readQuery({ query: CirclesDashboardFeaturedCirclesDocument })?.publicCircles?.edges;
  const circle = edges?.find(({ node }) => node.id === id)?.node;
  if (!circle) throw new Error('The circle is not featured');
  return circle;
}
