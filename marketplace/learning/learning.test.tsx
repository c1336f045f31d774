/*
 * Tests the learning library by opening its screens with the test helpers and acting as a user
 * would: pressing cells, going back and trying again. The cases cover where content opens, how
 * paging keeps its items, how failed lists recover and how the route's selected item is handled.
 * One case runs the list hook on its own, to compare items by identity.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { openedLinks } from '@/platform/device/links.fake';
import { callsTo } from '@/platform/services/serviceCalls';
import { type AppCloud, currentRouteName, navigation, openCloud, openHook, openScreens } from '@/testing';
import { EducationalVideoScreenRouteMap, LearningRouteMap } from '../routeMaps';
import { type LearnParams, learnRoute } from '../routes';
import { useEducationContent } from './learningLists';

const query = 'RecentEducationContent';

/**
 * The video player's routes are registered too, because pressing a video pushes that screen. A
 * cloud is passed on only when the test has prepared one.
 */
const open = (params: LearnParams, cloud?: AppCloud) =>
  openScreens([LearningRouteMap, EducationalVideoScreenRouteMap], learnRoute(params), cloud && { cloud });
/**
 * `queryAll` gives an empty array when nothing matches, so this can be polled before the articles
 * have loaded.
 */
const articleCells = () => screen.queryAllByTestId(/^learningLibrary\.article\./);

test('articles open in the browser, and links to the video site in the player', async () => {
  const { cloud } = await open({ disableGroupCoaching: true });
  fireEvent.click(await screen.findByLabelText('Article 3: Find your sleep window'));
  expect(openedLinks).toEqual([expect.stringMatching(/sleep-window\?.*utm_content=Find%20your%20sleep%20window$/)]);

  fireEvent.click(await screen.findByLabelText('Video 1: Three minutes of breathing room'));
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: 'educationalVideoScreen',
    params: { youtubeVideoId: 'breathing-r', videoName: 'Three minutes of breathing room' },
  });
  // Tracking isn't awaited by the code that opens content, so the call may arrive after the
  // navigation.
  await waitFor(() => expect(callsTo('productAnalytics', 'track').flat()).toContain('Learning Content Viewed'));
  // With coaching disabled by the route and the partner feature off, neither section may send a
  // request.
  expect(cloud.requests(/ListVideos|AccountFeatures/)).toEqual([]);
});

// The library asks for 8 articles and the full list for 12. Waiting for an item of the full list
// makes sure that it has loaded before going back, where the library must still show its own 8.
test('the library and "See All" keep their own pages', async () => {
  await open({});
  await waitFor(() => expect(articleCells()).toHaveLength(8));
  fireEvent.click(screen.getByLabelText('See All Articles'));
  await screen.findByTestId('educationContentList.element.education-leafy-greens');
  act(() => navigation.goBack());
  expect(articleCells()).toHaveLength(8);
});

test('a further page is one request, and keeps the items that rows were memoised with', async () => {
  const { cloud, result } = await openHook(() => useEducationContent({ type: 'article', first: 12 }));
  const items = () => (result.current.kind === 'ready' ? result.current.items : []);
  await waitFor(() => expect(items()).toHaveLength(12));
  const before = items();
  act(() => result.current.fetchNextPage());
  await waitFor(() => expect(items()).toHaveLength(14));
  // Compares with `!==`, so an item replaced by an equal copy would also fail. Such a copy would
  // make memoised cells render again.
  expect(before.filter((item, index) => item !== items()[index])).toEqual([]);
  // Two in total: one for the first 12 items and one for the page that adds the last 2.
  expect(cloud.requests(query)).toHaveLength(2);
});

test('lists that failed to load can be tried again', async () => {
  const cloud = await openCloud();
  // Set before the screens open, so that the first load already fails.
  cloud.mode('500', { match: query });
  await open({}, cloud);
  // Articles and videos use the same query, so both sections fail and each has its own button.
  await waitFor(() => expect(screen.getAllByText('Try Again')).toHaveLength(2));
  cloud.mode('normal');
  for (const button of screen.getAllByText('Try Again')) fireEvent.click(button);
  await screen.findByLabelText(/^Article 1:/);
  await screen.findByLabelText(/^Video 1:/);
});

test('the item that the route selects is opened once', async () => {
  await open({ selectedEducationContentId: 'education-wind-down' });
  await waitFor(() => expect(currentRouteName()).toBe('educationalVideoScreen'));
  // The async `act` lets effects that run on return finish. If the parameter were still set, the
  // player would open again and the last check would fail.
  await act(async () => navigation.goBack());
  expect(currentRouteName()).toBe('Learn');
});
