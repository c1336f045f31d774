import { type ReactNode, useEffect } from 'react';
import { StatusBar } from 'react-native';
import { Feature, overrideFeature } from '@/core/features';
import { isLanguageRightToLeft } from '@/core/i18n';
import { LayoutDirection } from '@/platform/views/layoutDirection';
import { ToastHost } from '@/platform/views/toastHost';
import { FailedScreens } from './navigation/FailedScreens';
import { RootNavigator } from './navigation/RootNavigator';
import { RootProviders } from './providers/RootProviders';

const overrides = [
  [Feature.subscriptionCircles, false],
  [Feature.weeklyCircleWinnersPosts, false],
  [Feature.editPrivateMessage, true],
  [Feature.circleInvitationsV2, false],
] as const;

/** Tests and the development pages pass their own screens as `children`. */
export function AppRoot({ children = <RootNavigator /> }: { children?: ReactNode }) {
  useEffect(() => {
    // `overrideFeature` reports its own errors, and rendering doesn't need to wait for it.
    for (const [feature, value] of overrides) void overrideFeature(feature, value);
  }, []);
  return (
    <LayoutDirection direction={isLanguageRightToLeft() ? 'rtl' : 'ltr'}>
      {/* For screens that set none of their own. React Native's default is white icons. */}
      <StatusBar barStyle="dark-content" />
      <RootProviders>
        <FailedScreens>{children}</FailedScreens>
        <ToastHost />
      </RootProviders>
    </LayoutDirection>
  );
}
