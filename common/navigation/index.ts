export { jumpToAction, pushAction, uncheckedPushAction } from './actions';
export { BackButton } from './BackButton';
export { closeScreen } from './closeScreen';
export { lazyPart, lazyScreen } from './lazy';
export { type ProfileParams, profileRoute, profileRouteName, profileTabAction, useProfileRoute } from './profileRoute';
export type { NavigatorParams, NoParams, RouteName, Routes, RouteTuple } from './routeTypes';
export { type ScreenNavigation, type ScreenProps, useScreenNavigation } from './screenProps';
export { createStackBuilder, type RouteMap, Stack, stackScreens } from './stack';
export { defaultNavOptions } from './stackOptions';
