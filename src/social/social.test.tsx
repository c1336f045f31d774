/*
 * Tests the router that the app's start-up gives to the social screens, by calling its methods and
 * reading the route that results. Circle fetches the router with the hook and hands it over
 * through module variables, so openCircle has to run before a test uses it. Circle sits in a stack
 * inside the root stack while the target screens belong to the root, so the tests also cover
 * leaving a nested navigator. The avatar test needs none of this and renders on its own.
 */
import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { type SocialRouter, useSocialRouter } from '@/circles';
import { apiBaseURL, restApiClient } from '@/core/rest';
import { Avatar } from '@/social';
import { whatIsThisRouteName } from '@/src/routes';
import { startApp } from '../startApp';
import WhatIsThisScreen from './WhatIsThisScreen';
import { whatIsThisNavigationOptions } from './whatIsThisOptions';

const navigation = createNavigationContainerRef<ParamListBase>();
const Root = createStackNavigator();
const HomeStack = createStackNavigator();
const options = { animation: 'none' } as const;

/**
 * Gathers each distinct router that Circle has rendered with, to show that renders don't create
 * new ones.
 */
const routers = new Set<SocialRouter>();
let router: SocialRouter;
function Circle() {
  router = useSocialRouter();
  routers.add(router);
  return <Text>Circle</Text>;
}
const Other = () => <Text>Other</Text>;
const Home = () => (
  <HomeStack.Navigator screenOptions={options}>
    <HomeStack.Screen name="social/CircleDetails" component={Circle} />
  </HomeStack.Navigator>
);

// The app's own start-up runs once for all tests, so they meet the router and avatar that it
// installs.
beforeAll(startApp);

function openCircle() {
  render(
    <NavigationContainer ref={navigation} onUnhandledAction={() => undefined}>
      <Root.Navigator screenOptions={options}>
        <Root.Screen name="app" component={Home} />
        <Root.Screen name="social/PostDetails" component={Other} />
        <Root.Screen name="user/profile/image" component={Other} />
        <Root.Screen name={whatIsThisRouteName} component={WhatIsThisScreen} options={whatIsThisNavigationOptions} />
      </Root.Navigator>
    </NavigationContainer>,
  );
}
/**
 * Spreading gives an empty object when there is no current route, so a check then fails on the
 * missing name.
 */
const shown = () => ({ ...navigation.getCurrentRoute() });

test('posts and circles lead to screens wherever these are, and nowhere when there are none', () => {
  openCircle();
  act(() => router.routeToPostDetails({ postId: '1' }));
  // Goes to the same route as the line before. Going back further down shows that this added a
  // second screen and didn't replace the first.
  act(() => router.routeToPostDetails({ postId: '2' }));
  expect(shown()).toMatchObject({ name: 'social/PostDetails', params: { postId: '2' } });
  act(() => navigation.goBack());
  expect(shown()).toMatchObject({ params: { postId: '1' } });
  act(() => navigation.goBack());

  // No screen is registered for any of these, so the actions go unhandled and the circle stays in
  // view.
  act(() => {
    router.routeToUser({ user: { userId: 'ana', profile: null } });
    router.routeToCreateCircle();
    router.routeToMyCircles();
  });
  expect(shown()).toMatchObject({ name: 'social/CircleDetails' });
  // The set is never emptied, and another openCircle mounts a new navigator that may bring a new
  // router. The count of one is therefore only sure in the first test that renders Circle.
  expect(routers.size).toBe(1);
});

test('only our own server hears who looks at a picture', () => {
  openCircle();
  restApiClient._setAuthToken('token');
  // Opens the picture and returns the source that its screen received. Object() turns missing
  // params into an empty object, so the result is then undefined instead of an error.
  const sourceOf = (imageUrl: string) => {
    act(() => router.routeToZoomableFullscreenImage({ authorName: 'Ana', imageUrl }));
    return Object(shown().params).source;
  };
  expect(sourceOf(`${apiBaseURL}/a.png`).headers.Authorization).toBe('Bearer token');
  // The token is still set at this point, so the missing header is due to the foreign host.
  expect(sourceOf('https://elsewhere.example/a.png').headers).toBeUndefined();
  expect(sourceOf('')).toBeUndefined();
});

test('an explanation offers to learn more, and closes', () => {
  openCircle();
  const onClickLearnMore = jest.fn();
  act(() =>
    router.routeToWhatIsThis({
      topic: 'Challenges',
      explanation: 'Walk together',
      learnMore: { linkTitle: 'Curious?', linkText: 'Read on', onClickLearnMore },
    }),
  );
  screen.getByText('Walk together');
  fireEvent.click(screen.getByRole('button', { name: 'Read on' }));
  expect(onClickLearnMore).toHaveBeenCalled();
  // The explanation is still open after "Read on", because that press only calls the callback.
  // Closing it is a step of its own.
  fireEvent.click(screen.getByTestId('header-cancel-button'));
  expect(shown()).toMatchObject({ name: 'social/CircleDetails' });
});

test('people are drawn without their fasts', () => {
  const profile = { __typename: 'UserProfile', picture: null, name: null, givenName: null, familyName: null } as const;
  const user = { __typename: 'User', userId: 'ana', isBlocked: false, isBlocking: false, fast: null } as const;
  render(<Avatar user={{ ...user, profile: { ...profile, displayName: 'Ana Lind' } }} size={48} />);
  // Without a picture the avatar shows initials, here AL for Ana Lind.
  screen.getByText('AL');
  // SocialFastArcAvatar draws its ring for any user, even one whose fast is null. A missing ring
  // therefore shows that the plain avatar is the one installed.
  expect(screen.queryByTestId('fast-arc-ana')).toBeNull();
});
