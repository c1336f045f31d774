/*
 * Opens the support tile's route against a fake cloud, then checks the page in the web view and
 * the requests for its configuration. One test varies the project's settings, the other lets the
 * configuration fail.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { lakeside } from '@/cloud/seeds/projects';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import { type AppCloud, openCloud, openScreens } from '@/testing';
import { TileRouteMap } from '../routeMaps';
import { supportRoute } from '../routes';

const config = 'GET /v1/chatbot-hosting';
const open = (cloud: AppCloud) => openScreens([TileRouteMap], supportRoute(), { cloud });
/**
 * The frame's srcdoc holds the page's HTML, so the settings can be checked as plain text.
 */
const chatPage = async () => (await screen.findByTestId<HTMLIFrameElement>('chatbot-web-view')).srcdoc;

// The first row has no settings and gets the default widget ID. In the second, the slash in "a/b
// c" must be encoded to keep the ID in one path segment, and the tone joins the default greeting
// instead of replacing it.
test.each([
  [undefined, 'norvale-research-support-tile', '{"greeting":"Hello! How can we help?"}'],
  [
    { appWidgetId: 'a/b c', widgetOptionsOverrides: { widgetSettings: { tone: 'warm' } } },
    'a%2Fb%20c',
    '{"greeting":"Hello! How can we help?","tone":"warm"}',
  ],
])('the chat of a project with the settings %j', async (supportTileSettings, widget, widgetSettings) => {
  const cloud = await openCloud();
  const project = cloud.data.projects.get(lakeside.projectId);
  if (!project?.appConfig) throw new Error('The project has no configuration');
  const appConfig = { ...project.appConfig, homeTab: { tiles: [], supportTileSettings } };
  cloud.data.projects.put({ ...project, appConfig });
  await open(cloud);
  expect(await chatPage()).toContain(`"widgetSettings":${widgetSettings}`);
  expect(await chatPage()).toContain('__RESET');
  expect(cloud.requests(config)).toMatchObject([
    { path: `/v1/chatbot-hosting/authenticated/apps/qd/widgets/${widget}/config` },
  ]);
});

test('a refused configuration is requested four times before one alert, and can be tried again', async () => {
  const cloud = await openCloud();
  // Four failures use up the first attempt and the three retries, so the request after "Try Again"
  // succeeds. The retry delays alone add up to 3.5 seconds, hence the long timeouts.
  cloud.mode('500', { match: config, times: 4 });
  await open(cloud);
  await waitFor(() => expect(shownDialogs).toHaveLength(1), { timeout: 10_000 });
  expect(cloud.requests(config)).toHaveLength(4);
  fireEvent.click(screen.getByText('Try Again'));
  await chatPage();
  expect(shownDialogs).toHaveLength(1);
}, 20_000);
