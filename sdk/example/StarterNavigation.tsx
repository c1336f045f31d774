import { createNavigationContainerRef, DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { adaptNavigationTheme } from 'react-native-paper';
import { connectBackButton } from '@/platform/device/backButton';
import { hideCoveredScreens } from '@/platform/views/coveredScreens';
import { useTheme } from '@/sdk';

hideCoveredScreens();

const navigation = createNavigationContainerRef();

function goBack() {
  const canGoBack = navigation.isReady() && navigation.canGoBack();
  if (canGoBack) navigation.goBack();
  return canGoBack;
}

/** Otherwise a header's back button would link to a URL with the previous screen's parameters. */
const noLinking = { enabled: false, prefixes: [] };

/** The navigation container that the kit's navigators need, in the colours and fonts of the kit's theme. */
export function StarterNavigation({ children }: { children: ReactNode }) {
  const theme = useTheme();
  const { LightTheme } = adaptNavigationTheme({ reactNavigationLight: DefaultTheme, materialLight: theme });
  const colors = { ...LightTheme.colors, card: theme.colors.surface, border: theme.colors.outlineVariant };
  useEffect(() => connectBackButton(goBack), []);
  return (
    <NavigationContainer
      ref={navigation}
      // `LightTheme` has fonts too, but its type lacks them.
      theme={{ ...DefaultTheme, ...LightTheme, colors }}
      linking={noLinking}
      documentTitle={{ enabled: false }}
    >
      {children}
    </NavigationContainer>
  );
}
