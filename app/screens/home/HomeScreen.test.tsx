/*
 * Checks which view HomeScreen chooses for each state of the account, the project and the required
 * wearable. The tests shape the cloud first, by a seed, an edited project row or a slow, failing
 * or held response, and then open the screen and look for a text or label that is typical of the
 * view.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import type { Mode } from '@/cloud/cloud';
import { lakeside } from '@/cloud/seeds/projects';
import { type AppCloud, openCloud, openComponent } from '@/testing';
import { useWearablesSync } from '@/wearables';
import { HomeScreen } from './HomeScreen';

const open = (cloud: AppCloud) => openComponent(<HomeScreen />, { cloud, whileLoading: true });

const spinner = () => screen.findByLabelText('Loading account information');
const invitation = () => screen.findByText('Looks like you need to complete the invitation.');
const tryAgain = () => screen.findByRole('button', { name: 'Try Again' });
const tiles = () => screen.findByTestId('home-screen');

const account = 'GET /v1/accounts';
const project = 'GET /v1/quorid';

// Loading the account and loading the project show the same spinner. Each case therefore waits for
// the one request to its own endpoint before it looks at the screen.
test.each<[string, Mode | 'normal', string, () => Promise<unknown>]>([
  ['the account is loading', 'slow', account, spinner],
  ['the account could not be loaded', '500', account, tryAgain],
  ['the project is loading', 'slow', project, spinner],
  ['all is there', 'normal', project, tiles],
])('what is shown while %s', async (_, mode, match, shown) => {
  const cloud = await openCloud();
  cloud.mode(mode, { match });
  await open(cloud);
  await waitFor(() => expect(cloud.requests(match)).toHaveLength(1));
  await shown();
});

test('a user without a research account is asked to complete the invitation', async () => {
  await open(await openCloud({ seed: 'noResearchAccount' }));
  await invitation();
});

/**
 * Replaces only the list of wearables in the project's configuration and keeps the order of the
 * arguments. Call it before open(), so that the app loads the changed row.
 */
function requireDevices({ data }: AppCloud, ...types: string[]) {
  const row = data.projects.get(lakeside.projectId);
  if (!row?.appConfig) throw new Error('The project has no configuration');
  data.projects.put({ ...row, appConfig: { ...row.appConfig, wearables: types.map((ehrType) => ({ ehrType })) } });
}

test.each([
  ['waits for a sign-in', 'fitbit', 'wearableUnauthorized', 'Fitbit'],
  ['is another one', 'shealth', 'wearableSyncing', 'Health Kit'],
] as const)(
  'a device that %s shows a prompt instead of the tiles until it is skipped',
  async (_, required, seed, name) => {
    const cloud = await openCloud({ seed });
    requireDevices(cloud, required);
    await open(cloud);
    await screen.findByText(name);
    fireEvent.click(screen.getByRole('link', { name: 'Skip for now' }));
    await tiles();
  },
);

/**
 * Prints nothing until the list of devices has loaded. An error next to existing data means that a
 * later reload failed, and a press on the text starts such a reload.
 */
function ReloadDevices() {
  const { data, error, refetch } = useWearablesSync();
  return <Text onPress={refetch}>{data && (error ? 'known, but outdated' : 'known')}</Text>;
}

test('no device is demanded before the list is known, or after it could not be loaded again', async () => {
  const devices = 'GET /v1/wearables';
  const cloud = await openCloud({ seed: 'wearableSyncing' });
  requireDevices(cloud, 'fitbit');
  const respond = cloud.hold(devices);
  await openComponent(
    <>
      <ReloadDevices />
      <HomeScreen />
    </>,
    { cloud, whileLoading: true },
  );
  // The response is still held here, so the tiles must appear while the device list is unknown.
  // The second check below covers the other case, where the list is known but its reload failed.
  await tiles();
  respond();
  jest.spyOn(console, 'warn').mockImplementation();
  cloud.mode('500', { match: devices });
  fireEvent.click(await screen.findByText('known'));
  await screen.findByText('known, but outdated');
  await tiles();
});

test('only the first device counts', async () => {
  const cloud = await openCloud({ seed: 'wearableSyncing' });
  // The list has 'fitbit' first and 'oura' second. The tiles appear without a prompt, so the
  // second entry isn't demanded.
  requireDevices(cloud, 'fitbit', 'oura');
  await open(cloud);
  await tiles();
});

test('a project that failed to load can be retried', async () => {
  const cloud = await openCloud();
  cloud.mode('500', { match: project, times: 1 });
  await open(cloud);
  fireEvent.click(await tryAgain());
  await screen.findByText('My Trackers');
  // One request came from opening the app and one from the retry, which loads the account again
  // together with the project.
  expect(cloud.requests(account)).toHaveLength(2);
});
