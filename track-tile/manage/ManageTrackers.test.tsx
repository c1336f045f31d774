/*
 * Runs the management screen through a reorder whose first save fails and whose second succeeds,
 * checking both the names on screen and the stored order.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { useAppTrackTileService } from '@/app/trackers/TrackTileServiceProvider';
import { openComponent } from '@/testing';
import { ManageTrackersProvider } from './ManageTrackers';

/**
 * A component of its own, because the service comes from a hook that has to run during a render.
 */
const Manage = () => (
  <ManageTrackersProvider trackTileService={useAppTrackTileService('tracker')} onOpenTracker={() => {}} />
);

const names = () => screen.getAllByTestId(/^tracker-name-/).map(({ textContent }) => textContent);

test('a new order applies once it is saved, and a failed save can be retried', async () => {
  const { cloud } = await openComponent(<Manage />);
  await screen.findByText('Vegetables');
  const before = names();
  expect(before.slice(0, 4)).toEqual(['Water', 'Steps', 'Reading', 'Vegetables']);

  fireEvent.click(screen.getByLabelText('Reorder trackers'));
  expect(names()).toHaveLength(4);
  // Vegetables starts at index 3, so two presses of the up arrow bring it to index 1, just after
  // Water.
  const row = () => screen.getByText('Vegetables');
  fireEvent.keyDown(row(), { key: 'ArrowUp' });
  fireEvent.keyDown(row(), { key: 'ArrowUp' });

  // Fails a single PATCH, so the second click on the still active switch can succeed.
  cloud.mode('500', { match: 'PATCH', times: 1 });
  fireEvent.click(screen.getByLabelText('Save tracker order'));
  await screen.findByText('A problem occurred while reordering the items');
  expect(names()).toEqual(['Water', 'Vegetables', 'Steps', 'Reading']);

  fireEvent.click(screen.getByLabelText('Save tracker order'));
  await waitFor(() => expect(names()).toEqual(['Water', 'Vegetables', 'Steps', 'Reading', ...before.slice(4)]));
  // Sorts the stored installs by their order field, to prove that the order was saved and not just
  // displayed.
  const orders = cloud.data.installs.all().toSorted((a, b) => a.order - b.order);
  expect(orders.map(({ metricId }) => cloud.data.trackers.get(metricId)?.name).slice(0, 4)).toEqual(
    names().slice(0, 4),
  );
});
