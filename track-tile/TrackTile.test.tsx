import { fireEvent, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';
import { useAppTrackTileService } from '@/app/trackers/TrackTileServiceProvider';
import { useActiveAccount } from '@/common/contexts';
import { goToBackground, returnToForeground } from '@/platform/device/appState.fake';
import { callsTo } from '@/platform/services/serviceCalls';
import { type AppCloud, openCloud, openComponent } from '@/testing';
import { TrackerDetailsProvider } from './details/TrackerDetails';
import type { TrackerRecord } from './model/types';
import { valuesContext } from './testing/trackers';
import { TrackTileProvider } from './tile/TrackTile';

const failures = jest.fn();
let cloud: AppCloud;
beforeEach(async () => {
  cloud = await openCloud({ seed: 'twoProjects' });
});

/** A home screen with the tile, which opens a tracker on top. */
function Home() {
  const { setActiveAccountId } = useActiveAccount();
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
      {['lakeside', 'harbor'].map((id) => (
        <button key={id} type="button" onClick={() => void setActiveAccountId(id)}>
          {id}
        </button>
      ))}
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

test('three taps make one save, the tile updates without a refetch, and the chart shows any week', async () => {
  await openWater();
  add();
  add();
  add();
  screen.getByText('Saving…');
  await screen.findByText('Saved');
  expect(saves()).toEqual(['UpdateObservation']);
  await screen.findByLabelText(/^Water: 6 of 8/);
  // The only request is for the chart's week.
  expect(cloud.requests('GetObservations')).toHaveLength(1);

  const days = () => screen.getAllByLabelText(/: \d+ Glasses$/).length;
  expect(days()).toBe(7);
  fireEvent.click(screen.getByLabelText("Previous week's data"));
  expect(days()).toBe(7);
});

test('a failed save is shown, is reported to the host, and can be retried', async () => {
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

test('a press after a failed save keeps what the user has added on another device meanwhile', async () => {
  await openWater();
  cloud.mode('offline', { match: 'UpdateObservation', times: 1 });
  add();
  await screen.findByText('Not saved.');
  goToBackground();
  const entry = cloud.data.observations
    .all()
    .find(({ code, valueQuantity }) => code?.coding?.[0]?.display === 'Water' && valueQuantity?.value === 3);
  if (!entry) throw new Error('There is no water yet');
  cloud.data.observations.put({ ...entry, valueQuantity: { ...entry.valueQuantity, value: 5 } });
  returnToForeground();
  await screen.findByLabelText(/^Water: 5 of 8/);
  add();
  await screen.findByText('Saved');
  // The failed press may count or not.
  await screen.findByLabelText(/^Water: [67] of 8/);
});

test('leaving saves an amount and a target whose fields still have the focus', async () => {
  await openWater();
  fireEvent.change(screen.getByDisplayValue('3'), { target: { value: '4' } });
  fireEvent.change(screen.getByLabelText('Target Input'), { target: { value: '10' } });
  fireEvent.click(screen.getByText('Back'));
  await screen.findByLabelText(/^Water: 4 of 10/);
  expect(failures).not.toHaveBeenCalled();
});

test('a mistyped amount is lowered to one that the server accepts', async () => {
  await openWater();
  const amount = screen.getByDisplayValue('3');
  fireEvent.change(amount, { target: { value: '30000000000' } });
  fireEvent.blur(amount);
  await screen.findByText('Saved');
  await screen.findByLabelText(/^Water: 1,000,000 of 8/);
});

test('a failure after leaving goes to the host', async () => {
  await openWater();
  cloud.mode('500', { match: 'UpdateObservation' });
  add();
  fireEvent.click(screen.getByText('Back'));
  await waitFor(() => expect(failures).toHaveBeenCalledTimes(1));
  screen.getByLabelText(/^Water: 3 of 8/);
});

test('a tile that fails to load offers a retry', async () => {
  cloud.mode('500', { match: 'GetObservations', times: 1 });
  await show();
  fireEvent.click(await screen.findByText('Try Again'));
  await screen.findByLabelText(/^Water: 3 of 8/);
});

test('a damaged tracker is left out and reported, and the others show', async () => {
  const steps = cloud.data.trackers.all().find(({ name }) => name === 'Steps');
  if (!steps) throw new Error('There is no tracker for steps');
  cloud.data.trackers.put({ ...steps, units: [] });
  await show();
  await screen.findByLabelText(/^Water: 3 of 8/);
  expect(screen.queryByText('Steps')).toBeNull();
  expect(callsTo('crashReporter', 'notify')).toMatchObject([
    [{ failure: { message: 'The catalogue has a damaged tracker: units' } }],
  ]);
});

describe('while an amount of one project is still being saved', () => {
  const switchTo = (project: string) => fireEvent.click(screen.getByText(project));
  const saving = () => cloud.requests('UpdateProcedure');

  beforeEach(async () => {
    for (const install of cloud.data.installs.all())
      cloud.data.installs.put({ ...install, id: `harbor-${install.id}`, accountId: 'harbor' });
    await show();
    fireEvent.click(await screen.findByLabelText(/^Reading: 10 of/));
    await screen.findByDisplayValue('10');
    cloud.clear();
    cloud.mode('slow', { match: 'UpdateProcedure', times: 1, delay: 3000 });
    add();
    fireEvent.click(screen.getByText('Back'));
    await waitFor(() => expect(saving()).toHaveLength(1));
    switchTo('harbor');
  });

  test('the same tracker of another project keeps its own amount', async () => {
    fireEvent.click(await screen.findByLabelText(/^Reading: 0 of/));
    await waitFor(() => expect(saving()).toMatchObject([{ status: 200 }]));
    add();
    await screen.findByText('Saved');
    screen.getByLabelText(/^Reading: 1 of/);
  });

  test('it is still there when the user returns to the project, and can be changed further', async () => {
    await screen.findByLabelText(/^Reading: 0 of/);
    switchTo('lakeside');
    fireEvent.click(await screen.findByLabelText(/^Reading: 1. of/));
    await screen.findByDisplayValue('11');
    add();
    await screen.findByText('Saved');
    screen.getByLabelText(/^Reading: 12 of/);
  });
});
