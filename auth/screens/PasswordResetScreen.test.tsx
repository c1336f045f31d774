/*
 * Checks that a reset link which arrives while the reset screen is open puts its code into the
 * form. The screen is mounted with a real navigation container, the onboarding provider and an
 * authorizer, and the link is delivered through a fake.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { AuthorizerProvider } from '@/core/shared';
import { authSignOut, store } from '@/core/store';
import { receiveAddress } from '@/platform/links.fake';
import { navigationRef } from '../onboarding/navigationRef';
import { OnboardingContextProvider } from '../onboarding/OnboardingContext';
import { passwordResetRoute } from '../routes';
import { Authorizer } from '../session/authorizer';
import PasswordResetScreen from './PasswordResetScreen';

const Stack = createStackNavigator();

test('the link of the e-mail fills in the code, also on the screen that waits for it', async () => {
  store.dispatch(authSignOut());
  const [name, params] = passwordResetRoute({ username: 'ana', type: 'email' });
  render(
    <AuthorizerProvider authorizer={new Authorizer()}>
      <OnboardingContextProvider>
        <NavigationContainer ref={navigationRef}>
          <Stack.Navigator>
            <Stack.Screen name={name} component={PasswordResetScreen} initialParams={params} />
          </Stack.Navigator>
        </NavigationContainer>
      </OnboardingContextProvider>
    </AuthorizerProvider>,
  );
  // Looks the field up on each call, because the remount replaces the input and a stored element
  // would be the detached one.
  const code = () => screen.getByLabelText<HTMLInputElement>('Code');
  // Typed input shows that the link's code replaces what is there, not merely fills an empty
  // field.
  fireEvent.change(code(), { target: { value: '1' } });
  await act(async () => receiveAddress('https://app.test/?forgot-password&username=ana&resetCode=654321'));
  await screen.findByText('Enter your new password in the form below.');
  expect(code().value).toBe('654321');
});
