import { createStackNavigator } from '@react-navigation/stack';
import { SignedInProviders } from '@/src/providers/SignedInProviders';
import { AppTabs } from './AppTabs';

const Stack = createStackNavigator();

export default function SignedInApp() {
  return (
    <SignedInProviders>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="app" component={AppTabs} />
      </Stack.Navigator>
    </SignedInProviders>
  );
}
