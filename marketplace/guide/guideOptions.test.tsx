import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { fireEvent, render, screen } from '@testing-library/react';
import { requireConsentRouteName } from '@/auth';
import { onboardingGuideRouteName, surveyRouteName } from '../routes';
import { guideNavigationOptions } from './guideOptions';

const Stack = createStackNavigator();
const Empty = () => null;

test.each([
  [surveyRouteName, ['app']],
  [requireConsentRouteName, ['app', requireConsentRouteName]],
])('"Done" on a guide that lies over "%s" leaves %j', (below, left) => {
  const navigation = createNavigationContainerRef<ParamListBase>();
  const routes = ['app', below, onboardingGuideRouteName].map((name) => ({ name }));
  render(
    <NavigationContainer ref={navigation} initialState={{ routes }}>
      <Stack.Navigator screenOptions={{ animation: 'none' }}>
        <Stack.Screen name="app" component={Empty} />
        <Stack.Screen name={below} component={Empty} />
        <Stack.Screen name={onboardingGuideRouteName} component={Empty} options={guideNavigationOptions} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  fireEvent.click(screen.getByRole('button', { name: 'Dismiss Guide' }));
  expect(navigation.getRootState()?.routes.map(({ name }) => name)).toEqual(left);
});
