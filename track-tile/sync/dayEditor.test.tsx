/*
 * Runs the day editor with its writer and service against a fake cloud, and checks that each
 * change of a day's amount counts once when responses fail, get lost or come late. A test sets how
 * the cloud answers, changes the amount through the editor, and sometimes moves the app to the
 * background or starts a log-out. It then compares up to three views of the outcome: the editor's
 * state, the totals in a rendered component, and what a new service reads from the cloud. Modes
 * and holds must be set before the change whose requests they are to affect.
 */
import { screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { saveBeforeLogOut } from '@/core/async';
import { restApiClient } from '@/core/rest';
import { goToBackground, returnToForeground } from '@/platform/device/appState.fake';
import { openCloud, openComponent } from '@/testing';
import { hosted } from '../hosted';
import { dayInterval, toDateKey } from '../model/days';
import { sumOf } from '../model/units';
import { trackerOf, valuesContext } from '../testing/trackers';
import { dayEditorOf } from './dayEditor';
import { createTrackTileService } from './trackTileService';
import { useTrackerValues } from './useTrackerValues';

/**
 * Months count from 0, so 2 is March. The constructor uses local time, so the day begins at local
 * midnight.
 */
const monday = new Date(2026, 2, 9);
const tuesday = new Date(2026, 2, 10);

const openService = () =>
  createTrackTileService(restApiClient.client, { datastoreSettings: { account: 'norvaleovra', project: 'everybody' } });

/**
 * Renders the hook's values instead of the editor's state, so a test that waits for this text
 * doesn't pass on the optimistic amount in getState. While loading there is no text, which makes
 * the queries wait. A Monday of 3 and an empty Tuesday read "3 and 0".
 */
function TotalsView({ metricId }: { metricId: string }) {
  const { trackerValues, loading } = useTrackerValues(valuesContext, { start: monday, end: tuesday });
  return loading ? null : <Text>{trackerValues.map((day) => sumOf(day[metricId])).join(' and ')}</Text>;
}
const Totals = hosted(TotalsView);

/** An empty Monday of the water tracker, beside a component that shows Monday and Tuesday. */
async function openMonday() {
  const cloud = await openCloud({ seed: 'newUser' });
  const metricId = cloud.data.trackers.all().find(({ name }) => name === 'Water')?.id ?? '';
  const tracker = trackerOf({ metricId });
  // dayEditorOf looks an editor up by the object that the service's valuesOf returns. The main
  // editor therefore gets the same service as the rendered component, while the other device gets
  // a new one.
  const editorOf = (service = openService()) => dayEditorOf({ service, tracker, valuesContext, day: monday });

  const trackTileService = openService();
  await openComponent(<Totals {...{ trackTileService, metricId }} />, { cloud });
  // A save begins 800 ms after the last press, which would leave little of the query's default
  // timeout of one second.
  const shows = (totals: number[]) => screen.findByText(totals.join(' and '), {}, { timeout: 5000 });
  await shows([0, 0]);
  // Must follow the first totals, because the tests count requests from zero and the initial load
  // would otherwise be among them.
  cloud.clear();

  // Reads through a new service, so the result doesn't come from what the editor already knows. It
  // sends a request of its own, which matters to tests that hold or count GetObservations.
  async function stored() {
    const days = await openService().fetchTrackerValues(valuesContext, dayInterval(monday));
    return days[toDateKey(monday)]?.[metricId] ?? [];
  }
  const editor = editorOf(trackTileService);
  const reaches = (kind: string) => waitFor(() => expect(editor.getState().kind).toBe(kind), { timeout: 5000 });
  return { cloud, trackTileService, editor, otherDevice: editorOf(), shows, stored, reaches };
}

test('a value that moves to another day counts once', async () => {
  const { editor, shows } = await openMonday();
  const [added] = await editor.addValue({ value: 3 });
  await shows([3, 0]);
  await editor.replaceValue({ id: added?.tracker.id, value: 3, createDate: tuesday });
  await shows([0, 3]);
});

test('a failed write that the server stores only later is found by the next save', async () => {
  const { cloud, editor, otherDevice, stored, reaches } = await openMonday();
  cloud.mode('500', { match: 'CreateObservation', times: 1 });
  editor.changeAmount({ kind: 'total', amount: 3 });
  await reaches('failed');
  // The read that follows the failure has to end before the other device adds its 3. Otherwise it
  // could already find that value, and the next save would have nothing to discover.
  await waitFor(() => expect(cloud.requests('GetObservations')).toMatchObject([{ status: 200 }]));
  await otherDevice.addValue({ value: 3 });

  // The failed 3 is still part of the shown amount, so this total adds 0. The save reads the day
  // again because a write is left in sent, findStored matches the 3 that is now there, and no
  // second one is created.
  editor.changeAmount({ kind: 'total', amount: 3 });
  await reaches('saved');
  expect(sumOf(await stored())).toBe(3);
});

test('a failed difference is saved with the one behind it', async () => {
  const { cloud, editor, shows } = await openMonday();
  const onError = jest.fn();
  cloud.mode('500', { match: 'CreateObservation', times: 1 });
  editor.changeAmount({ kind: 'difference', amount: 1 }, onError);
  editor.flush();
  // The first save is still waiting for its load when this runs, so it plans for 1 + 2 = 3. When
  // that write fails, another save is pending or queued, so endSave reports nothing and the next
  // save repeats the 3.
  editor.changeAmount({ kind: 'difference', amount: 2 }, onError);
  expect(editor.getState()).toMatchObject({ amount: 3 });
  await shows([3, 0]);
  expect(onError).not.toHaveBeenCalled();
});

test('taps stop at the largest amount that the server accepts', async () => {
  const { editor, shows } = await openMonday();
  await editor.addValue({ value: 999_999 });
  // The plan for a difference is given the largest amount, so of these 5 just 1 is written. The
  // other 4 stay in unsent until endSave discards them.
  editor.changeAmount({ kind: 'difference', amount: 5 });
  await shows([1_000_000, 0]);
});

test('a total that the user chooses while a difference is being saved includes it', async () => {
  const { cloud, editor, stored, reaches } = await openMonday();
  const respond = cloud.hold('CreateObservation');
  editor.changeAmount({ kind: 'difference', amount: 1 });
  editor.flush();
  await waitFor(() => expect(cloud.requests('CreateObservation')).toHaveLength(1));
  // The shown amount is already 1, so a total of 2 adds 1 to unsent. Adding the whole 2 to the
  // write in flight would store 3.
  editor.changeAmount({ kind: 'total', amount: 2 });
  respond();
  await reaches('saved');
  expect(sumOf(await stored())).toBe(2);
});

test('a deletion that got a 504 succeeds, and sends nothing when repeated', async () => {
  const { cloud, editor, shows } = await openMonday();
  const [added] = await editor.addValue({ value: 3 });
  if (!added) throw new Error('Nothing was stored');
  await shows([3, 0]);
  cloud.mode('504', { match: 'deleteObservation', times: 1 });
  // After the error carryOut reads the day and plans again. The value is gone, so the plan is
  // empty and the deletion counts as done. The second call below finds nothing to drop and returns
  // before sending.
  await editor.deleteValue(added.tracker);
  await shows([0, 0]);
  await editor.deleteValue(added.tracker);
});

test('an edit that got a 504 but was stored succeeds', async () => {
  const { cloud, editor, shows } = await openMonday();
  const kind = { system: 'drinks', code: 'tea' };
  const [added] = await editor.addValue({ value: 3, kind });
  // Without a limit on the number of times, a repeated update would get a 504 too. The edit can
  // succeed only because the day, once read, already matches the wanted value and kind.
  cloud.mode('504', { match: 'UpdateObservation' });
  const edited = await editor.replaceValue({ id: added?.tracker.id, value: 4, kind, createDate: monday });
  expect(edited?.value).toBe(4);
  await shows([4, 0]);
});

test('an amount whose value another device has deleted is saved at the second attempt', async () => {
  const { editor, otherDevice, shows, stored, reaches } = await openMonday();
  const [added] = await editor.addValue({ value: 3 });
  if (!added) throw new Error('Nothing was stored');
  await shows([3, 0]);
  await stored();
  await otherDevice.deleteValue(added.tracker);
  // With 3 known, a total of 4 is a change of +1. Its write fails because the value no longer
  // exists, and the next read brings the known sum to 0, so the amount becomes 0 + 1 = 1 and not
  // 4.
  editor.changeAmount({ kind: 'total', amount: 4 });
  await reaches('failed');
  await shows([0, 0]);
  expect(editor.getState()).toMatchObject({ amount: 1 });
  editor.changeAmount({ kind: 'total', amount: 1 });
  await reaches('saved');
  expect(sumOf(await stored())).toBe(1);
});

test('after a failed write the day is read until that succeeds', async () => {
  const { cloud, editor } = await openMonday();
  cloud.mode('lost', { match: 'CreateObservation' });
  // The first read after the lost response fails as well, so the 1 appears only if the day is read
  // once more. That takes longer, hence the wider timeout below.
  cloud.mode('500', { match: 'GetObservations', times: 1 });
  editor.changeAmount({ kind: 'difference', amount: 1 });
  await screen.findByText('1 and 0', {}, { timeout: 10_000 });
});

test('in the background every write of a waiting save is sent without waiting for a response', async () => {
  const { cloud, editor, stored } = await openMonday();
  for (const value of [3, 4]) await editor.addValue({ value });
  // The pattern matches the create, update and delete requests but not GetObservations, which ends
  // in an s, so stored can still read at once. Going from 3 + 4 to 2 takes two writes, and waiting
  // a minute for the first response would keep the second from being sent in time.
  cloud.mode('late', { match: /Observation$/, delay: 60_000 });
  editor.changeAmount({ kind: 'total', amount: 2 });
  goToBackground();
  await waitFor(async () => expect(sumOf(await stored())).toBe(2));
});

test("in the last seconds before a log-out, changes don't wait for a slow save", async () => {
  const { cloud, editor, stored } = await openMonday();
  cloud.mode('late', { match: 'CreateObservation', times: 1, delay: 60_000 });
  editor.changeAmount({ kind: 'total', amount: 1 });
  editor.flush();
  await waitFor(() => expect(cloud.requests('CreateObservation')).toHaveLength(1));
  // Adds 2 to the 1 in flight. The queued save can't start before the slow one ends, so saveNow
  // sends the 2 as a value of its own, and 1 + 2 makes 3.
  editor.changeAmount({ kind: 'total', amount: 3 });
  void saveBeforeLogOut();
  await waitFor(async () => expect(sumOf(await stored())).toBe(3));
});

// Each row has the kind of change, the fate of the first create, its mode, both amounts and the
// final sum. A total of 6 after 5 leaves +1, as does a difference of 1, and saveNow sends that at
// once. A total of 4 after 5 leaves -1, which can't be a value of its own and waits for the queued
// save.
test.each([
  ['total', 'is stored', 'slow', [5, 6], 6],
  ['total', 'loses its response', 'lost', [5, 6], 6],
  ['total', 'fails', '500', [5, 6], 6],
  ['total', 'is higher', 'slow', [5, 4], 4],
  ['difference', 'is stored', 'slow', [5, 1], 6],
  ['difference', 'fails', '500', [5, 1], 6],
] as const)('in the background a %s behind a save that %s counts once', async (kind, _, mode, [first, second], sum) => {
  const { cloud, editor, stored, reaches, shows } = await openMonday();
  cloud.mode(mode, { match: 'CreateObservation', times: 1, delay: 300 });
  editor.changeAmount({ kind, amount: first });
  editor.flush();
  // Lets the first save send its request.
  await new Promise((resolve) => setTimeout(resolve));
  editor.changeAmount({ kind, amount: second });
  goToBackground();
  await shows([sum, 0]);
  await waitFor(() => expect(editor.getState().kind).not.toBe('saving'));
  if (kind === 'total') await reaches('saved');
  expect(sumOf(await stored())).toBe(sum);
});

test('a tap that waits for its day to be read again is sent before a log-out', async () => {
  const { cloud, trackTileService, editor } = await openMonday();
  // With the reads held, the running save stays in its load and can't send anything. The create
  // that is awaited below must therefore come from saveNow.
  const responses = [cloud.hold('GetObservations'), cloud.hold('GetObservations')];
  trackTileService.valuesOf(valuesContext).expire();
  editor.changeAmount({ kind: 'total', amount: 3 });
  editor.flush();
  await waitFor(() => expect(cloud.requests('GetObservations')).toHaveLength(2));
  const end = saveBeforeLogOut();
  // The responses are released even if the expectation fails, so that the held reads don't outlive
  // the test.
  await waitFor(() => expect(cloud.requests('CreateObservation')).toHaveLength(1)).finally(() => {
    for (const respond of responses) respond();
  });
  await end;
});

test('a failed save is reported within seconds although the day cannot be read', async () => {
  const { cloud, editor, reaches } = await openMonday();
  cloud.mode('500', { match: 'CreateObservation', times: 1 });
  // The check after a failed write waits at most 3 seconds for the day, so the failure still shows
  // within the 5 seconds that reaches allows, although this read has no answer.
  const respond = cloud.hold('GetObservations');
  editor.changeAmount({ kind: 'total', amount: 3 });
  editor.flush();
  await reaches('failed').finally(respond);
});

test('a value that was added with one tap is announced, but not as a recent one', async () => {
  const { trackTileService, editor } = await openMonday();
  const announced = jest.fn();
  trackTileService.notifier.addListener('valuesChanged', announced);
  await editor.addValue({ value: 3 });
  // addValue passes false to announce, whose default is true for edits and deletions.
  expect(announced).toHaveBeenCalledWith([expect.objectContaining({ saveToRecent: false })]);
});

test.each([
  ['fails after the user has returned', '500', returnToForeground],
  ['ends while the app is in the background', 'late', () => {}],
] as const)('a total behind a save that %s keeps what another device has added', async (_, mode, leaveBackground) => {
  const { cloud, editor, stored, reaches, shows } = await openMonday();
  const [added] = await editor.addValue({ value: 5 });
  await shows([5, 0]);
  const respond = cloud.hold('UpdateObservation', mode);
  editor.changeAmount({ kind: 'total', amount: 4 });
  editor.flush();
  await waitFor(() => expect(cloud.requests('UpdateObservation')).toHaveLength(1));
  editor.changeAmount({ kind: 'total', amount: 3 });
  goToBackground();
  const entry = cloud.data.observations.get(added?.tracker.id ?? '');
  if (!entry?.valueQuantity) throw new Error('Nothing was stored');
  const { valueQuantity } = entry;
  // Plays the other device by raising the stored value directly. If the first write was refused, 5
  // + 2 = 7 and both steps of -1 are still to come. If it was stored, 4 + 2 = 6 and one step is
  // left. Both end at 5, whereas writing the chosen total of 3 would erase the addition.
  cloud.data.observations.put({ ...entry, valueQuantity: { ...valueQuantity, value: (valueQuantity.value ?? 0) + 2 } });
  leaveBackground();
  respond();
  await reaches('saved');
  expect(sumOf(await stored())).toBe(5);
});

test.each(['500', 'lost'] as const)(
  'taps sent from the background count when the save before them gets %s',
  async (mode) => {
    const { cloud, editor, stored } = await openMonday();
    const onError = jest.fn();
    const respond = cloud.hold('CreateObservation', mode);
    editor.changeAmount({ kind: 'total', amount: 2 }, onError);
    editor.flush();
    await waitFor(() => expect(cloud.requests('CreateObservation')).toHaveLength(1));
    // Each round adds 1 to the shown amount and leaves the app, so saveNow sends that 1 as a value
    // of its own while the first save is still held.
    for (const amount of [3, 4]) {
      editor.changeAmount({ kind: 'total', amount }, onError);
      goToBackground();
      // One create for the first save and one for each round so far: 3 - 1 = 2, then 4 - 1 = 3.
      await waitFor(() => expect(cloud.requests('CreateObservation')).toHaveLength(amount - 1));
      returnToForeground();
    }
    respond();
    await waitFor(() => expect(editor.getState().kind).not.toBe('saving'));
    // An alert would be right as well.
    if (onError.mock.calls.length === 0) expect(sumOf(await stored())).toBe(4);
  },
);

test('a total that takes two writes is saved in full when only the response to the first is lost', async () => {
  const { cloud, editor, stored, reaches } = await openMonday();
  for (const value of [3, 4]) await editor.addValue({ value });
  // sendAll stops at this error, so the second write isn't sent and its share stays in unsent. The
  // read that follows finds the deletion stored and empties sent, and save then calls itself to
  // plan the rest.
  cloud.mode('lost', { match: 'deleteObservation', times: 1 });
  editor.changeAmount({ kind: 'total', amount: 2 });
  await reaches('saved');
  expect(sumOf(await stored())).toBe(2);
});

test('a tap that the save before it has taken along is not sent again from the background', async () => {
  const { cloud, trackTileService, editor, stored } = await openMonday();
  const responses = [cloud.hold('GetObservations'), cloud.hold('GetObservations')];
  cloud.mode('late', { match: 'CreateObservation', delay: 60_000 });
  trackTileService.valuesOf(valuesContext).expire();
  editor.changeAmount({ kind: 'total', amount: 3 });
  editor.flush();
  await waitFor(() => expect(cloud.requests('GetObservations')).toHaveLength(2));
  // The save is still waiting for the day, so it plans with this total and creates a single value
  // of 4. That brings unsent to 0, and saveNow has no increase to send when the app goes to the
  // background.
  editor.changeAmount({ kind: 'total', amount: 4 });
  for (const respond of responses) respond();
  await waitFor(() => expect(cloud.requests('CreateObservation')).toHaveLength(1));
  goToBackground();
  expect(sumOf(await stored())).toBe(4);
});

// The day starts at 5. A failed total of 0 is a change of -5, and with 1 left that would give -4,
// so the editor takes away just the 1 and shows 0 as failed. If the value is gone, the deletion
// counts as stored. A failed total of 4 is -1, and with nothing left to take away it ends as saved
// too.
test.each([
  [0, 1, { kind: 'failed', amount: 0 }],
  [0, 0, { kind: 'saved' }],
  [4, 0, { kind: 'saved' }],
])('a failed total of %d, after another device has set %d, shows as %j', async (total, amount, state) => {
  const { cloud, trackTileService, editor, otherDevice, shows, reaches } = await openMonday();
  const [added] = await editor.addValue({ value: 5 });
  if (!added) throw new Error('Nothing was stored');
  await shows([5, 0]);
  cloud.mode('500', { match: /Observation$/, times: 1 });
  editor.changeAmount({ kind: 'total', amount: total });
  await reaches('failed');
  if (amount) await otherDevice.replaceValue({ id: added.tracker.id, value: amount, createDate: monday });
  else await otherDevice.deleteValue(added.tracker);
  trackTileService.valuesOf(valuesContext).expire();
  await shows([amount, 0]);
  expect(editor.getState()).toEqual(state);
});

test('a difference counts once when the save of a total before it still waits for the day', async () => {
  const { cloud, trackTileService, editor, stored, reaches } = await openMonday();
  const responses = [cloud.hold('GetObservations'), cloud.hold('GetObservations')];
  trackTileService.valuesOf(valuesContext).expire();
  editor.changeAmount({ kind: 'total', amount: 3 });
  editor.flush();
  await waitFor(() => expect(cloud.requests('GetObservations')).toHaveLength(2));
  // During a save a difference doesn't turn a total back into a difference, so the waiting save
  // still plans for a total, now 3 + 1 = 4. The save that the pause starts later finds nothing
  // left to send.
  editor.changeAmount({ kind: 'difference', amount: 1 });
  for (const respond of responses) respond();
  await reaches('saved');
  expect(sumOf(await stored())).toBe(4);
});

test('a press before and one after a short absence count once each when both responses are lost', async () => {
  const { cloud, editor, stored, reaches, shows } = await openMonday();
  await editor.addValue({ value: 3 });
  await shows([3, 0]);
  // The delays let the update lose its response while the create is still in flight, so the two
  // are settled at different times.
  cloud.mode('lost', { match: 'UpdateObservation', times: 1, delay: 500 });
  cloud.mode('lost', { match: 'CreateObservation', times: 1, delay: 1500 });
  editor.changeAmount({ kind: 'total', amount: 4 });
  editor.flush();
  await waitFor(() => expect(cloud.requests('UpdateObservation')).toHaveLength(1));
  goToBackground();
  returnToForeground();
  // Lets the view begin to load the day again.
  await new Promise((resolve) => setTimeout(resolve));
  // Adds 1 to the 4 in flight, and the second absence sends it as a value of its own. The server
  // then has 4 + 1 = 5, and repeating that 1 because its response is missing would make 6.
  editor.changeAmount({ kind: 'total', amount: 5 });
  goToBackground();
  returnToForeground();
  await reaches('saved');
  expect(sumOf(await stored())).toBe(5);
});

test('a tap after a total that could not be saved adds to what is stored', async () => {
  const { cloud, editor, stored, reaches, shows } = await openMonday();
  await editor.addValue({ value: 7 });
  await shows([7, 0]);
  cloud.mode('500', { match: 'UpdateObservation', times: 1 });
  editor.changeAmount({ kind: 'total', amount: 9 });
  await reaches('failed');
  // A difference after a failure first discards the failed +2, so the amount is 7 + 1 = 8 and not
  // 10. The total of 9 further down then adds 1 to the 8 on show, and 7 + 2 is saved.
  editor.changeAmount({ kind: 'difference', amount: 1 });
  expect(editor.getState()).toMatchObject({ amount: 8 });
  editor.flush();
  editor.changeAmount({ kind: 'total', amount: 9 });
  await reaches('saved');
  expect(sumOf(await stored())).toBe(9);
});

test('a plus behind a slow tap is sent when the user leaves the app, and hosts hear of both', async () => {
  const { cloud, trackTileService, editor, stored, reaches } = await openMonday();
  const announced: number[] = [];
  trackTileService.notifier.addListener('valuesChanged', (changes) => {
    announced.push(...changes.map(({ tracker }) => tracker.value));
  });
  const respond = cloud.hold('CreateObservation', 'lost');
  editor.changeAmount({ kind: 'difference', amount: 2 });
  editor.flush();
  await waitFor(() => expect(cloud.requests('CreateObservation')).toHaveLength(1));
  // With 2 in flight this leaves 3, which is sent on its own when the app goes to the background.
  editor.changeAmount({ kind: 'total', amount: 5 });
  goToBackground();
  await waitFor(async () => expect(sumOf(await stored())).toBe(5)).finally(respond);
  await reaches('saved');
  // The 3 is announced when its own response arrives, the 2 only once a read of the day finds it,
  // since its response is lost. Their order isn't fixed, so the list is sorted.
  expect(announced.toSorted()).toEqual([2, 3]);
});

test('fractions whose sum is not exact can be set to 0 while the server refuses', async () => {
  const { cloud, editor, shows, reaches } = await openMonday();
  await editor.addValue({ value: 1 / 3 });
  await editor.addValue({ value: 2 / 3 });
  await shows([1, 0]);
  cloud.clear();
  cloud.mode('500', { match: 'deleteObservation' });
  editor.changeAmount({ kind: 'total', amount: 0 });
  await reaches('failed');
  // Taking thirds away from 1 can leave the amount a rounding error below 0, for example 1 -
  // 0.6666666666666667 - 1/3. Without the tolerance in onLoad that would look like a change by
  // another device and empty sent. The save would then take the failure as settled, call itself
  // and send a further deletion for as long as the server refuses.
  expect(cloud.requests('deleteObservation')).toHaveLength(1);
});
