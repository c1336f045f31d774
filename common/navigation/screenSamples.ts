import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType, PropsWithChildren } from 'react';
import type { RouteTuple } from './routeTypes';
import type { RouteMap } from './stack';

/** A stack of screens outside the app's navigators, for a test or for `/screens`. */
export type StackSetup = {
  routeMaps?: RouteMap[];
  /** The options that the screens' real navigator would give them. */
  screenOptions?: StackNavigationOptions;
  /** A provider that the screens need above their navigator. */
  wrapper?: ComponentType<PropsWithChildren>;
};

/** What a file `x.screens.ts` exports: the screens that `/screens` lists under "x", by title. */
export type ScreenSamples = Record<string, StackSetup & { route: RouteTuple | (() => Promise<RouteTuple>) }>;
