import type { PropsWithChildren } from 'react';
import { Stack } from '@/common/navigation';
import { t } from '@/core/i18n';
import { ActiveAccountContextProvider } from '../account/useActiveAccount';
import { LoginScreen } from '../sign-in/LoginScreen';
import { useAuth } from '../sign-in/useAuth';
import { ActivityIndicatorView } from '../ui/ActivityIndicatorView';
import { kitScreens } from './kitScreens';
import { TabNavigator } from './TabNavigator';

const LoggedInProviders = ({ children }: PropsWithChildren) => (
  <ActiveAccountContextProvider>{children}</ActiveAccountContextProvider>
);

/**
 * The sign-in screen, or the tabs of a signed-in user. There is no active project here, so the home screen is empty. A
 * host that wants app tiles mounts `TabNavigator` itself, in the providers of the account and the project.
 */
export function RootStack() {
  const { isLoggedIn, loading } = useAuth();
  // A token refresh also sets `loading`, and must not unmount the screens of a signed-in user.
  if (isLoggedIn)
    return (
      <LoggedInProviders>
        <Stack.Navigator>
          {kitScreens({ app: { screen: TabNavigator, navigationOptions: { headerShown: false } } })}
        </Stack.Navigator>
      </LoggedInProviders>
    );
  if (loading)
    return (
      <ActivityIndicatorView
        message={t('root-stack-waiting-for-auth', { defaultValue: 'Waiting for authorization' })}
      />
    );
  return <Stack.Navigator>{kitScreens({ 'screens/LoginScreen': { screen: LoginScreen } })}</Stack.Navigator>;
}
