/*
 * Tests the active account and its project's configuration together, through a small screen and a
 * fake cloud with two projects. The screen shows the state of loading or the title of the tracker
 * tile, which tells the projects apart. Its buttons choose an account or refresh both. The tests
 * then compare the text, the number of requests, the stored account id and the dialogs shown.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { Pressable, Text } from 'react-native';
import { useActiveAccount, useAppConfig } from '@/common/contexts';
import { returnToForeground } from '@/platform/device/appState.fake';
import { setNetwork } from '@/platform/device/network.fake';
import { storage } from '@/platform/device/storage.fake';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import { type AppCloud, openCloud, openComponent, settled } from '@/testing';

let cloud: AppCloud;
beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  cloud = await openCloud({ seed: 'twoProjects' });
});

/** The titles of the tracker tiles in the two demo projects. */
const lakeside = 'My Trackers';
const harbor = 'My Evenings';

/**
 * The account's states come first, so a tile title appears only when both the account and the
 * project have loaded.
 */
function Screen() {
  const account = useActiveAccount();
  const { loading, trackTileSettings, refetch } = useAppConfig();
  if (account.loading) return <Text>loading the account</Text>;
  if (!account.data?.hasQDAccount) return <Text>no account</Text>;
  return (
    <>
      <Text>{loading ? 'loading the project' : trackTileSettings?.title}</Text>
      {account.data.accountsWithQD.map(({ id }) => (
        <Pressable key={id} role="button" onPress={() => void account.setActiveAccountId(id)}>
          <Text>{id}</Text>
        </Pressable>
      ))}
      <Pressable
        role="button"
        onPress={() => {
          account.refetch();
          void refetch();
        }}
      >
        <Text>refresh</Text>
      </Pressable>
    </>
  );
}

const open = () => openComponent(<Screen />, { cloud, whileLoading: true });

const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
/**
 * Accounts first: `[1, 1]` means one request to each endpoint since the start or the last `clear`.
 */
const counts = () => ['GET /v1/accounts', 'GET /v1/quorid'].map((name) => cloud.requests(name).length);

test('switching back and forth ends with the last chosen project, requested once', async () => {
  await open();
  await screen.findByText(lakeside);
  expect(counts()).toEqual([1, 1]);

  // Harbor's response is held until lakeside has been chosen again. If the late response replaced
  // the active project, the check after `respond` would find the wrong title.
  const respond = cloud.hold('GET /v1/quorid');
  press('harbor');
  await screen.findByText('loading the project');
  press('lakeside');
  await screen.findByText(lakeside);
  respond();
  await settled();
  screen.getByText(lakeside);

  // Nothing is awaited between the presses, so the changes overlap. The last one has to win both
  // on the screen and in storage.
  for (const name of ['harbor', 'lakeside', 'harbor']) press(name);
  await settled();
  screen.getByText(harbor);
  expect(await storage.getItem('selectedAccountId')).toBe('harbor');
});

test('a refresh repeats each request once, and the other account stays selected', async () => {
  await open();
  await screen.findByText(lakeside);
  press('harbor');
  await screen.findByText(harbor);
  // Forgets the requests of opening and switching, so that the counts below belong to the refresh
  // alone.
  cloud.clear();
  press('refresh');
  // Harbor's title is on the screen already. Without waiting for the loading text first, the next
  // line could pass before the refresh had begun.
  await screen.findByText('loading the account');
  await screen.findByText(harbor);
  expect(counts()).toEqual([1, 1]);
});

test('an account in which the user is not a patient is never the active one', async () => {
  const [patient] = cloud.data.patients.where({ accountId: 'lakeside' });
  if (!patient) throw new Error('The demo has no patient there');
  // Lakeside stays among the user's accounts but has no patient mapping. The stored choice is
  // therefore passed over, and harbor is chosen and stored instead.
  cloud.data.patients.remove(patient.id);
  await storage.setItem('selectedAccountId', 'lakeside');
  await open();
  await screen.findByText(harbor);
  // The button is still there, because the list also includes accounts without a mapping. Pressing
  // it must change neither the screen nor the stored id.
  press('lakeside');
  await settled();
  screen.getByText(harbor);
  expect(await storage.getItem('selectedAccountId')).toBe('harbor');
});

test.each([
  [
    'the connection returns',
    () => {
      // The connection has to be lost first, or there would be no return to react to.
      for (const isConnected of [false, true]) act(() => setNetwork({ isConnected }));
    },
  ],
  ['the app comes to the front', () => act(returnToForeground)],
])('after a failed request, the next one starts when %s', async (_, happen) => {
  // Only the first request fails, so the retry can succeed.
  cloud.mode('500', { match: 'GET /v1/accounts', times: 1 });
  await open();
  await screen.findByText('no account');
  expect(shownDialogs).toMatchObject([{ title: 'Error occurred fetching account info' }]);
  happen();
  await screen.findByText(lakeside);
});

test('a load interrupted by sign-out is not an error', async () => {
  cloud.mode('slow', { match: 'GetAccountsQuery' });
  await open();
  // Closing the session before the request has been sent would interrupt nothing.
  await waitFor(() => expect(cloud.requests('GetAccountsQuery')).toHaveLength(1));
  act(cloud.closeSession);
  await settled();
  expect(shownDialogs).toEqual([]);
});
