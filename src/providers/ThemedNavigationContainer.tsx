import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Platform } from 'react-native';
import { navigationRef } from '@/auth';
import { useAppConfig } from '@/common/contexts';
import { hideCoveredScreens } from '@/platform/views/coveredScreens';
import { isRightToLeft } from '@/platform/views/layoutDirection';

hideCoveredScreens();

/** In a browser the headers take the same face as all other text. */
const face = Platform.OS === 'web' && { fontFamily: 'System' };
const { regular, medium, bold, heavy } = DefaultTheme.fonts;
const fonts = {
  regular: { ...regular, ...face },
  medium: { ...medium, ...face },
  bold: { ...bold, ...face },
  heavy: { ...heavy, ...face },
};

/**
 * No part of an address is mapped to a screen, and the state is never stored: passwords travel in the parameters of
 * some screens. A push to a screen that isn't there does nothing.
 */
export function ThemedNavigationContainer({ children }: { children: ReactNode }) {
  const background = useAppConfig().brand.theme.colors?.background?.light ?? DefaultTheme.colors.background;
  return (
    <NavigationContainer
      ref={navigationRef}
      direction={isRightToLeft() ? 'rtl' : 'ltr'}
      theme={{ ...DefaultTheme, fonts, colors: { ...DefaultTheme.colors, background } }}
      onUnhandledAction={() => undefined}
      documentTitle={{ enabled: false }}
    >
      {children}
    </NavigationContainer>
  );
}
