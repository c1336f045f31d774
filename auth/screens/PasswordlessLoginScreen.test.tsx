import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import type { ComponentType } from 'react';
import { Text } from 'react-native';
import { storage } from '@/platform/device/storage.fake';
import { callsTo, serviceCalls } from '@/platform/services/serviceCalls';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import { type AppCloud, startAppCloud } from '@/testing/startAppCloud';
import type { PasswordlessLoginParams } from '../routes';

jest.mock('@/platform/services/authentication', () => jest.requireActual('@/platform/services/authentication.web'));

let cloud: AppCloud;
let PasswordlessLoginScreen: ComponentType;
let store: typeof import('@/core/store').store;
let authSignOut: typeof import('@/core/store').authSignOut;

beforeAll(async () => {
  cloud = await startAppCloud();
  ({ default: PasswordlessLoginScreen } = (await import('./PasswordlessLoginScreen')) as never);
  ({ authSignOut, store } = await import('@/core/store'));
});
afterAll(() => cloud.close());
beforeEach(() => {
  cloud.clear();
  serviceCalls.length = 0;
});

const Stack = createStackNavigator();
const Before = () => <Text>Before</Text>;

const open = (params: PasswordlessLoginParams) =>
  render(
    <NavigationContainer initialState={{ index: 1, routes: [{ name: 'before' }, { name: 'passcode', params }] }}>
      <Stack.Navigator screenOptions={{ animation: 'none' }}>
        <Stack.Screen name="before" component={Before} />
        <Stack.Screen name="passcode" component={PasswordlessLoginScreen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );

const lastPasscode = () => cloud.data.codes.all().find(({ purpose }) => purpose === 'passcode')?.code ?? '';
const emails = () => cloud.requests(/passwordless-auth$/);
const next = () => screen.getByTestId('Next');

test('without a user name it goes back and writes to nobody', async () => {
  open({});
  await waitFor(() => expect(screen.queryByTestId('Next')).toBeNull());
  expect(emails()).toEqual([]);
});

test('a wrong passcode can be corrected', async () => {
  open({ username: cloud.username });
  await waitFor(() => expect(callsTo('productAnalytics', 'track').flat()).toContain('Log In Email Sent'));
  const field = screen.getByLabelText('Passcode');
  fireEvent.change(field, { target: { value: '0' } });
  fireEvent.click(next());
  await screen.findByText('Invalid Passcode');
  fireEvent.change(field, { target: { value: lastPasscode() } });
  await new Promise((resolve) => setTimeout(resolve, 800));
  fireEvent.click(next());
  await waitFor(() => expect(store.getState().appState.authStatus.state).toBe('SignedIn'));
  // The next test has a failure wait for this request.
  await waitFor(() => expect(cloud.requests('/auth/v1/setup')).toHaveLength(1));
});

test('an account that could not be made ready is told, although the passcode was right', async () => {
  store.dispatch(authSignOut());
  cloud.mode('500', { match: '/auth/v1/setup', times: 1 });
  open({ username: cloud.username });
  await waitFor(() => expect(callsTo('productAnalytics', 'track').flat()).toContain('Log In Email Sent'));
  fireEvent.change(screen.getByLabelText('Passcode'), { target: { value: lastPasscode() } });
  fireEvent.click(next());
  await waitFor(() => expect(shownDialogs.map(({ title }) => title)).toEqual(['Sorry about that!']));
  expect(screen.queryByText('Invalid Passcode')).toBeNull();
});

test('a code that opens the screen is checked against the session of its own e-mail', async () => {
  const { restApiClient } = await import('@/core/rest');
  const { session } = await restApiClient.sendLoginEmail({ username: cloud.username, routeName: 'passcode' });
  await storage.multiSet([
    ['passwordless-username', cloud.username],
    ['passwordless-session', session],
  ]);
  cloud.clear();
  open({ challengeCode: lastPasscode() });
  await waitFor(() => expect(cloud.requests('passwordless-auth/verify')).toHaveLength(1));
  expect(cloud.requests('passwordless-auth/verify')[0]?.status).toBe(200);
  expect(next().getAttribute('aria-disabled')).toBe('true');
});
