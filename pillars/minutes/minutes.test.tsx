/*
 * Tests the activity and mindful pillars through their screens, against a simulated server. A test
 * seeds the server with `openWith`, opens a pillar and presses buttons by their labels. It then
 * compares the places that have to agree: the list and the total on the screen, the points in the
 * client's cache, and the entries on the server. `cloud.mode` makes matching requests slow,
 * refused or lost, and `cloud.hold` keeps a response back until the test lets it go.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { addMinutes } from 'date-fns/addMinutes';
import { setHours } from 'date-fns/setHours';
import { startOfDay } from 'date-fns/startOfDay';
import { subDays } from 'date-fns/subDays';
import { getOvraPointsForUser } from '@/circles/leaderboards/cachedPoints';
import { pushAction } from '@/common/navigation';
import { pointsOfDay } from '@/common/people';
import { CONSUMER_ACCOUNT_ID } from '@/core/config/identifiers';
import { getAuthUserId } from '@/core/store';
import { codingForActivityType } from '@/graphql/coding';
import { reportPlayerEvent } from '@/platform/media/playback';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import {
  type AppCloud,
  currentRouteName,
  navigation,
  openCloud,
  openScreens,
  passTapGuard,
  settled,
  stopClock,
} from '@/testing';
import { toFhirProcedureResource } from '@/track-tile';
import { GuidedMeditationProvider } from '../meditations/GuidedMeditationProvider';
import {
  ActivityPillarRouteMap,
  EditActivityScreenRouteMap,
  EditMindfulScreenRouteMap,
  MindfulPillarRouteMap,
} from '../routeMaps';
import { activityPillarRoute, activityPillarRouteName, editActivityRouteName, mindfulPillarRoute } from '../routes';

/** Entries that end now must not start yesterday. */
const noon = setHours(startOfDay(new Date()), 12);
/**
 * Noon of yesterday is in the past at whatever time of day the tests run.
 */
const yesterday = subDays(noon, 1);

const procedures = (cloud: AppCloud) => cloud.data.procedures.where({ accountId: CONSUMER_ACCOUNT_ID });
/**
 * In milliseconds, so that times compare as numbers, however their text is written.
 */
const periodOf = ({ performedPeriod }: { performedPeriod?: { start?: string | null; end?: string | null } | null }) =>
  [performedPeriod?.start, performedPeriod?.end].map((text) => Date.parse(text ?? ''));

/** A server on which the user has one entry, or none. */
async function openWith(minutes: number, end = yesterday) {
  const cloud = await openCloud();
  // The server starts with entries of its own, which would change the totals.
  for (const { id } of cloud.data.procedures.all()) cloud.data.procedures.remove(id);
  const [patient] = cloud.data.patients.where({ userId: getAuthUserId(), accountId: CONSUMER_ACCOUNT_ID });
  // The entry ends at `end` and starts `minutes` earlier; with 0 the list stays empty.
  if (minutes)
    cloud.data.procedures.put({
      id: 'walk',
      accountId: CONSUMER_ACCOUNT_ID,
      patientId: patient?.id ?? '',
      code: { coding: [codingForActivityType({ code: 'act-1.7', display: 'Walking' })] },
      performedPeriod: { start: addMinutes(end, -minutes).toISOString(), end: end.toISOString() },
    });
  return cloud;
}

const routeMaps = [
  ActivityPillarRouteMap,
  EditActivityScreenRouteMap,
  MindfulPillarRouteMap,
  EditMindfulScreenRouteMap,
];

/**
 * Opens the activity pillar on a day, and waits until its tiles, its list and its graph have
 * loaded, so that a test doesn't press anything too early.
 */
async function openActivity(cloud: AppCloud, referenceDate = yesterday) {
  const { client } = await openScreens(routeMaps, activityPillarRoute({ referenceDate }), { cloud });
  await screen.findByLabelText('Quick Add Cardio');
  await waitFor(() => expect(screen.queryByTestId('item-list-loader')).toBeNull());
  await waitFor(() => expect(screen.queryByTestId('pillar-history-loader')).toBeNull());
  // Puts the points of the day into the cache. The returned function reads them from there without
  // a request, so a test can compare them before and after a press.
  const points = pointsOfDay.optionsFor({ userId: getAuthUserId(), date: referenceDate });
  await client.query(points);
  return { points: () => Math.round(getOvraPointsForUser(client.cache, points.variables)) };
}

/**
 * The text of a row runs its title and its length together, as in 'Walking20 Minutes'.
 */
const rows = () => screen.queryAllByTestId(/^item-list-item-/).map((row) => row.textContent);
/**
 * Fits the activity pillar, whose daily target is 30 minutes.
 */
const expectMinutes = (minutes: number) =>
  waitFor(() => expect(screen.getByTestId('day-total').textContent).toBe(`${minutes}/30`));

/**
 * Buttons ignore a press that follows another too closely, so the guard is passed first.
 */
function press(label: string) {
  passTapGuard();
  fireEvent.click(screen.getByLabelText(label));
}

/**
 * Expects exactly one dialog and takes it off the list, so that the next check starts from none.
 * Then it presses the last button.
 */
async function dismissAlert(title: string) {
  await waitFor(() => expect(shownDialogs.map((dialog) => dialog.title)).toEqual([title]));
  const alert = shownDialogs.pop();
  await act(async () => alert?.press(alert.texts.at(-1) ?? ''));
}

test('one tap adds half an hour to the list, the graph and the points, and the daily target is celebrated once', async () => {
  const cloud = await openWith(20, noon);
  // The entry is one of today, so the clock stands at the moment when it ends.
  stopClock(noon);
  const { points } = await openActivity(cloud, noon);
  await expectMinutes(20);
  const before = points();
  // Forgets the requests made while opening, so that the count below covers just this press.
  cloud.clear();
  // The delay leaves time to see the total, the points and the list change before the server has
  // the entry.
  cloud.mode('slow', { match: 'CreateProcedureMutation', delay: 200 });
  press('Quick Add Cardio');
  await expectMinutes(50);
  // Half an hour is worth 2000 points, and 45 minutes are worth 3000.
  expect(points()).toBe(before + 2000);
  expect(rows()).toEqual(['Walking20 Minutes', 'Cardio30 Minutes']);
  await screen.findByText(/you hit your daily target/);
  await waitFor(() => expect(procedures(cloud)).toHaveLength(2));
  expect(cloud.requests('CreateProcedureMutation')).toHaveLength(1);
  // The day's total, and the label of its bar.
  expect(screen.getAllByText('50')).toHaveLength(2);
  // The first press went from 20 to 50 minutes and passed the target of 30. This one goes from 50
  // to 80, so it may not bring a second message, though the first may still be showing.
  press('Quick Add Cardio');
  await expectMinutes(80);
  expect(screen.queryAllByText(/you hit your daily target/).length).toBeLessThan(2);
});

// 450 + 30 is 480 minutes, exactly 8 hours, and is accepted. 460 + 30 is 490, so an alert appears
// and the server keeps its one entry.
test.each([
  [450, 2, []],
  [460, 1, ['Too Many Units']],
])('a day of %s minutes takes half an hour more only up to 8 hours', async (minutes, count, alerts) => {
  const cloud = await openWith(minutes);
  const { points } = await openActivity(cloud);
  const before = points();
  press('Quick Add Cardio');
  await waitFor(() => expect(shownDialogs.map(({ title }) => title)).toEqual(alerts));
  await waitFor(() => expect(procedures(cloud)).toHaveLength(count));
  // One of the entries was there from the start, so the points grow for `count - 1` of them.
  expect(points()).toBe(before + 2000 * (count - 1));
});

test('an entry that the server refuses, and one that it refuses to delete, leave list and points as they were', async () => {
  const cloud = await openWith(45);
  const { points } = await openActivity(cloud);
  const before = points();
  // The list is awaited, because a refused change may show for a moment before it is taken back.
  const expectNoChange = async () => {
    await waitFor(() => expect(rows()).toEqual(['Walking45 Minutes']));
    expect(points()).toBe(before);
  };

  cloud.mode('500', { match: 'CreateProcedureMutation' });
  press('Quick Add Cardio');
  await dismissAlert('Error Adding Activity');
  await expectNoChange();

  cloud.mode('500', { match: 'DeleteProcedureMutation' });
  press('Delete Item');
  await dismissAlert('Error Deleting Activity');
  await expectNoChange();

  cloud.mode('normal');
  // Here the request itself gets through, but the server's store says that nothing was removed.
  // That has to count as a failure too.
  const remove = jest.spyOn(cloud.data.procedures, 'remove').mockReturnValue(false);
  press('Delete Item');
  await dismissAlert('Error Deleting Activity');
  await expectNoChange();

  // With the store working again the same button succeeds, which shows that the failures left the
  // entry usable.
  remove.mockRestore();
  press('Delete Item');
  await waitFor(() => expect(procedures(cloud)).toEqual([]));
  await waitFor(() => expect(rows()).toEqual([]));
  expect(points()).toBe(before - 3000);
});

test('an entry is gone without an alert if only the response to its deletion was lost', async () => {
  const cloud = await openWith(45);
  await openActivity(cloud);
  // The server carries out the deletion, but its answer doesn't arrive. The app has to find out
  // that the entry is gone instead of reporting an error.
  cloud.mode('lost', { match: 'DeleteProcedureMutation' });
  press('Delete Item');
  await waitFor(() => expect(procedures(cloud)).toEqual([]));
  await expectMinutes(0);
  expect(shownDialogs).toEqual([]);
});

test('a deleted entry stays away when an older response replaces the list', async () => {
  const cloud = await openWith(45);
  await openActivity(cloud);
  // Leaving the week and coming back makes the app ask for its entries again.
  fireEvent.click(screen.getByTestId('prev-week-button'));
  await waitFor(() => expect(screen.queryByTestId('pillar-history-loader')).toBeNull());
  cloud.clear();
  // Holds the new list back, so that the deletion below overtakes it.
  const respond = cloud.hold('GetProceduresQuery');
  fireEvent.click(screen.getByTestId('next-week-button'));
  await waitFor(() => expect(cloud.requests('GetProceduresQuery')).toHaveLength(1));
  press('Delete Item');
  await waitFor(() => expect(procedures(cloud)).toEqual([]));
  // This list was asked for before the deletion, so it may not bring the entry back.
  respond();
  await settled();
  expect(rows()).toEqual([]);
  await expectMinutes(0);
});

test('an entry can be deleted while it is still being saved', async () => {
  const cloud = await openWith(0);
  const { points } = await openActivity(cloud);
  const before = points();
  // Keeps the creation under way while the new row is deleted.
  cloud.mode('slow', { match: 'CreateProcedureMutation', delay: 200 });
  press('Quick Add Cardio');
  await screen.findByLabelText('Delete Item');
  press('Delete Item');
  await waitFor(() => expect(cloud.requests('DeleteProcedureMutation')).toHaveLength(1));
  await waitFor(() => expect(rows()).toEqual([]));
  // Nothing is left on the server, no alert was shown, and the points that the entry had added are
  // gone again.
  expect([procedures(cloud), shownDialogs, points()]).toEqual([[], [], before]);
});

test('entries of an earlier day, which all end at the same time, are not mistaken for each other', async () => {
  const cloud = await openWith(0);
  await openActivity(cloud);
  const titles = () => procedures(cloud).map(({ code }) => code?.coding?.[0]?.display);
  press('Quick Add Cardio');
  await waitFor(() => expect(titles()).toEqual(['Cardio']));
  await waitFor(() => expect(rows()).toEqual(['Cardio30 Minutes']));

  // The HIIT entry is still being saved while its row is deleted, and Cardio has the same start
  // and end. So the time can't tell the two apart.
  cloud.mode('slow', { match: 'CreateProcedureMutation', delay: 200 });
  press('Quick Add HIIT');
  await waitFor(() => expect(rows()).toHaveLength(2));
  // Entries that end together have no obvious order, so the row is looked up by its title.
  const place = rows().findIndex((row) => row?.startsWith('HIIT'));
  for (const _ of 'twice') {
    passTapGuard();
    fireEvent.click(screen.getAllByLabelText('Delete Item')[place] ?? document);
  }
  await waitFor(() => expect(rows()).toEqual(['Cardio30 Minutes']));
  await waitFor(() => expect(titles()).toEqual(['Cardio']));
  // Repeated presses on one row lead to a single request.
  expect(cloud.requests('DeleteProcedureMutation')).toHaveLength(1);

  cloud.mode('normal');
  cloud.mode('offline', { match: 'CreateProcedureMutation' });
  // An equal Cardio entry is already stored. The failure must still be reported: the stored entry
  // may not pass for the new one.
  press('Quick Add Cardio');
  await dismissAlert('Error Adding Activity');
});

/**
 * Opens the editor of the walking entry, and waits until the list of types shows its type as
 * selected.
 */
async function openEditor() {
  passTapGuard();
  fireEvent.click(screen.getByLabelText(/^Walking \d+/));
  await screen.findByLabelText('Walking activity selected');
}
const pressTimes = (label: string, times: number) => Array.from({ length: times }, () => press(label));

test('an edited entry keeps its end and becomes a recent activity, even if the response is lost', async () => {
  const cloud = await openWith(45);
  const { points } = await openActivity(cloud);
  const before = points();
  await openEditor();
  // Three steps of five minutes take 45 down to 30.
  pressTimes('subtract time', 3);
  expect(screen.getByTestId('time-selection-minutes-unit').textContent).toBe('30');
  press('Running activity unselected');
  // The server makes the change but its answer is lost, so the editor has to close as if it had
  // arrived.
  cloud.mode('lost', { match: 'UpdateProcedureMutation' });
  press('Save');
  await waitFor(() => expect(currentRouteName()).toBe(activityPillarRouteName));
  const [saved] = procedures(cloud);
  expect(saved).toMatchObject({ id: 'walk', code: { coding: [{ code: 'act-1.5', display: 'Running' }] } });
  // The end stays at noon, and the start moves to half an hour before it.
  expect(periodOf(saved ?? {})).toEqual([addMinutes(yesterday, -30), yesterday].map(Number));
  await waitFor(() => expect(rows()).toEqual(['Running30 Minutes']));
  // 15 minutes fewer are worth 1000 points less.
  expect(points()).toBe(before - 1000);
  await screen.findByText('Running 30 min');
});

test('a changed entry of the home screen keeps its tracker, its day and its place in the list', async () => {
  const cloud = await openWith(45);
  const [tracker] = cloud.data.trackers.where({ name: 'Activity' });
  const [walk] = procedures(cloud);
  const [walking] = walk?.code?.coding ?? [];
  if (!tracker || !walk || !walking) throw new Error('Nothing to track');
  const datastoreSettings = { account: '', project: 'some-project' };
  // Builds the entry as the tracker of the home screen would send it, then stores it under the id
  // of the walk.
  const sent = toFhirProcedureResource({ tracker, value: 45, createDate: yesterday, datastoreSettings }, walking);
  const stored = cloud.data.procedures.put({ ...walk, ...sent, id: walk.id });
  const cycling = codingForActivityType({ code: 'act-1.1', display: 'Cycling' });
  // A second entry with the same times, so that a change of order after the edit would be noticed.
  cloud.data.procedures.put({ ...stored, id: 'ride', code: { coding: [cycling] } });
  await openActivity(cloud);
  expect(rows()).toEqual(['Walking45 Minutes', 'Cycling45 Minutes']);

  await openEditor();
  press('add time');
  press('Running activity unselected');
  press('Save');
  await waitFor(() => expect(currentRouteName()).toBe(activityPillarRouteName));
  await waitFor(() => expect(rows()).toEqual(['Running50 Minutes', 'Cycling45 Minutes']));
  const [changed] = procedures(cloud);
  // The first coding names the activity and is replaced. The second belongs to the tracker and has
  // to survive the edit.
  const [, ofTracker] = sent.code?.coding ?? [];
  expect(changed).toMatchObject({
    ...stored,
    code: { coding: [{ code: 'act-1.5' }, ofTracker] },
    performedPeriod: { start: sent.performedPeriod?.start },
  });
  // Here the start is kept and the end moves to 50 minutes after it, while the entry in the test
  // above keeps its end.
  const [start = 0] = periodOf(stored);
  expect(periodOf(changed ?? {})).toEqual([start, start + 50 * 60_000]);
});

test('pressing "Save" twice on an entry without a duration deletes it once and closes one screen', async () => {
  const cloud = await openWith(45);
  const { points } = await openActivity(cloud);
  const before = points();
  await openEditor();
  // Nine steps of five minutes bring 45 to zero, and the tenth has to stay there.
  pressTimes('subtract time', 10);
  // The second press of "Save" comes while the deletion is still under way.
  cloud.mode('slow', { match: 'DeleteProcedureMutation', delay: 100 });
  pressTimes('Save', 2);
  await waitFor(() => expect(currentRouteName()).toBe(activityPillarRouteName));
  expect(cloud.requests('DeleteProcedureMutation')).toHaveLength(1);
  // The 3000 points of 45 minutes are taken off once, not twice.
  expect(points()).toBe(before - 3000);
});

test('a failed change and one over the limit keep the editor open', async () => {
  const cloud = await openWith(45);
  const { points } = await openActivity(cloud);
  const before = points();
  await openEditor();
  cloud.mode('500', { match: 'UpdateProcedureMutation' });
  press('add time');
  press('Save');
  await dismissAlert('Error Updating Activity');
  cloud.mode('normal');
  // The buttons change minutes until the hours are selected.
  press('change to hours');
  // Nine steps of an hour end above the limit of 8 hours, and the single step back further down is
  // within it.
  pressTimes('add time', 9);
  press('Save');
  await dismissAlert('Too Many Units');
  // Neither attempt closed the editor or changed the points.
  expect([currentRouteName(), points()]).toEqual([editActivityRouteName, before]);
  press('subtract time');
  press('Save');
  await waitFor(() => expect(currentRouteName()).toBe(activityPillarRouteName));
});

test('"None" shows the activities of all types, and saves the entry as an activity without one', async () => {
  const cloud = await openWith(45);
  await openActivity(cloud);
  await openEditor();
  // Walking opens the list with the Cardio filter, which hides Pilates.
  expect(screen.queryByLabelText('Pilates activity unselected')).toBeNull();
  // Pressing the filter removes it together with the chosen type, so the header says "None".
  press('Edit Cardio Filter');
  expect(screen.getByTestId('selected-header-title').textContent).toBe('None');
  screen.getByLabelText('Pilates activity unselected');
  press('Save');
  await waitFor(() => expect(rows()).toEqual(['Activity45 Minutes']));
  // An entry without a type isn't remembered, so the row of recents doesn't appear.
  expect(screen.queryByText('Add Recent Activities')).toBeNull();
});

test('paging the graph leaves the day alone, and a day can be changed for a week', async () => {
  const cloud = await openWith(45);
  await openActivity(cloud);
  // Only the graph moves to the week before; the list and the total below stay on their day.
  fireEvent.click(screen.getByTestId('prev-week-button'));
  expect(rows()).toEqual(['Walking45 Minutes']);
  await expectMinutes(45);
  const isOpen = () => screen.getByLabelText('Quick Add Cardio').getAttribute('aria-disabled') !== 'true';
  const closed = 'Unable to adjust data past seven days.';
  // The day starts at yesterday, so six presses lead to seven days ago, the last day that can be
  // changed. One more press closes it.
  for (let ago = 2; ago <= 7; ago += 1) fireEvent.click(screen.getByTestId('DailyItemsHeaderPrev'));
  expect([isOpen(), screen.queryByText(closed)]).toEqual([true, null]);
  fireEvent.click(screen.getByTestId('DailyItemsHeaderPrev'));
  expect(isOpen()).toBe(false);
  screen.getByText(closed);
});

test('an activity that is added just after midnight is listed on its day', async () => {
  const cloud = await openWith(0);
  // At ten past midnight, half an hour that ends now starts at 23:40 of the day before. The entry
  // must count for the day on which it ends.
  stopClock(addMinutes(startOfDay(noon), 10));
  await openActivity(cloud, new Date());
  press('Quick Add Cardio');
  await expectMinutes(30);
  expect(rows()).toEqual(['Cardio30 Minutes']);
});

test('a meditation that ends after its screens have closed is one entry of today, as long as it played', async () => {
  const cloud = await openWith(0);
  stopClock(noon);
  // The screen shows a day nine days ago, but the meditation has to be logged for today.
  const route = mindfulPillarRoute({ referenceDate: subDays(noon, 9) });
  await openScreens(routeMaps, route, { cloud, wrapper: GuidedMeditationProvider });
  const screens = () => screen.queryAllByTestId('MindfulPillarScrollContainer');
  await screen.findByLabelText('Quick Add Breathing');
  // Opens the same screen a second time, on top of the first. Both use one player, so the end of a
  // meditation must still give one entry.
  act(() => navigation.dispatch(pushAction(...route)));
  await waitFor(() => expect(screens()).toHaveLength(2));
  // The user stops the player outside of the app, and then plays the next meditation.
  act(() => reportPlayerEvent({ type: 'stopped' }));
  // Closes both screens before the meditation ends, so the listener has to work without them.
  for (const count of [1, 0]) {
    act(() => navigation.goBack());
    await waitFor(() => expect(screens()).toHaveLength(count));
  }
  act(() => reportPlayerEvent({ type: 'ended', position: 331 }));
  await waitFor(() => expect(procedures(cloud)).toHaveLength(1));
  const [saved] = procedures(cloud);
  expect(saved?.code).toMatchObject({ coding: [{ code: '003', display: 'Meditating' }] });
  // The player stopped at 331 seconds, so the entry covers the 331 seconds up to now.
  expect(periodOf(saved ?? {})).toEqual([noon.getTime() - 331_000, noon.getTime()]);
});
