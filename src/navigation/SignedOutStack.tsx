import { createStackNavigator } from '@react-navigation/stack';
import { lazy, Suspense } from 'react';
import { landingRouteName, loginRouteName } from '@/auth/routes';
import LandingScreen from '@/auth/screens/LandingScreen';
import { ActivityIndicatorView } from '@/common/brand';
import { t } from '@/core/i18n';

const Stack = createStackNavigator();

const LoginScreen = lazy(() => import('@/auth/screens/LoginScreen'));

export function SignedOutStack() {
  return (
    <Stack.Navigator
      screenLayout={({ children }) => (
        <Suspense fallback={<ActivityIndicatorView message={t('#', { defaultValue: 'Loading' })} />}>
          {children}
        </Suspense>
      )}
    >
      <Stack.Group screenOptions={{ presentation: 'modal', headerShown: false }}>
        <Stack.Screen name={landingRouteName} component={LandingScreen} />
      </Stack.Group>
      <Stack.Screen name={loginRouteName} component={LoginScreen} initialParams={{}} />
    </Stack.Navigator>
  );
}
