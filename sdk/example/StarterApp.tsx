import { View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { LayoutDirection } from '@/platform/views/layoutDirection';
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
} from '@/sdk';
import { StarterNavigation } from './StarterNavigation';

/** This app's OAuth client, as it is registered on the local server. */
export const authConfig = {
  clientId: 'starter-kit',
  redirectUri: `${defaultBaseURL}/hosted/starter-kit/signed-in`,
  endpoints: {
    authorizationEndpoint: `${defaultBaseURL}/hosted/starter-kit/authorize`,
    tokenEndpoint: `${defaultBaseURL}/hosted/starter-kit/token`,
    revocationEndpoint: `${defaultBaseURL}/hosted/oauth2/revoke`,
  },
  usePKCE: true,
};

const brand = { styles: { Tile: { tileColor: { borderRadius: 12 } } } };

/** A research app that is built from the starter kit, with everything that the kit leaves to its host. */
export const StarterApp = () => (
  <LayoutDirection direction="ltr">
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
const Screens = () => (
  <View role="main" style={{ flex: 1 }}>
    {useAuth().isLoggedIn ? (
      <ActiveAccountContextProvider>
        <ActiveProjectContextProvider>
          <TabNavigator />
        </ActiveProjectContextProvider>
      </ActiveAccountContextProvider>
    ) : (
      <RootStack />
    )}
  </View>
);
