/*
 * Tests the account choice, the profile and the settings with real navigation but hand-made
 * contexts. The open helper wraps a screen in the auth, account, brand and profile providers and
 * mounts it as the only route, so a test states just the accounts, brand changes or user that
 * matter to it. The mocks for logging out and for choosing an account are shared by the whole
 * file.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import {
  ActiveAccountContext,
  type ActiveAccountRecord,
  AppConfigContext,
  AuthContext,
  noAppConfig,
  UserProfileContext,
  type UserProfileRecord,
} from '@/common/contexts';
import { ConnectionError } from '@/core/errors';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import { defaultBrandConfig } from '@/src/branding';
import { AccountSelection } from './AccountSelection';
import { ProfileScreen } from './ProfileScreen';
import { SettingsScreen } from './SettingsScreen';

const Stack = createStackNavigator();
const { brand } = defaultBrandConfig;
const logOut = jest.fn(async () => {});
const setActiveAccountId = jest.fn(async () => {});

const lakeside = { id: 'lakeside', name: 'Lakeside', products: ['QD'] };
const harbor = { id: 'harbor', name: 'Harbor', products: ['QD'] };

/**
 * Whatever a test leaves out means no accounts, the default brand or no user.
 */
type Given = {
  accounts?: (typeof lakeside)[];
  changedBrand?: Partial<typeof brand>;
  user?: object;
};

function open(Screen: typeof AccountSelection, { accounts = [], changedBrand, user }: Given) {
  // The first account passed is the active one, which is why its name shows up as a row title.
  // Only lakeside has a patient mapping, whichever accounts are passed, and that sets it apart
  // from harbor.
  const data = {
    hasQDAccount: accounts.length > 0,
    accountsWithQD: accounts,
    account: accounts[0],
    qdPatientMappings: { lakeside: [{}] },
  };
  // The stack knows a single route, so a press that leads elsewhere goes unhandled. The empty
  // onUnhandledAction keeps React Navigation from complaining about it.
  render(
    <AuthContext value={{ loading: false, isLoggedIn: true, userId: 'maya', logOut }}>
      <ActiveAccountContext value={{ loading: false, data, setActiveAccountId } as unknown as ActiveAccountRecord}>
        <AppConfigContext value={noAppConfig({ ...brand, ...changedBrand })}>
          <UserProfileContext value={{ loading: false, data: { user } } as UserProfileRecord}>
            <NavigationContainer onUnhandledAction={() => undefined}>
              <Stack.Navigator screenOptions={{ headerShown: false }}>
                <Stack.Screen name="screen" component={Screen} />
              </Stack.Navigator>
            </NavigationContainer>
          </UserProfileContext>
        </AppConfigContext>
      </ActiveAccountContext>
    </AuthContext>,
  );
}

const help = ['Help and Tutorials', 'About Norvale'];
const end = ['Privacy Policy', 'Log Out'];

// Each case gives a name, the setup and the expected rows. "Sync Data" takes one account, while
// the row named after the active account takes two.
test.each<[string, Given, string[]]>([
  ['no project', {}, ['Profile', ...help, ...end]],
  ['one project', { accounts: [lakeside] }, ['Profile', 'Sync Data', ...help, ...end]],
  ['two projects', { accounts: [lakeside, harbor] }, ['Profile', 'Sync Data', ...help, 'Lakeside', ...end]],
  [
    'a brand without help',
    { changedBrand: { settingsShowHelp: false, settingsShowAbout: false } },
    ['Profile', ...end],
  ],
])('the settings of somebody with %s', (_, given, rows) => {
  open(SettingsScreen, given);
  // Compares the whole list, so a row that is extra, missing or out of place fails the test.
  expect(screen.getAllByRole('button').map(({ textContent }) => textContent)).toEqual(rows);
});

test('a failed log-out is told', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  // Rejects just the next call. After that the mock resolves again, so the failure doesn't spill
  // into other tests.
  logOut.mockRejectedValueOnce(new ConnectionError());
  open(SettingsScreen, {});
  // The async act lets the rejected log-out and its handling settle before the dialogs are looked
  // at.
  await act(async () => fireEvent.click(screen.getByRole('button', { name: 'Log Out' })));
  expect(shownDialogs).toMatchObject([{ title: 'Network Error' }]);
});

test('an account in which the user is no patient can not be chosen', async () => {
  open(AccountSelection, { accounts: [lakeside, harbor] });
  // Presses one account after the other. Harbor has no patient mapping, so its press must not
  // reach the setter.
  for (const button of screen.getAllByRole('link')) await act(async () => fireEvent.click(button));
  expect(setActiveAccountId.mock.calls).toEqual([['lakeside']]);
});

test('the profile shows what has a value', () => {
  open(ProfileScreen, { user: { userId: 'maya', profile: { givenName: 'Maya', familyName: null, email: '' } } });
  // Reads the fields by label in the order they are drawn, so the check covers both which ones
  // appear and where.
  const fields = screen.getAllByRole('textbox').map((field) => field.getAttribute('aria-label'));
  expect(fields).toEqual(['Username', 'First Name']);
});
