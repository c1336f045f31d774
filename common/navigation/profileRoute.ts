import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { leadingDebounce } from '@/common/helpers/debounce';
import { Analytics } from '@/core/analytics';
import { getAuthUserId } from '@/core/store';
import { jumpToAction } from './actions';
import type { NavigatorParams } from './routeTypes';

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

/** The user's own profile has its own tab. Other users' profiles open in the Circles tab. */
export const profileTabAction = (profileUserId: string, params: Omit<ProfileParams, 'profileUserId' | 'readOnly'>) =>
  profileUserId === getAuthUserId()
    ? jumpToAction('Profile', { screen: profileRouteName })
    : jumpToAction('Circles', {
        screen: profileRouteName,
        initial: false,
        params: { profileUserId, readOnly: true, ...params },
      });

type AnalyticsEvent = Parameters<typeof Analytics.track>[0];

/** Opens a profile in the tab where it belongs. */
export function useProfileRoute(
  profileUserId: string,
  ignoreFasting?: boolean,
  analyticsEvent?: AnalyticsEvent,
  userName?: string,
) {
  const navigation = useNavigation();
  return useMemo(
    () =>
      leadingDebounce(() => {
        if (analyticsEvent) void Analytics.track(analyticsEvent);
        navigation.dispatch(profileTabAction(profileUserId, { ignoreFasting, userName }));
      }, 300),
    [profileUserId, ignoreFasting, analyticsEvent, userName, navigation],
  );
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
