import { fireEvent, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';
import { useAppTrackTileService } from '@/src/trackers/TrackTileServiceProvider';
import { type AppCloud, openCloud, openComponent } from '@/testing';
import { TrackerDetailsProvider } from './details/TrackerDetails';
import type { TrackerRecord } from './model/types';
import { valuesContext } from './testing/trackers';
import { TrackTileProvider } from './tile/TrackTile';

const failures = jest.fn();
let cloud: AppCloud;
beforeEach(async () => {
  cloud = await openCloud();
});

/** A home screen with the tile, over which a tracker opens. */
function Home() {
  const trackTileService = useAppTrackTileService('tracker');
  const [open, setOpen] = useState<TrackerRecord>();
  return (
    <>
      <TrackTileProvider trackTileService={trackTileService} onOpenTracker={setOpen} onOpenSettings={() => {}} />
      {open && (
        <TrackerDetailsProvider
          {...{ trackTileService, valuesContext }}
          tracker={open}
          canEditUnit
          onError={failures}
        />
      )}
      <button type="button" onClick={() => setOpen(undefined)}>
        Back
      </button>
    </>
  );
}

const show = () => openComponent(<Home />, { cloud });

async function openWater() {
  await show();
  const water = await screen.findByLabelText(/^Water: 3 of 8/);
  fireEvent.click(water);
  await screen.findByDisplayValue('3');
  cloud.clear();
}

const add = () => fireEvent.click(screen.getByLabelText('Increment tracker value'));
const saves = () => cloud.requests(/Observation$/).map(({ operations }) => operations[0]);

test('three touches are one save; the tile follows without reading again', async () => {
  await openWater();
  add();
  add();
  add();
  screen.getByText('Saving…');
  await screen.findByText('Saved');
  expect(saves()).toEqual(['UpdateObservation']);
  await screen.findByLabelText(/^Water: 6 of 8/);
  // The week of the chart.
  expect(cloud.requests('GetObservations')).toHaveLength(1);
});

test('a failed save says so, here and to the host, and can be tried again', async () => {
  await openWater();
  cloud.mode('500', { match: 'UpdateObservation', times: 1 });
  add();
  await screen.findByText('Not saved.');
  screen.getByLabelText(/^Water: 3 of 8/);
  screen.getByDisplayValue('4');
  expect(failures).toHaveBeenCalledTimes(1);
  fireEvent.click(screen.getByText('Try Again'));
  await screen.findByText('Saved');
  screen.getByLabelText(/^Water: 4 of 8/);
});

test('who leaves at once loses nothing: amount and target are saved', async () => {
  await openWater();
  add();
  const target = screen.getByLabelText('Target Input');
  fireEvent.change(target, { target: { value: '10' } });
  fireEvent.blur(target);
  fireEvent.click(screen.getByText('Back'));
  await screen.findByLabelText(/^Water: 4 of 10/);
  expect(failures).not.toHaveBeenCalled();
});

test('a failure after leaving goes to the host', async () => {
  await openWater();
  cloud.mode('500', { match: 'UpdateObservation' });
  add();
  fireEvent.click(screen.getByText('Back'));
  await waitFor(() => expect(failures).toHaveBeenCalledTimes(1));
  screen.getByLabelText(/^Water: 3 of 8/);
});

test('a tile without an answer offers another try', async () => {
  cloud.mode('500', { match: 'GetObservations', times: 1 });
  await show();
  fireEvent.click(await screen.findByText('Try Again'));
  await screen.findByLabelText(/^Water: 3 of 8/);
});
