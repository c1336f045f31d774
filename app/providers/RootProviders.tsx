/*
 * Wraps the app in its outer providers, with the Redux store outermost and the navigation
 * container innermost. The order carries dependencies: the connection provider reads the store,
 * and the navigation container takes its background from the app config, which the branding
 * provider supplies at this level. The component also creates the authorizer and connects it to
 * session refreshing.
 */
import { type ReactNode, useState } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { NotificationsManagerProvider } from '@/app/notifications/NotificationsManager';
import { RELEVANT_NOTIFICATION_TYPES } from '@/app/notifications/notificationTypes';
import {
  Authorizer,
  OnboardingContextProvider,
  PendingInvitationContextProvider,
  PreSignUpConsentProvider,
} from '@/auth';
import { IntlProvider } from '@/common/social-ui/intl';
import { ThemeContext } from '@/common/theme';
import { OvraTheme } from '@/common/theme/themes';
import { nativeAPIConfig } from '@/core/config';
import { AuthorizerProvider, setRefreshAuthHandler } from '@/core/session';
import { store } from '@/core/store';
import { EnvironmentProvider, type Target } from '@/experts/widget/client/environment';
import { KeyboardResize } from '@/platform/views/keyboardResize';
import { AuthContextProvider } from './AuthContextProvider';
import { BrandingProvider } from './BrandingProvider';
import { GraphQLClientProvider } from './GraphQLClientProvider';
import { HasConnectionProvider } from './HasConnectionProvider';
import { buildProviderPropsMap, ProvidersList } from './ProvidersList';
import { ThemedNavigationContainer } from './ThemedNavigationContainer';

/**
 * Chosen once, when the module loads, and passed to `EnvironmentProvider` as its target.
 */
const expertService = nativeAPIConfig.select<Target>({
  dev: 'norvale-dev',
  prod: 'connect-prod-us',
  feddev: 'norvale-dev-gov',
  fedprod: 'connect-fed-prod-us-gov',
});

/** Outermost first. Each can use the contexts listed before it. */
const providers = [
  buildProviderPropsMap(KeyboardResize, {}),
  // Without the metrics, nothing renders until the native side has reported them.
  buildProviderPropsMap(SafeAreaProvider, { initialMetrics: initialWindowMetrics }),
  buildProviderPropsMap(OnboardingContextProvider, {}),
  buildProviderPropsMap(ThemeContext.Provider, { value: OvraTheme }),
  buildProviderPropsMap(PreSignUpConsentProvider, {}),
  buildProviderPropsMap(IntlProvider, {}),
  buildProviderPropsMap(PendingInvitationContextProvider, {}),
  buildProviderPropsMap(EnvironmentProvider, { target: expertService }),
];

export function RootProviders({ children }: { children: ReactNode }) {
  // The initializer keeps one authorizer across renders. It registers the refresh handler during
  // the first render, before the children render. An effect would be too late for them, because
  // React runs the effects of children before those of their parent.
  const [authorizer] = useState(() => {
    const created = new Authorizer();
    // The function is handed over without its object, so `getSession` has to work without being
    // called as a method of `created`.
    setRefreshAuthHandler(created.getSession);
    return created;
  });
  // The entries of `providers` go between `AuthContextProvider` and the navigation container:
  // `KeyboardResize` comes directly inside the former, `EnvironmentProvider` directly around the
  // latter. The list is a module constant, so its component types and props stay the same between
  // renders.
  return (
    <Provider store={store}>
      <BrandingProvider>
        <HasConnectionProvider>
          <AuthorizerProvider authorizer={authorizer}>
            <GraphQLClientProvider>
              <NotificationsManagerProvider notificationTypes={RELEVANT_NOTIFICATION_TYPES}>
                <AuthContextProvider>
                  <ProvidersList providers={providers}>
                    <ThemedNavigationContainer>{children}</ThemedNavigationContainer>
                  </ProvidersList>
                </AuthContextProvider>
              </NotificationsManagerProvider>
            </GraphQLClientProvider>
          </AuthorizerProvider>
        </HasConnectionProvider>
      </BrandingProvider>
    </Provider>
  );
}
