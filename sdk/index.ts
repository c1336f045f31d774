export { useCurrentAppState } from '@/core/shared';
export { BrandConfigProvider } from './components/BrandConfigProvider';
export { createStyles } from './components/createStyles';
export { OAuthLoginButton, OAuthLogoutButton } from './components/OAuthButtons';
export { ThemeProvider } from './components/ThemeProvider';
export { spaceBetweenTiles, Tile, tileWidth } from './components/Tile';
export { NoInternetToastContext, NoInternetToastProvider } from './hooks/NoInternetToastProvider';
export { useAccounts } from './hooks/useAccounts';
export { ActiveAccountContextProvider, useActiveAccount } from './hooks/useActiveAccount';
export { ActiveProjectContextProvider, useActiveProject } from './hooks/useActiveProject';
export { useAppConfig } from './hooks/useAppConfig';
export { AuthContextProvider, shouldAttemptTokenRefresh, useAuth } from './hooks/useAuth';
export {
  defaultBaseURL,
  defaultHeaders,
  defaultHttpInstance,
  HttpClientContextProvider,
  useHttpClient,
} from './hooks/useHttpClient';
export { useMe } from './hooks/useMe';
export { OAuthContextProvider, useOAuthFlow } from './hooks/useOAuthFlow';
export { useStyles } from './hooks/useStyles';
export { useSubjectProjects } from './hooks/useSubjectProjects';
export { useTheme } from './hooks/useTheme';
export { useUser } from './hooks/useUser';
export { HomeStack } from './navigators/HomeStack';
export { RootStack } from './navigators/RootStack';
export { SettingsStack } from './navigators/SettingsStack';
export { TabNavigator } from './navigators/TabNavigator';
export { AccountSelectionScreen } from './screens/AccountSelectionScreen';
export { HomeScreen } from './screens/HomeScreen';
export { LoginScreen } from './screens/LoginScreen';
export { ProfileScreen } from './screens/ProfileScreen';
export { SettingsScreen } from './screens/SettingsScreen';
