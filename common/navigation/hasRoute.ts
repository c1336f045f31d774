import { type NavigationState, type PartialState, useNavigation } from '@react-navigation/native';
import type { RouteName } from './routeTypes';
import type { ScreenNavigation } from './screenProps';

type Navigator = Pick<ScreenNavigation, 'getState' | 'getParent'>;
type State = NavigationState | PartialState<NavigationState>;

const isIn = (state: State | undefined, name: RouteName): boolean =>
  state !== undefined && (state.routeNames?.includes(name) || state.routes.some((route) => isIn(route.state, name)));

/**
 * Whether this app has the route: the apps of the family share their features, but not all screens. Give a control that
 * leads to a missing one no `onPress`, and it renders as plain content. The screens of a tab count once the tab has been
 * opened, so ask for the tab's own name.
 */
export function hasRoute(navigator: Navigator, name: RouteName): boolean {
  const parent: Navigator | undefined = navigator.getParent();
  return isIn(navigator.getState(), name) || (parent !== undefined && hasRoute(parent, name));
}

export const useHasRoute = (name: RouteName) => hasRoute(useNavigation(), name);
