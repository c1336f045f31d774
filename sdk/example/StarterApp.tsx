import { DefaultTheme, NavigationContainer, useNavigationContainerRef } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { starterKit } from '@/core/config/starterKit';
import { connectBackButton } from '@/platform/device/backButton';
import { hideCoveredScreens } from '@/platform/views/coveredScreens';
import { isRightToLeft, LayoutDirection } from '@/platform/views/layoutDirection';
import { ToastHost } from '@/platform/views/toastHost';
import {
  ActiveAccountContextProvider,
  ActiveProjectContextProvider,
  AuthContextProvider,
  BrandConfigProvider,
  defaultBaseURL,
  HttpClientContextProvider,
  NoInternetToastProvider,
  OAuthContextProvider,
  RootStack,
  TabNavigator,
  ThemeProvider,
  useAuth,
  useTheme,
} from '@/sdk';

hideCoveredScreens();

const { clientId, paths } = starterKit;

const authConfig = {
  clientId,
  redirectUri: defaultBaseURL + paths.signedIn,
  endpoints: {
    authorizationEndpoint: defaultBaseURL + paths.authorize,
    tokenEndpoint: defaultBaseURL + paths.token,
    revocationEndpoint: defaultBaseURL + paths.revoke,
  },
  usePKCE: true,
};

const brand = { styles: { Tile: { tileColor: { borderRadius: 12 } } } };

/** An app built from the starter kit, with everything that the kit leaves to its host. */
export const StarterApp = () => (
  <LayoutDirection>
    <SafeAreaProvider>
      <ThemeProvider>
        <BrandConfigProvider config={brand}>
          <NoInternetToastProvider>
            <AuthContextProvider>
              <OAuthContextProvider authConfig={authConfig}>
                <HttpClientContextProvider>
                  <StarterNavigation>
                    <Screens />
                  </StarterNavigation>
                </HttpClientContextProvider>
              </OAuthContextProvider>
            </AuthContextProvider>
          </NoInternetToastProvider>
        </BrandConfigProvider>
        <ToastHost />
      </ThemeProvider>
    </SafeAreaProvider>
  </LayoutDirection>
);

/** `RootStack` would show the tabs without a project, and so without tiles. */
const Screens = () =>
  useAuth().isLoggedIn ? (
    <ActiveAccountContextProvider>
      <ActiveProjectContextProvider>
        <TabNavigator />
      </ActiveProjectContextProvider>
    </ActiveAccountContextProvider>
  ) : (
    <RootStack />
  );

/** Otherwise a header's back button would link to a URL with the previous screen's parameters. */
const noLinking = { enabled: false, prefixes: [] };

function StarterNavigation({ children }: { children: ReactNode }) {
  const { colors, fonts } = useTheme();
  const face = { fontFamily: fonts.default.fontFamily };
  const navigation = useNavigationContainerRef();
  useEffect(
    () =>
      connectBackButton(() => {
        const canGoBack = navigation.isReady() && navigation.canGoBack();
        if (canGoBack) navigation.goBack();
        return canGoBack;
      }),
    [navigation],
  );
  return (
    <NavigationContainer
      ref={navigation}
      direction={isRightToLeft() ? 'rtl' : 'ltr'}
      linking={noLinking}
      documentTitle={{ enabled: false }}
      theme={{
        ...DefaultTheme,
        colors: {
          ...DefaultTheme.colors,
          primary: colors.primary,
          background: colors.background,
          card: colors.surface,
          text: colors.onSurface,
          border: colors.outlineVariant,
        },
        fonts: {
          regular: { ...face, fontWeight: '400' },
          medium: { ...face, fontWeight: '500' },
          bold: { ...face, fontWeight: '600' },
          heavy: { ...face, fontWeight: '700' },
        },
      }}
    >
      {children}
    </NavigationContainer>
  );
}
