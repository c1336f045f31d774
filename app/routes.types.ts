import { useNavigation } from '@react-navigation/native';
import { navigationRef } from '@/auth';
import { pushAction, type RouteMap, type ScreenProps, stackScreens } from '@/common/navigation';
import { type PostDetailsParams, postDetailsRoute } from '@/social/routes';
import { HomeRouteMap } from './routeMaps';

/** Never runs. The type check fails as soon as one of these mistakes compiles. */
export function useRouteMistakes({ navigation, route }: ScreenProps<PostDetailsParams>) {
  const { navigate } = useNavigation();
  navigate(...postDetailsRoute({ postId: '7' }));
  // @ts-expect-error: a wrong name
  navigate('social/PostDetials', { postId: '7' });
  // @ts-expect-error: a wrong parameter
  navigation.push('social/PostDetails', { postid: 7 });
  // @ts-expect-error: a missing parameter
  navigation.replace('social/PostDetails');
  // @ts-expect-error: a parameter of the wrong type
  navigationRef.navigate('social/PostDetails', { postId: 7 });
  // @ts-expect-error: a parameter for a route that takes none
  navigation.dispatch(pushAction('Settings', { postId: '7' }));
  // @ts-expect-error: a wrong name within a tab
  navigate('HomeTab', { screen: 'tiles/Todya', params: { app: 'today' } });
  // @ts-expect-error: a parameter of another screen
  navigation.setParams({ circleId: route.params?.postId });

  const screen = (_: ScreenProps<PostDetailsParams>) => null;
  // @ts-expect-error: a wrong name in a route map
  stackScreens({ 'social/PostDetials': { screen } } satisfies RouteMap);
  // @ts-expect-error: a screen under a route with other parameters
  stackScreens({ 'social/DocumentView': { screen } } satisfies RouteMap);
  // @ts-expect-error: a screen that the map doesn't have
  stackScreens(HomeRouteMap, ['Settings']);
}
