export { closeScreen, jumpToAction, popToAction, pushAction, uncheckedPushAction } from './actions';
export { BackButton } from './BackButton';
export { lazyPart, lazyScreen } from './lazy';
export { profileRoute, profileRouteName, profileTabAction, useProfileRoute } from './profileRoute';
export type { NavigatorParams, NoParams, RouteName, Routes, RouteTuple } from './routeTypes';
export { type ScreenNavigation, type ScreenProps, useScreenNavigation } from './screenProps';
export type { ScreenSamples, StackSetup } from './screenSamples';
export { createStackBuilder, type RouteMap, Stack, stackScreens } from './stack';
export { defaultNavOptions } from './stackOptions';
