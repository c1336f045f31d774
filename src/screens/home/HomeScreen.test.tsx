/*
 * Renders the home screen with hand-made account, project and wearable contexts, and checks which
 * of its faces appears. `RequiredWearablesProvider` is the real one and stands around the
 * navigation, so a needed device can take the place of the whole screen.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { ActiveAccountContext, type ActiveAccountRecord, AppConfigContext, noAppConfig } from '@/common/contexts';
import { defaultBrandConfig } from '@/src/branding';
import { RequiredWearablesProvider } from '@/src/providers/RequiredWearablesProvider';
import type { WearableIntegration, WearableStateStatus } from '@/wearables';
import { WearablesContext } from '@/wearables/WearablesContext';
import { HomeScreen } from './HomeScreen';

const Stack = createStackNavigator();
/**
 * The configuration before a project is known. `loaded` differs from it only in the flag.
 */
const loading = noAppConfig(defaultBrandConfig.brand);
const loaded = { ...loading, loading: false };
const research = { loading: false, data: { hasQDAccount: true } };

/**
 * Without `items` the wearables count as still loading and have no data.
 */
function open(account: object, appConfig = loaded, items?: Partial<WearableIntegration>[]) {
  const wearables = { loading: !items, appId: 'app', refetch: jest.fn(), data: items && { items } };
  render(
    <ActiveAccountContext value={account as ActiveAccountRecord}>
      <AppConfigContext value={appConfig}>
        <WearablesContext value={wearables as never}>
          <RequiredWearablesProvider>
            <NavigationContainer>
              <Stack.Navigator>
                <Stack.Screen name="Home" component={HomeScreen} />
              </Stack.Navigator>
            </NavigationContainer>
          </RequiredWearablesProvider>
        </WearablesContext>
      </AppConfigContext>
    </ActiveAccountContext>,
  );
}

/**
 * `getBy` queries throw when nothing matches, so calling one of these is already the check.
 */
const spinner = () => screen.getByLabelText('Loading account information');
const invitation = () => screen.getByText('Looks like you need to complete the invitation.');
const tryAgain = () => screen.getByRole('button', { name: 'Try Again' });
const tiles = () => screen.getByTestId('home-screen');

// The second and third rows keep the configuration loading on purpose: the invitation and the
// error must win over its spinner.
test.each([
  ['the account is loading', { loading: true }, loaded, spinner],
  ['there is no research account', { loading: false, data: { hasQDAccount: false } }, loading, invitation],
  ['the account could not be loaded', { loading: false, error: new Error('500') }, loading, tryAgain],
  ['the project is loading', research, loading, spinner],
  ['all is there', research, loaded, tiles],
])('what stands there while %s', (_, account, appConfig, shown) => {
  open(account, appConfig);
  shown();
});

/**
 * A loaded project that asks for these devices, in this order.
 */
const needing = (...types: string[]) => ({ ...loaded, wearables: types.map((ehrType) => ({ ehrType })) });
const syncing = (ehrType: WearableIntegration['ehrType'], status: WearableStateStatus = 'SYNCING') => [
  { ehrType, status },
];

// Each row gives the needed device, the user's devices and the name on screen. In the last one
// fitbit is syncing, but the project needs `shealth`, so the screen still asks for that.
test.each([
  ['is still unknown', 'fitbit', undefined, 'Fitbit'],
  ['waits for a sign-in', 'fitbit', syncing('fitbit', 'NEEDS_AUTHORIZATION'), 'Fitbit'],
  ['is another one', 'shealth', syncing('fitbit'), 'Health Kit'],
])('a device that %s comes before the tiles until it is skipped', (_, required, items, name) => {
  open(research, needing(required), items);
  screen.getByText(name);
  fireEvent.click(screen.getByRole('link', { name: 'Skip for now' }));
  tiles();
});

// The project names fitbit and oura. Fitbit is syncing and oura is missing, yet the tiles appear.
test('only the first device counts', () => {
  open(research, needing('fitbit', 'oura'), syncing('fitbit'));
  tiles();
});

// The account and the configuration share one mock, so the two calls expected after a single press
// are counted together.
test('a project that could not be loaded can be asked for again', async () => {
  const refetch = jest.fn(async () => {});
  open({ ...research, refetch }, { ...loaded, error: new Error('500'), refetch });
  await act(async () => fireEvent.click(screen.getByRole('button', { name: 'Try Again' })));
  expect(refetch).toHaveBeenCalledTimes(2);
});
