import { StackActions, TabActions } from '@react-navigation/native';
import type { RouteName, RouteTuple } from './routeTypes';
import type { ScreenNavigation } from './screenProps';

// Typed for the app's routes. React Navigation's own action creators accept any name and any parameters.

/** For `dispatch`, where the navigation object may have no `push`: above the navigators, or in a tab. */
export const pushAction = (...[name, params]: RouteTuple) => StackActions.push(name, params);

/** Goes back to the route's latest screen, or puts the route in place of the current screen if the stack lacks it. */
export const popToAction = (...[name, params]: RouteTuple) => StackActions.popTo(name, params);

/** Only for parameters that come from a link or a web page. */
export const uncheckedPushAction = (name: RouteName, params: object) => StackActions.push(name, params);

export const jumpToAction = (...[name, params]: RouteTuple) => TabActions.jumpTo(name, params);

/**
 * Closes this screen, even if another one has been pushed on top of it since. With a `count`, it also closes the
 * screens right beneath.
 */
export const closeScreen = (
  navigation: Pick<ScreenNavigation, 'dispatch' | 'getState'>,
  { key }: { key: string },
  count = 1,
) => navigation.dispatch({ ...StackActions.pop(count), source: key, target: navigation.getState().key });
