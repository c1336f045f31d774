import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { AuthorizerProvider } from '@/core/shared';
import { AuthState, authSignOut, store } from '@/core/store';
import { receiveAddress } from '@/platform/device/links.fake';
import { AuthenticationError } from '@/platform/services/authentication';
import { shownDialogs } from '@/platform/views/dialogs.fake';
import { PendingInvitationContext } from '../invitations/PendingInvitationContext';
import { navigationRef } from '../onboarding/navigationRef';
import { OnboardingContextProvider } from '../onboarding/OnboardingContext';
import {
  ConfirmSignUpRoute,
  confirmSignUpRoute,
  forgotPasswordRoute,
  forgotPasswordRouteName,
  inviteCodeSignUpRoute,
  inviteCodeSignUpRouteName,
  loginRoute,
  loginRouteName,
  passwordResetRoute,
  passwordResetRouteName,
} from '../routes';
import { Authorizer } from '../session/authorizer';
import ConfirmSignUpScreen from './ConfirmSignUpScreen';
import ForgotPasswordScreen from './ForgotPasswordScreen';
import InviteCodeSignUpScreen from './InviteCodeSignUpScreen';
import { LoginScreen } from './LoginScreen';
import PasswordResetScreen from './PasswordResetScreen';

const Stack = createStackNavigator();
const password = 'Secret1!word';
const evcSignup = jest.fn();
let authorizer: Authorizer;

beforeEach(() => {
  authorizer = new Authorizer();
  shownDialogs.length = 0;
  store.dispatch(authSignOut());
});

function open([name, params]: readonly [string, object]) {
  render(
    <AuthorizerProvider authorizer={authorizer}>
      <OnboardingContextProvider>
        <PendingInvitationContext value={{ validatingEVC: false, clearPendingInvite() {}, evcSignup }}>
          <NavigationContainer ref={navigationRef} initialState={{ routes: [{ name, params }] }}>
            <Stack.Navigator screenOptions={{ animation: 'none' }}>
              <Stack.Screen name={loginRouteName} component={LoginScreen} />
              <Stack.Screen name={ConfirmSignUpRoute} component={ConfirmSignUpScreen} />
              <Stack.Screen name={forgotPasswordRouteName} component={ForgotPasswordScreen} />
              <Stack.Screen name={passwordResetRouteName} component={PasswordResetScreen} />
              <Stack.Screen name={inviteCodeSignUpRouteName} component={InviteCodeSignUpScreen} />
            </Stack.Navigator>
          </NavigationContainer>
        </PendingInvitationContext>
      </OnboardingContextProvider>
    </AuthorizerProvider>,
  );
}

const field = (label: string) => screen.getByLabelText<HTMLInputElement>(label);
const type = (label: string, value: string) => fireEvent.change(field(label), { target: { value } });

async function submit(label: string, value: string) {
  type(label, value);
  await act(async () => fireEvent.keyDown(field(label), { key: 'Enter' }));
}

test('the next attempt to sign in hides the banner, and one that leads nowhere frees the form', async () => {
  const signIn = jest
    .spyOn(authorizer, 'signIn')
    .mockRejectedValueOnce(new AuthenticationError('Incorrect username or password.', 'NotAuthorizedException'))
    .mockResolvedValue({ state: AuthState.SignedOut });
  open(loginRoute({ username: 'ana\t' }));
  await submit('Password', password);
  screen.getByText('Invalid Credentials');
  await submit('Password', password);
  expect(screen.queryByText('Invalid Credentials')).toBeNull();
  await submit('Password', password);
  expect(signIn.mock.calls).toEqual(Array(3).fill(['ana', password]));
  expect(shownDialogs).toEqual([]);
});

test('a wrong confirmation code can be reported from the second time on', async () => {
  jest
    .spyOn(authorizer, 'confirmSignUp')
    .mockRejectedValue(new AuthenticationError('Invalid verification code', 'CodeMismatchException'));
  open(confirmSignUpRoute({ username: 'ana', password, resendAutomatically: false, fromScreen: 'Login' }));
  for (const code of ['12345', '123456', '654321']) await submit('Confirmation Code', code);
  expect(shownDialogs.map(({ title, texts }) => [title, ...texts])).toEqual([
    ['Invalid Code', 'OK'],
    ['Invalid Code', 'Report', 'OK'],
  ]);
});

test('the confirmation screen sends the e-mail quietly, and its link signs in', async () => {
  jest.spyOn(authorizer, 'resendConfirmation').mockResolvedValue('ana@example.org');
  const confirmSignUp = jest.spyOn(authorizer, 'confirmSignUp').mockResolvedValue();
  const signIn = jest.spyOn(authorizer, 'signIn').mockResolvedValue({ state: AuthState.SignedIn });
  open(confirmSignUpRoute({ username: 'ana', password, resendAutomatically: true, fromScreen: 'Login' }));
  await screen.findByText('ana@example.org');
  await act(async () => receiveAddress('https://app.test/?confirm-signup&username=ana&code=654321'));
  expect(confirmSignUp).toHaveBeenCalledWith('ana', '654321');
  expect(signIn).toHaveBeenCalledWith('ana', password);
  expect(shownDialogs).toEqual([]);
});

test('a refused request for a reset code does not tell that there is no such account', async () => {
  jest.spyOn(authorizer, 'forgotPassword').mockRejectedValue(new AuthenticationError('No', 'UserNotFoundException'));
  open(forgotPasswordRoute());
  await submit('Username or Email', 'nobody');
  screen.getByText(/^If you have a valid account we have sent a password reset code by email/);
  expect(shownDialogs).toEqual([]);
});

test('the link of the e-mail fills in the reset code, also on the screen that waits for it', async () => {
  open(passwordResetRoute({ username: 'ana', type: 'email' }));
  type('Code', '1');
  await act(async () => receiveAddress('https://app.test/?forgot-password&username=ana&resetCode=654321'));
  await screen.findByText('Enter your new password in the form below.');
  expect(field('Code').value).toBe('654321');
});

test('a sign-up that is not confirmed is told, and the next attempt has another user name', async () => {
  evcSignup.mockResolvedValue({ userConfirmed: false });
  const invitation = { id: 'one', email: 'ida@example.org', account: 'lab', accountName: 'Lab' };
  open(inviteCodeSignUpRoute({ invitation, evc: 'CODE' }));
  for (const typed of ['', 'weak', password, password]) await submit('Password', typed);
  const names = evcSignup.mock.calls.map(([, , username]) => username);
  expect(names.join()).toMatch(/^[0-9a-f]{7},[0-9a-f]{7}$/);
  expect(names[0]).not.toBe(names[1]);
  expect(shownDialogs.at(-1)?.title).toBe('Error Confirming User Signup');
});
