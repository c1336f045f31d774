/*
 * Runs the details screen and the editor together against a test cloud and checks both what the
 * user sees and what ends up stored. The tests follow a value through adding, editing and
 * deleting, and then make responses fail to check that nothing is stored twice or left with the
 * wrong amount. Screens plays the host: it keeps the open value in state and supplies the save
 * button.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { addMinutes } from 'date-fns/addMinutes';
import { differenceInMinutes } from 'date-fns/differenceInMinutes';
import { useState } from 'react';
import { useAppTrackTileService } from '@/app/trackers/TrackTileServiceProvider';
import { goToBackground, returnToForeground } from '@/platform/device/appState.fake';
import { type AppCloud, openCloud, openComponent } from '@/testing';
import { TRACKER_PILLAR_CODE, TRACKER_PILLAR_CODE_SYSTEM } from '../model/constants';
import type { TrackerRecord, TrackerValueRecord } from '../model/types';
import { notifySaveEditTrackerValue } from '../sync/events';
import { AdvancedTrackerDetailsProvider } from './AdvancedTrackerDetails';
import { AdvancedTrackerEditorProvider } from './AdvancedTrackerEditor';

/**
 * Receives the errors of both screens: those of adding through onError and those of saving through
 * the second callback of the save request.
 */
const failures = jest.fn();
let cloud: AppCloud;
beforeEach(async () => {
  cloud = await openCloud();
});

/**
 * Both screens get this same object, and it stays identical between renders.
 */
const valuesContext = { system: TRACKER_PILLAR_CODE_SYSTEM, codeBelow: TRACKER_PILLAR_CODE };

/** The details screen, with the editor on top while a value is open. */
function Screens({ tracker }: { tracker: TrackerRecord }) {
  const trackTileService = useAppTrackTileService('pillar');
  // Undefined means that the editor is closed. A successful save clears it, while a failed one
  // leaves the editor open, so a test can go on editing and save again.
  const [trackerValue, setTrackerValue] = useState<TrackerValueRecord>();
  const host = { trackTileService, tracker, valuesContext };
  return (
    <>
      <AdvancedTrackerDetailsProvider {...host} onEditValue={setTrackerValue} onError={failures} />
      {trackerValue && <AdvancedTrackerEditorProvider {...host} trackerValue={trackerValue} />}
      <button type="button" onClick={() => notifySaveEditTrackerValue(() => setTrackerValue(undefined), failures)}>
        Save
      </button>
    </>
  );
}

/**
 * Takes a tracker from the test data and gives it the unit to display and a target of 30. It
 * throws for an unknown name, so a missing tracker isn't mistaken for a fault in the screens.
 */
function showPillar(name: string, unit: string) {
  const found = cloud.data.trackers.all().find((tracker) => tracker.name === name);
  if (!found) throw new Error(`There is no tracker for ${name}`);
  const tracker = { ...found, metricId: found.id, unit, target: 30 };
  return openComponent(<Screens tracker={tracker} />, { cloud });
}

/**
 * A function, because the tests need the newest entry at the moment of each call.
 */
const lastStored = () => cloud.data.procedures.all().at(-1);

test('a value is added with one tap, gets another kind and amount, and is deleted at 0', async () => {
  await showPillar('Activity', 'minutes');
  fireEvent.click(await screen.findByLabelText('Add Cardio'));
  fireEvent.click(await screen.findByText('15 Minutes'));

  fireEvent.click(await screen.findByText('Running'));
  fireEvent.click(screen.getByLabelText('Increment tracker value'));
  fireEvent.click(screen.getByText('Save'));
  // The value now also appears among the recent ones.
  await screen.findByText('Running 20 Minutes');
  // The chosen kind comes first and the tracker's own code second. Cardio, with which the value
  // was added, must be gone.
  const codings = lastStored()?.code?.coding;
  expect(codings?.map((coding) => coding.display)).toEqual(['Running', 'Activity']);

  const stored = cloud.data.procedures.all().length;
  fireEvent.click(screen.getByText('Running'));
  const minus = await screen.findByLabelText('Decrement tracker value');
  // Presses four times, at 20, 15, 10 and 5, which brings the amount to 0. Saving that removes the
  // entry.
  for (let minutes = 20; minutes > 0; minutes -= 5) fireEvent.click(minus);
  fireEvent.click(screen.getByText('Save'));
  await waitFor(() => expect(screen.queryByText('Running')).toBeNull());
  expect(cloud.data.procedures.all()).toHaveLength(stored - 1);
});

test('a value whose response is lost is stored once, also if the user adds it again after an alert', async () => {
  await showPillar('Activity', 'minutes');
  const add = async () => fireEvent.click(await screen.findByLabelText('Add Cardio'));
  const before = cloud.data.procedures.all().length;
  // The entry is stored but its response doesn't arrive. The app has to recover without an alert
  // and without a second entry.
  cloud.mode('lost', { match: 'CreateProcedure', times: 1 });
  await add();
  await screen.findByText('15 Minutes');
  expect(failures).not.toHaveBeenCalled();

  // With reads offline as well, the second add can't recover by itself and ends in exactly one
  // reported failure.
  cloud.mode('offline', { match: 'GetObservations' });
  cloud.mode('lost', { match: 'CreateProcedure', times: 1 });
  await add();
  await waitFor(() => expect(failures).toHaveBeenCalledTimes(1), { timeout: 5000 });
  cloud.mode('normal');
  await add();
  await waitFor(() => expect(screen.getAllByText('15 Minutes')).toHaveLength(2), { timeout: 5000 });
  // One entry for the first add and one for the second, although the user tapped three times. A
  // count of three would mean that the repeated tap had stored a duplicate.
  expect(cloud.data.procedures.all()).toHaveLength(before + 2);
});

test('"Save" writes an unchanged amount only if an earlier attempt may have changed the stored one', async () => {
  await showPillar('Activity', 'minutes');
  fireEvent.click(await screen.findByLabelText('Add Cardio'));
  fireEvent.click(await screen.findByText('15 Minutes'));
  await screen.findByLabelText('Increment tracker value');
  const entry = lastStored();
  const start = entry?.performedPeriod?.start;
  if (!start) throw new Error('Nothing was stored');
  // A duration is stored as a start and an end, so the amount is the difference between them. A
  // missing end counts as 0 minutes.
  const storedMinutes = () => differenceInMinutes(lastStored()?.performedPeriod?.end ?? start, start);
  // The stored entry changes to 45 minutes while the app is in the background, as if edited
  // elsewhere. The editor was opened at 15, and saving it untouched must not write that old amount
  // back.
  goToBackground();
  cloud.data.procedures.put({ ...entry, performedPeriod: { start, end: addMinutes(start, 45).toISOString() } });
  returnToForeground();
  await screen.findByText('45 Minutes');
  fireEvent.click(screen.getByText('Save'));
  await waitFor(() => expect(screen.queryByLabelText('Increment tracker value')).toBeNull());
  expect(storedMinutes()).toBe(45);

  // The second entry takes the place of the first one in the open editor.
  for (const entry of ['20 Minutes', '45 Minutes']) fireEvent.click(screen.getByText(entry));
  fireEvent.click(await screen.findByLabelText('Increment tracker value'));
  // The update may reach the store although the app sees a failure, so the app can't know which
  // amount is stored now.
  cloud.mode('lost', { match: 'UpdateProcedure', times: 1 });
  cloud.mode('offline', { match: 'GetObservations' });
  fireEvent.click(screen.getByText('Save'));
  await waitFor(() => expect(failures).toHaveBeenCalled());
  cloud.mode('normal');
  // This returns the draft to 45, the amount with which the editor opened. Saving must still write
  // it, because the failed attempt may have left 50 in the store.
  fireEvent.click(screen.getByLabelText('Decrement tracker value'));
  fireEvent.click(screen.getByText('Save'));
  await waitFor(() => expect(screen.queryByLabelText('Increment tracker value')).toBeNull());
  expect(storedMinutes()).toBe(45);
});

test('the unit of an edited amount is in the singular only for one', async () => {
  await showPillar('Nutrition', 'servings');
  fireEvent.click(await screen.findByLabelText('Add Fruits'));
  fireEvent.click(await screen.findByText('1 Serving'));
  // The editor shows the unit in capitals, which also tells it apart from the row's "1 Serving".
  // One step up makes it plural.
  await screen.findByText('SERVING');
  fireEvent.click(screen.getByLabelText('Increment tracker value'));
  await screen.findByText('SERVINGS');
});
