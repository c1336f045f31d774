/*
 * Tests the app's social router and avatar in navigators put together for each case. The `Circle`
 * component renders nothing but stores the router it gets from the library's hook in `router`; the
 * tests call that router directly and then read the focused route. A test therefore has to open a
 * navigator containing `Circle` before it uses `router`.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { act, fireEvent, screen } from '@testing-library/react';
import { type SocialRouter, useSocialRouter } from '@/circles';
import { Stack, stackScreens } from '@/common/navigation';
import { Avatar } from '@/common/social-ui';
import { apiBaseURL, restApiClient } from '@/core/rest';
import { emptyScreens, navigation, openComponent } from '@/testing';
import { WhatIsThisScreenRouteMap } from '../routeMaps';

const Tab = createBottomTabNavigator();
const Profiles = () => <Stack.Navigator>{stackScreens(emptyScreens('user/profile'))}</Stack.Navigator>;

/**
 * A set ignores a router it already holds, so its size tells whether rendering `Circle` again
 * produced a new one.
 */
const routers = new Set<SocialRouter>();
let router: SocialRouter;
function Circle() {
  router = useSocialRouter();
  routers.add(router);
  return null;
}

/** The circle is in its own stack, nested in the one that has the other screens. */
const openCircle = () =>
  openComponent(<Stack.Navigator>{stackScreens({ 'social/CircleDetails': { screen: Circle } })}</Stack.Navigator>, {
    routeMaps: [WhatIsThisScreenRouteMap, emptyScreens('social/PostDetails', 'user/profile/image')],
  });
const shown = () => navigation.getCurrentRoute();

test('post and circle routes open in any navigator, and do nothing if none has them', async () => {
  await openCircle();
  act(() => router.routeToPostDetails({ postId: '1' }));
  // Opened while another post is on top: it has to be stacked rather than replace the first, which
  // the steps back confirm.
  act(() => router.routeToPostDetails({ postId: '2' }));
  expect(shown()).toMatchObject({ name: 'social/PostDetails', params: { postId: '2' } });
  act(() => navigation.goBack());
  expect(shown()).toMatchObject({ params: { postId: '1' } });
  act(() => navigation.goBack());

  // `openCircle` registers `user/profile/image` but not `user/profile`, so a person can't be
  // opened and the router leaves the entry undefined.
  expect(router.routeToUser).toBeUndefined();
  jest.spyOn(console, 'warn').mockImplementation();
  act(() => {
    router.routeToCreateCircle();
    router.routeToMyCircles();
  });
  expect(shown()).toMatchObject({ name: 'social/CircleDetails' });
  // The set is filled by the whole file, so this count relies on the test running before the
  // others that render `Circle`.
  expect(routers.size).toBe(1);
});

test('people open in the tab for circles, which not every app has', async () => {
  await openComponent(
    <Tab.Navigator>
      <Tab.Screen name="Home" component={Circle} />
      <Tab.Screen name="Circles" component={Profiles} />
    </Tab.Navigator>,
  );
  act(() => router.routeToUser?.({ user: { userId: 'ana', profile: null } }));
  expect(shown()).toMatchObject({ name: 'user/profile', params: { profileUserId: 'ana', readOnly: true } });
});

test('images are requested with auth headers only from our own server', async () => {
  await openCircle();
  const token = await restApiClient._getAuthToken();
  // Opens the image screen and returns the source from its params. `Object` turns missing params
  // into an empty object, so that reading `source` gives undefined instead of throwing.
  const sourceOf = (imageUrl: string) => {
    act(() => router.routeToZoomableFullscreenImage({ authorName: 'Ana', imageUrl }));
    return Object(shown()?.params).source;
  };
  expect(sourceOf(`${apiBaseURL}/a.png`).headers.Authorization).toBe(`Bearer ${token}`);
  expect(sourceOf('https://elsewhere.example/a.png').headers).toBeUndefined();
  expect(sourceOf('')).toBeUndefined();
});

test('an explanation offers to learn more, and closes', async () => {
  await openCircle();
  const onClickLearnMore = jest.fn();
  act(() =>
    router.routeToWhatIsThis({
      topic: 'Challenges',
      explanation: 'Walk together',
      learnMore: { linkTitle: 'Curious?', linkText: 'Read on', onClickLearnMore },
    }),
  );
  await screen.findByText('Walk together');
  fireEvent.click(screen.getByRole('button', { name: 'Read on' }));
  expect(onClickLearnMore).toHaveBeenCalled();
  // The params have no `closePressed`, so the header's button falls back to popping the screen,
  // which uncovers the circle again.
  fireEvent.click(screen.getByTestId('header-cancel-button'));
  expect(shown()).toMatchObject({ name: 'social/CircleDetails' });
});

test('avatars are rendered without fasts', async () => {
  const profile = { __typename: 'UserProfile', picture: null, name: null, givenName: null, familyName: null } as const;
  const user = { __typename: 'User', userId: 'ana', isBlocked: false, isBlocking: false, fast: null } as const;
  await openComponent(<Avatar user={{ ...user, profile: { ...profile, displayName: 'Ana Lind' } }} size={48} />);
  // With no picture, the avatar shows initials, here from the display name: `Ana Lind` gives `AL`.
  screen.getByText('AL');
  expect(screen.queryByTestId('fast-arc-ana')).toBeNull();
});
