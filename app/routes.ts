/*
 * Merges these routes into React Navigation's global parameter list, so that useNavigation()
 * without type arguments checks route names and parameters.
 */
import type { WhatIsThisParams } from '@/circles';
import type { NavigatorParams, NoParams } from '@/common/navigation';

export const whatIsThisRouteName = 'whatisthis';
/**
 * The const assertion keeps the literal name in a tuple that can be spread into navigate.
 */
export const whatIsThisScreenRoute = (params: WhatIsThisParams) => [whatIsThisRouteName, params] as const;

type AppRoutes = {
  HomeTab: NavigatorParams;
  NotificationsTab: NavigatorParams;
  SettingsTab: NavigatorParams;
  Notifications: NoParams;
  Settings: NoParams;
  AccountSelection: NoParams;
  [whatIsThisRouteName]: WhatIsThisParams;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends AppRoutes {}
  }
}
