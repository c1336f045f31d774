/*
 * Tests the tiles through the whole HomeScreen: where each one leads, what its badge or amount
 * shows, and which tiles a project gets. Tests that need special data change the rows of the
 * simulated cloud, either before the app opens or while it runs. In the second case the app learns
 * of the change only when it loads again, on focus or on its return to the foreground.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { addDays } from 'date-fns/addDays';
import { setHours } from 'date-fns/setHours';
import type { AppConfig } from '@/cloud/rows';
import { ActivityPillarRouteMap, EditActivityScreenRouteMap } from '@/pillars/routeMaps';
import { activityPillarRoute } from '@/pillars/routes';
import { returnToForeground } from '@/platform/device/appState.fake';
import { currentRouteName, emptyScreens, navigation, openCloud, openComponent, settled, stopClock } from '@/testing';
// The lazy code is compiled here, because a first compilation can take longer than a test waits.
import './ExpertWidgetTile';
import { HomeScreen } from './HomeScreen';

/**
 * Empty screens are enough as targets, since the tests compare only the name and parameters of the
 * current route.
 */
const routeMaps = [emptyScreens('tiles/Today', 'tiles/AppTile', 'social/CircleDetails', 'Learn', 'tiles/Support')];
const badge = (count: number) => screen.findByLabelText(`${count} activities to complete`);

test('each tile opens its screen', async () => {
  await openComponent(<HomeScreen />, { routeMaps });
  const tiles = [
    ['Today', 'tiles/Today', { app: 'HVTile' }],
    ['Lakeside Trails', 'tiles/AppTile', { appTile: expect.objectContaining({ id: 'lakeside-trails' }) }],
    ['Walk with us', 'social/CircleDetails', expect.objectContaining({ disableCircleMembersTab: true })],
    ['Learning Library', 'Learn', { disableGroupCoaching: true }],
    ['Support', 'tiles/Support', undefined],
  ];
  // Name and parameters are compared together, so a failure shows both. Going back at the end of
  // each round returns to the home screen for the next title.
  for (const [title, name, params] of tiles) {
    fireEvent.click(await screen.findByText(title));
    expect([currentRouteName(), navigation.getCurrentRoute()?.params]).toEqual([name, params]);
    act(() => navigation.goBack());
  }
});

test('the badge counts a survey of an activity once, and counts again when the user comes back', async () => {
  const { cloud } = await openComponent(<HomeScreen />, { routeMaps, seed: 'fiveTasks' });
  await badge(5);
  expect(cloud.requests('GET /v1/survey')).toHaveLength(1);
  // Counting the tasks must not load the educational content or the videos.
  expect(cloud.requests(/RecentEducationContent|ListVideos/)).toEqual([]);

  fireEvent.click(screen.getByText('Today'));
  await waitFor(() => expect(currentRouteName()).toBe('tiles/Today'));
  // The row disappears while the Today screen is in front. The drop from 5 to 4 therefore shows
  // that regaining focus loads the tasks again.
  cloud.data.directives.remove('consent-follow-up');
  act(() => navigation.goBack());
  await badge(4);
});

test('the amounts of the home tiles follow a change on a pillar screen and one on another device', async () => {
  const pillar = { routeMaps: [ActivityPillarRouteMap, EditActivityScreenRouteMap] };
  const { cloud } = await openComponent(<HomeScreen />, pillar);
  await screen.findByLabelText(/^Activity: 20 of/);
  act(() => navigation.navigate(...activityPillarRoute()));
  fireEvent.click(await screen.findByLabelText(/20 Minutes$/));
  fireEvent.click(await screen.findByLabelText('add time'));
  fireEvent.click(screen.getByLabelText('Save'));
  // Saving one added step raises the tile from 20 to 25, without a return to the foreground in
  // between.
  await screen.findByLabelText(/^Activity: 25 of/);

  // Deleting the rows directly in the cloud plays the part of another device. The app isn't told,
  // so its return to the foreground has to trigger the reload.
  for (const { id } of cloud.data.observations.all()) cloud.data.observations.remove(id);
  returnToForeground();
  await screen.findByLabelText(/^Water: 0 of/);
});

test('in the morning the home tiles start at zero, and a late response about yesterday changes nothing', async () => {
  const { cloud } = await openComponent(<HomeScreen />);
  await screen.findByLabelText(/^Water: 3 of/);
  const tomorrow = setHours(addDays(new Date(), 1), 8);
  const water = cloud.data.observations.all().find(({ code }) => code?.coding?.[0]?.display === 'Water');
  if (!water) throw new Error('There is no water');
  // A copy of the water entry under a new id and tomorrow's date. After the clock moves, water
  // still reads 3, now from this copy, while steps have no entry for the new day and fall to 0.
  cloud.data.observations.put({ ...water, id: 'morning', effectiveDateTime: tomorrow.toISOString() });
  cloud.mode('slow', { match: 'GetObservations', times: 2, delay: 300 });
  stopClock(tomorrow);
  returnToForeground();
  await screen.findByLabelText(/^Steps: 0 of/);
  // The first two responses are delayed by 300 ms. Both amounts are checked again once everything
  // has settled, or a late response that overwrote them would go unnoticed.
  await settled();
  screen.getByLabelText(/^Water: 3 of/);
  screen.getByLabelText(/^Steps: 0 of/);
});

/**
 * Gives each project in the seed the same home tab before the app opens. The tab is replaced as a
 * whole, so tiles that aren't named are off, and a project without a configuration stays without
 * one.
 */
async function openProject(homeTab: AppConfig['homeTab']) {
  const cloud = await openCloud();
  for (const { appConfig, ...project } of cloud.data.projects.all())
    cloud.data.projects.put({ ...project, appConfig: appConfig && { ...appConfig, homeTab } });
  await openComponent(<HomeScreen />, { cloud });
  return cloud;
}

test('a project gets only the tiles that it has switched on', async () => {
  const cloud = await openProject({ tiles: ['supportTile'], supportTileSettings: { titleOverride: 'Ask us' } });
  await screen.findByText('Ask us');
  expect(screen.getAllByRole('button')).toHaveLength(1);
  // The badge of the absent Today tile isn't mounted, so no survey is requested for it.
  expect(cloud.requests('GET /v1/survey')).toEqual([]);
});

test('the coach tile opens the expert widget', async () => {
  await openProject({ tiles: ['connectTile'], connectTile: { account: 'lakeside-coaches' } });
  fireEvent.click(await screen.findByText('Connect'));
  await screen.findByRole('dialog');
});
