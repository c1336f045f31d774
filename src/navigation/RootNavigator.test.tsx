import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { ConnectivityContext } from '@/common/contexts';
import { AuthorizerProvider } from '@/core/shared';
import { RootNavigator } from './RootNavigator';

test('when nobody can tell whether the session still holds, the user can ask again', async () => {
  let endTries = () => {};
  const resumeSession = jest.fn(
    () =>
      new Promise<void>((resolve) => {
        endTries = resolve;
      }),
  );
  render(
    <ConnectivityContext value={{ hasConnection: true }}>
      <AuthorizerProvider authorizer={{ resumeSession, bypassesSignIn: () => false } as never}>
        <NavigationContainer>
          <RootNavigator />
        </NavigationContainer>
      </AuthorizerProvider>
    </ConnectivityContext>,
  );
  screen.getByLabelText('Waiting for authorization');
  await act(async () => endTries());
  screen.getByText('Network Error');
  fireEvent.click(screen.getByRole('button', { name: 'Try Again' }));
  expect(resumeSession).toHaveBeenCalledTimes(2);
  screen.getByLabelText('Waiting for authorization');
});
