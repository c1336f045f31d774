/*
 * Runs the providers of the active account and of its project's configuration together, against a
 * local cloud with two projects. A small screen turns their state into text and buttons, so the
 * tests can switch accounts, refresh, lose the connection or sign out, and then check the text,
 * the requests sent, the stored choice and the dialogs. The cloud is shared by all tests and reset
 * before each, while `open` makes a new client every time.
 */
import { ApolloProvider } from '@apollo/client/react';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Pressable, Text } from 'react-native';
import { AuthContext, ConnectivityContext, useActiveAccount, useAppConfig } from '@/common/contexts';
import { returnToForeground } from '@/platform/device/appState.fake';
import { storage } from '@/platform/device/storage.fake';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import { type AppCloud, startAppCloud } from '@/testing/startAppCloud';

let cloud: AppCloud;
/**
 * Only the types are imported up here. The modules themselves load in `beforeAll`, after the cloud
 * has started.
 */
let makeClient: typeof import('@/testing/createTestClient').createTestClient;
let AccountProvider: typeof import('./ActiveAccountContextProvider').ActiveAccountContextProvider;
let ConfigProvider: typeof import('./AppConfigProvider').AppConfigProvider;

beforeAll(async () => {
  cloud = await startAppCloud({ seed: 'twoProjects' });
  makeClient = (await import('@/testing/createTestClient')).createTestClient;
  AccountProvider = (await import('./ActiveAccountContextProvider')).ActiveAccountContextProvider;
  ConfigProvider = (await import('./AppConfigProvider')).AppConfigProvider;
  cloud.openSession();
});
afterAll(() => cloud.close());
// Requests, stored choice and dialogs would otherwise carry over: a test that begins with lakeside
// relies on no other account being stored.
beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
  cloud.mode('normal');
  cloud.clear();
  storage.clear();
  shownDialogs.length = 0;
});

/** The two lists of trackers of the demo's projects. */
const lakeside = 'My Trackers';
const harbor = 'My Evenings';

/**
 * Shows one text per state. While the account loads, the buttons are gone too, so a test has to
 * wait for the project's title before it presses one.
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

/**
 * `connect` renders the same tree again with another connection flag, so the providers keep their
 * state and see a change rather than a new start.
 */
function open() {
  const client = makeClient();
  const auth = { loading: false, isLoggedIn: true, userId: 'maya', logOut: jest.fn(), coreBaseUri: cloud.address };
  const app = (hasConnection: boolean) => (
    <ApolloProvider client={client}>
      <AuthContext value={auth}>
        <ConnectivityContext value={{ hasConnection }}>
          <AccountProvider>
            <ConfigProvider>
              <Screen />
            </ConfigProvider>
          </AccountProvider>
        </ConnectivityContext>
      </AuthContext>
    </ApolloProvider>
  );
  const { rerender, unmount } = render(app(true));
  return { client, connect: (hasConnection: boolean) => rerender(app(hasConnection)), unmount };
}

const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
/**
 * Requests for the accounts first, then those for the project: `[1, 1]` is one of each.
 */
const counts = () => ['GET /v1/accounts', 'GET /v1/quorid'].map((name) => cloud.requests(name).length);

test('whoever switches back and forth ends with the project chosen last, asked for once', async () => {
  open();
  await screen.findByText(lakeside);
  expect(counts()).toEqual([1, 1]);

  // Slows down only the next project request, so its answer can arrive after later presses.
  cloud.mode('slow', { match: 'GET /v1/quorid', times: 1, delay: 300 });
  press('harbor');
  await screen.findByText('loading the project');
  press('lakeside');
  press('harbor');
  await screen.findByText(harbor);
  press('lakeside');
  await screen.findByText(lakeside);
  // 400 ms outlasts the delay of 300, so a late answer for harbor has had its chance to replace
  // lakeside.
  await new Promise((resolve) => setTimeout(resolve, 400));
  screen.getByText(lakeside);
  expect(await storage.getItem('selectedAccountId')).toBe('lakeside');
});

test('a refresh asks for each once more, and the other account stays chosen', async () => {
  open();
  await screen.findByText(lakeside);
  press('harbor');
  await screen.findByText(harbor);
  // From here the counts cover the refresh alone, without the requests of the opening and the
  // switch.
  cloud.clear();
  press('refresh');
  // Harbor's title was on screen before the refresh. Without waiting for this text, the next line
  // could find the old one.
  await screen.findByText('loading the account');
  await screen.findByText(harbor);
  expect(counts()).toEqual([1, 1]);
});

test('an account in which the user is no patient is never the active one', async () => {
  const [patient] = cloud.data.patients.where({ accountId: 'lakeside' });
  if (!patient) throw new Error('The demo has no patient there');
  cloud.data.patients.remove(patient.id);
  // The stored choice names the very account that has just lost its patient, so the provider has
  // to pass over it at the start.
  await storage.setItem('selectedAccountId', 'lakeside');
  open();
  await screen.findByText(harbor);
  press('lakeside');
  // Nothing is expected to change, so there is no text to wait for; the pause gives a wrong switch
  // time to show.
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  screen.getByText(harbor);
  expect(await storage.getItem('selectedAccountId')).toBe('harbor');
  // The cloud's data outlives the test, and the others need this patient.
  cloud.data.patients.put(patient);
});

test.each([
  ['the connection returns', (app: ReturnType<typeof open>) => [false, true].forEach(app.connect)],
  ['the app comes to the front', () => act(returnToForeground)],
])('after a failed request, the next one starts when %s', async (_, happen) => {
  // Only the first request fails, so the one that `happen` sets off can succeed.
  cloud.mode('500', { match: 'GET /v1/accounts', times: 1 });
  const app = open();
  await screen.findByText('no account');
  expect(shownDialogs).toMatchObject([{ title: 'Error occurred fetching account info' }]);
  happen(app);
  await screen.findByText(lakeside);
});

test('what signing out cuts off is no failure', async () => {
  cloud.mode('slow', { match: 'GetAccountsQuery' });
  const { client, unmount } = open();
  // The request must be on its way before the unmount, or `clearStore` would have nothing to cut
  // off.
  await waitFor(() => expect(cloud.requests('GetAccountsQuery')).toHaveLength(1));
  unmount();
  await client.clearStore();
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(shownDialogs).toEqual([]);
});
