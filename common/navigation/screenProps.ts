import { type ParamListBase, useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { Routes } from './routeTypes';

type TakesRoute = 'navigate' | 'push' | 'replace' | 'popTo' | 'preload';

/**
 * Checks the routes that a screen navigates to. The navigator's state stays untyped, so that every stack can have the
 * screen.
 */
export type ScreenNavigation<Params extends object = object> = Omit<
  StackNavigationProp<ParamListBase>,
  TakesRoute | 'setParams'
> &
  Pick<StackNavigationProp<Routes>, TakesRoute> & { setParams(params: Partial<Params>): void };

/** Any parameter can be missing: web pages open screens by name, with whatever parameters they like. */
export type ScreenProps<Params extends object = object> = {
  navigation: ScreenNavigation<Params>;
  route: { key: string; name: string; params?: Partial<Params> };
};

export const useScreenNavigation = <Params extends object = object>() => useNavigation<ScreenNavigation<Params>>();
