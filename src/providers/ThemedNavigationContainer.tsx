import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { navigationRef } from '@/auth/onboarding/navigationRef';
import { useAppConfig } from '@/common/contexts';

/**
 * No part of an address is mapped to a screen, and the state is never stored: passwords travel in the parameters of
 * some screens. A push to a screen that isn't there does nothing.
 */
export function ThemedNavigationContainer({ children }: { children: ReactNode }) {
  const background = useAppConfig().brand.theme.colors?.background?.light ?? DefaultTheme.colors.background;
  return (
    <NavigationContainer
      ref={navigationRef}
      theme={{ ...DefaultTheme, colors: { ...DefaultTheme.colors, background } }}
      onUnhandledAction={() => undefined}
      documentTitle={{ enabled: false }}
    >
      {children}
    </NavigationContainer>
  );
}
