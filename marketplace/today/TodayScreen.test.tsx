/*
 * Opens the Today applet, as a tile or as a screen of its own, over a fake web page. The helpers
 * returned by open play the page's part: they report a navigation or post a deep link to a video.
 * The tests then check the applet's URL, the back button and the video player.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { callsTo } from '@/platform/services/serviceCalls';
import { shownPages } from '@/platform/views/webPage.fake';
import { currentRouteName, openScreens } from '@/testing';
import { EducationalVideoScreenRouteMap, TileRouteMap, TodayScreenRouteMap } from '../routeMaps';
import { todayScreenRoute, todayTileRoute } from '../routes';

async function open(route: ReturnType<typeof todayTileRoute | typeof todayScreenRoute> = todayTileRoute({})) {
  await openScreens([TileRouteMap, TodayScreenRouteMap, EducationalVideoScreenRouteMap], route);
  // The rejection makes waitFor try again until a page is shown.
  const page = await waitFor(() => shownPages[0] ?? Promise.reject());
  return {
    page,
    // The URL stays the same, because only the reported history matters to the back button.
    goTo: (canGoBack: boolean) => act(() => page.navigate({ url: page.source.uri, canGoBack })),
    openVideo(youtubeVideoId: string) {
      // The quotes and the space in the name show whether it is encoded in the player's URL.
      const data = { routeName: 'educationalVideoScreen', params: { youtubeVideoId, videoName: 'A "walk"' } };
      return act(async () => page.post(JSON.stringify({ type: 'deepLink', data })));
    },
  };
}

// The second row's empty slug must not appear in the URL.
test.each([
  [{}, '?app=ZQ&fromOvraApp=true'],
  [{ app: 'HVTile', program: 'sleep', activitySlug: '' }, '?app=HVTile&program=sleep&fromOvraApp=true'],
])('the applet gets the params %j', async (params, search) => {
  const { page } = await open(todayTileRoute(params));
  expect(new URL(page.source.uri).search).toBe(search);
});

test.each([[todayTileRoute({})], [todayScreenRoute()]])(
  "the back button of %j goes through the page's history before it leaves",
  async (route) => {
    const { page, goTo } = await open(route);
    goTo(true);
    fireEvent.click(screen.getByTestId('webview-back-button'));
    // While the page has history, the press goes to the page and the route stays. After the next
    // report the count remains 1, and the screen closes instead.
    expect([currentRouteName(), page.wentBack]).toEqual([route[0], 1]);
    goTo(false);
    fireEvent.click(screen.getByTestId('webview-back-button'));
    expect([currentRouteName(), page.wentBack]).toEqual(['app', 1]);
  },
);

// Over a page without history, "Done" leaves the tile along with the video. Otherwise only the
// video closes.
test.each([
  [false, 'app'],
  [true, 'tiles/Today'],
])('"Done" on a video over a page that can go back (%s) returns to "%s"', async (canGoBack, routeName) => {
  const { goTo, openVideo } = await open();
  goTo(canGoBack);
  await openVideo('abcdefgh_-1');
  const player = await screen.findByTestId<HTMLIFrameElement>('embedded-player');
  expect(player.src).toMatch(/\/embed\/abcdefgh_-1\?modestbranding=1&.*&utm_content=A%20%22walk%22$/);
  fireEvent.click(screen.getByTestId('dismiss-educational-content'));
  expect(currentRouteName()).toBe(routeName);
});

test('a video ID with markup in it shows no player, and is reported', async () => {
  const { openVideo } = await open();
  // The first eleven characters look like a valid ID, so a check that ignored the rest would
  // accept this one.
  await openVideo('abcdefghijk"><script>');
  await screen.findByText('The video could not be loaded.');
  expect(screen.queryByTestId('embedded-player')).toBeNull();
  await waitFor(() => expect(callsTo('crashReporter', 'notify')).toHaveLength(1));
});
