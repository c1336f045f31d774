import { fireEvent, screen, waitFor } from '@testing-library/react';
import { startCloud, type TestCloud } from '@/cloud/testing';
import { renderHosted } from '../testing/renderHosted';
import { PillarsTileProvider } from './PillarsTile';

let cloud: TestCloud;
beforeEach(async () => {
  cloud = await startCloud({ seed: 'newUser' });
});
afterEach(() => cloud.close());

test("a newcomer's touches show at once and stay; one that could not be saved is taken back", async () => {
  const onError = jest.fn();
  renderHosted(cloud, (service) => (
    <PillarsTileProvider trackTileService={service} onOpenDetails={() => {}} onError={onError} />
  ));
  const add = await screen.findByLabelText('Add 10 Minutes to Activity');
  await waitFor(() => expect(screen.queryAllByTestId(/^pillar-loading/)).toEqual([]));
  fireEvent.click(add);
  fireEvent.click(add);
  screen.getByLabelText(/^Activity: 20 of 30/);
  await waitFor(() => expect(cloud.requests('CreateProcedure')).toHaveLength(1));

  cloud.mode('500', { match: 'UpdateProcedure' });
  fireEvent.click(add);
  screen.getByLabelText(/^Activity: 30 of 30/);
  await waitFor(() => expect(onError).toHaveBeenCalledTimes(1));
  await screen.findByLabelText(/^Activity: 20 of 30/);
});
