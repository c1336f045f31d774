import { DefaultTheme, type NavigationAction, NavigationContainer } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { Platform } from 'react-native';
import { navigationRef } from '@/auth';
import { useAppConfig } from '@/common/contexts';
import { connectBackButton } from '@/platform/device/backButton';
import { hideCoveredScreens } from '@/platform/views/coveredScreens';
import { isRightToLeft } from '@/platform/views/layoutDirection';

hideCoveredScreens();

/** On the web, give the headers the same font as all other text. */
const face = Platform.OS === 'web' && { fontFamily: 'System' };
const { regular, medium, bold, heavy } = DefaultTheme.fonts;
const fonts = {
  regular: { ...regular, ...face },
  medium: { ...medium, ...face },
  bold: { ...bold, ...face },
  heavy: { ...heavy, ...face },
};

/** Unless linking is turned off explicitly, a header's back button links to a URL with the previous screen's params. */
const noLinking = { enabled: false, prefixes: [] };

function goBack() {
  const canGoBack = navigationRef.isReady() && navigationRef.canGoBack();
  if (canGoBack) navigationRef.goBack();
  return canGoBack;
}

/**
 * Some routes are deliberately unhandled in this build, so users see nothing. Never log params: they may contain a
 * password.
 */
function warnInDevelopment({ type, payload }: NavigationAction) {
  if (!__DEV__) return;
  const target = payload && 'name' in payload ? ` to "${payload.name}"` : '';
  console.warn(`No navigator handled ${type}${target}. Is the screen in a stack that is mounted?`);
}

/**
 * There is no `linking` config and the state is never persisted, because some screens have passwords in their params.
 */
export function ThemedNavigationContainer({ children }: { children: ReactNode }) {
  useEffect(() => connectBackButton(goBack), []);
  const background = useAppConfig().brand.theme.colors?.background?.light ?? DefaultTheme.colors.background;
  return (
    <NavigationContainer
      ref={navigationRef}
      direction={isRightToLeft() ? 'rtl' : 'ltr'}
      theme={{ ...DefaultTheme, fonts, colors: { ...DefaultTheme.colors, background } }}
      onUnhandledAction={warnInDevelopment}
      linking={noLinking}
      documentTitle={{ enabled: false }}
    >
      {children}
    </NavigationContainer>
  );
}
