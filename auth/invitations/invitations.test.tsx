import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { AuthContext, UserProfileContext } from '@/common/contexts';
import { goToBackground, returnToForeground } from '@/platform/device/appState.fake';
import { storage } from '@/platform/device/storage.fake';
import { receiveInvitationLink } from '@/platform/services/deferredLinks.fake';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import { type AppCloud, startAppCloud } from '@/testing/startAppCloud';

let cloud: AppCloud;
let auth: typeof import('..');
let AuthorizerProvider: typeof import('@/core/shared').AuthorizerProvider;
let invitation: { id: string; email: string; code: string };

beforeAll(async () => {
  cloud = await startAppCloud();
  const [first] = cloud.data.invitations.all();
  if (!first) throw new Error('The demo has no invitation');
  invitation = first;
  auth = await import('..');
  ({ AuthorizerProvider } = await import('@/core/shared'));
  auth.beginObservingInvites();
});
afterAll(() => cloud.close());
beforeEach(() => {
  cloud.mode('normal');
  cloud.clear();
  shownDialogs.length = 0;
  storage.clear();
});

let clickTimestamp = 0;
const follow = (evc: string, invitationID = invitation.id) =>
  receiveInvitationLink({ params: { invitationID, evc }, isClicked: true, clickTimestamp: ++clickTimestamp });

const Stack = createStackNavigator();
const logOut = jest.fn(async () => {});

function Pending() {
  const { evc, pendingInvitation, validatingEVC } = auth.usePendingInvitation();
  return (
    <Text>{validatingEVC ? 'validating' : `${evc ?? 'no code'} for ${pendingInvitation?.email ?? 'nobody'}`}</Text>
  );
}

/** The app as somebody sees it who is signed in with this address, or as nobody. */
function openApp(email?: string) {
  const profile = email && { user: { userId: 'ana', profile: { email }, patient: null } };
  const app = (
    <Stack.Navigator>
      <Stack.Screen name="app" component={Pending} />
      <Stack.Screen name={auth.enrollmentRouteName} component={Enrollment} />
    </Stack.Navigator>
  );
  render(
    <AuthorizerProvider authorizer={new auth.Authorizer()}>
      <auth.PendingInvitationContextProvider>
        <NavigationContainer>
          <AuthContext value={{ loading: false, isLoggedIn: true, userId: 'ana', logOut }}>
            <UserProfileContext value={{ loading: false, data: profile as never, refetch: jest.fn() }}>
              {email ? <auth.InvitationsContextProvider>{app}</auth.InvitationsContextProvider> : app}
            </UserProfileContext>
          </AuthContext>
        </NavigationContainer>
      </auth.PendingInvitationContextProvider>
    </AuthorizerProvider>,
  );
}

const Enrollment = () => <Text>Enrollment</Text>;

test('a link that started the app is kept until there is somebody to take it', async () => {
  follow(invitation.code);
  await waitFor(async () => expect(await storage.getAllKeys()).toEqual(['invitationId']));
  openApp();
  await screen.findByText(`${invitation.code} for ${invitation.email}`);
  expect(await storage.getAllKeys()).toEqual([]);
});

test('a click that is delivered twice counts once', async () => {
  openApp();
  act(() => follow(invitation.code));
  clickTimestamp--;
  act(() => follow(invitation.code));
  await screen.findByText(`${invitation.code} for ${invitation.email}`);
  expect(cloud.requests('invite-validations')).toHaveLength(1);
});

test('an invalid code is told, and leaves no invitation', async () => {
  openApp();
  act(() => follow('wrong'));
  await screen.findByText('no code for nobody');
  expect(shownDialogs.map(({ title }) => title)).toEqual(['Sorry, that invitation code is not valid or has expired.']);
});

test('a late answer does not join the code of a later link', async () => {
  openApp();
  cloud.mode('slow', { match: 'invite-validations', times: 1, delay: 300 });
  act(() => follow('wrong'));
  await waitFor(() => expect(cloud.requests('invite-validations')).toHaveLength(1));
  act(() => follow(invitation.code));
  await screen.findByText(`${invitation.code} for ${invitation.email}`);
  await act(() => new Promise((resolve) => setTimeout(resolve, 400)));
  screen.getByText(`${invitation.code} for ${invitation.email}`);
  expect(shownDialogs).toEqual([]);
});

test('the invited user is led to the enrollment', async () => {
  openApp(invitation.email);
  act(() => follow(invitation.code));
  await screen.findByText('Enrollment');
  expect(logOut).not.toHaveBeenCalled();
});

test('somebody else is signed out, once the app is in front', async () => {
  openApp('somebody.else@example.org');
  goToBackground();
  act(() => follow(invitation.code));
  await screen.findByText(`${invitation.code} for ${invitation.email}`);
  expect(logOut).not.toHaveBeenCalled();
  act(returnToForeground);
  await waitFor(() => expect(logOut).toHaveBeenCalledTimes(1));
  expect(shownDialogs.map(({ title }) => title)).toEqual(['New user invite detected']);
  screen.getByText(`${invitation.code} for ${invitation.email}`);
});
