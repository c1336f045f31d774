import { useMemo } from 'react';
import { leadingDebounce } from '@/common/helpers/debounce';
import { Analytics } from '@/core/analytics';
import { getAuthUserId } from '@/core/store';
import { jumpToAction } from './actions';
import { hasRoute } from './hasRoute';
import type { NavigatorParams } from './routeTypes';
import { type ScreenNavigation, useScreenNavigation } from './screenProps';

export const profileRouteName = 'user/profile';

export type ProfileParams = {
  profileUserId?: string;
  readOnly?: boolean;
  ignoreFasting?: boolean;
  userName?: string;
};

/** Other users' profiles are read-only by default. */
export const profileRoute = (params: ProfileParams) =>
  [profileRouteName, { readOnly: params.profileUserId !== getAuthUserId(), ...params }] as const;

type Navigation = Pick<ScreenNavigation, 'dispatch' | 'getState' | 'getParent'>;
type TabParams = Omit<ProfileParams, 'profileUserId' | 'readOnly'>;

/**
 * Opens a profile in the tab where it belongs: the user's own has a tab, and other users' open in the Circles tab.
 * Undefined in an app without these tabs.
 */
export const openProfileFrom = (navigation: Navigation) =>
  hasRoute(navigation, 'Circles')
    ? (profileUserId: string, params: TabParams) =>
        navigation.dispatch(
          profileUserId === getAuthUserId()
            ? jumpToAction('Profile', { screen: profileRouteName })
            : jumpToAction('Circles', {
                screen: profileRouteName,
                initial: false,
                params: { profileUserId, readOnly: true, ...params },
              }),
        )
    : undefined;

type AnalyticsEvent = Parameters<typeof Analytics.track>[0];

/** The press handler of a person. Undefined if this app shows no profiles. */
export function useProfileRoute(
  profileUserId: string,
  ignoreFasting?: boolean,
  analyticsEvent?: AnalyticsEvent,
  userName?: string,
) {
  const navigation = useScreenNavigation();
  return useMemo(() => {
    const open = openProfileFrom(navigation);
    if (!open) return undefined;
    return leadingDebounce(() => {
      if (analyticsEvent) void Analytics.track(analyticsEvent);
      open(profileUserId, { ignoreFasting, userName });
    }, 300);
  }, [profileUserId, ignoreFasting, analyticsEvent, userName, navigation]);
}

type ProfileRoutes = {
  [profileRouteName]: ProfileParams | undefined;
  // These tabs exist only in other apps of the family. Here "Profile" is a screen of the home and settings stacks.
  Profile: NavigatorParams;
  Circles: NavigatorParams;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends ProfileRoutes {}
  }
}
