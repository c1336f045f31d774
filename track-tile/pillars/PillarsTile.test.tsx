/*
 * Runs the tile against a simulated server and checks what repeated taps show and send.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { useAppTrackTileService } from '@/app/trackers/TrackTileServiceProvider';
import { openComponent, stopClock } from '@/testing';
import { PillarsTileProvider } from './PillarsTile';

const onError = jest.fn();
const Tile = () => (
  <PillarsTileProvider trackTileService={useAppTrackTileService('pillar')} onOpenDetails={() => {}} onError={onError} />
);

// The labels right after the clicks are read without waiting, which proves that the amount appears
// before the server answers. Two taps of 10 minutes lead to a single create request.
test("a new user's taps show immediately and persist; one that fails to save is rolled back", async () => {
  const { cloud } = await openComponent(<Tile />, { seed: 'newUser' });
  const add = await screen.findByLabelText('Add 10 Minutes to Activity');
  await waitFor(() => expect(screen.queryAllByTestId(/^pillar-loading/)).toEqual([]));
  fireEvent.click(add);
  fireEvent.click(add);
  screen.getByLabelText(/^Activity: 20 of 30/);
  await waitFor(() => expect(cloud.requests('CreateProcedure')).toHaveLength(1));

  // The procedure exists by now, so the third tap is sent as an update. Its failure must bring
  // back 20, the last saved amount, and not 0.
  cloud.mode('500', { match: 'UpdateProcedure' });
  fireEvent.click(add);
  screen.getByLabelText(/^Activity: 30 of 30/);
  await waitFor(() => expect(onError).toHaveBeenCalledTimes(1));
  await screen.findByLabelText(/^Activity: 20 of 30/);
});

test('the sleep of a day ends before midnight, however often the user taps', async () => {
  // A day with 24 hours.
  stopClock(new Date(2026, 2, 11, 12));
  const { cloud } = await openComponent(<Tile />, { seed: 'newUser' });
  const add = await screen.findByLabelText(/^Add 1 Hours? to Sleep/);
  await waitFor(() => expect(screen.queryAllByTestId(/^pillar-loading/)).toEqual([]));
  // Taps twice more than the 23 whole hours that fit.
  for (let hour = 0; hour < 25; hour += 1) fireEvent.click(add);
  await waitFor(() => expect(cloud.requests('CreateProcedure')).toMatchObject([{ status: 200 }]));
  await screen.findByLabelText(/^Sleep: 23 of 7/);
});
