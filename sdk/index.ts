export { useCurrentAppState } from '@/common/helpers';
export { AccountSelectionScreen } from './account/AccountSelectionScreen';
export { useAccounts } from './account/useAccounts';
export { ActiveAccountContextProvider, useActiveAccount } from './account/useActiveAccount';
export { ActiveProjectContextProvider, useActiveProject } from './account/useActiveProject';
export { useMe } from './account/useMe';
export { useSubjectProjects } from './account/useSubjectProjects';
export {
  defaultBaseURL,
  defaultHeaders,
  defaultHttpInstance,
  HttpClientContextProvider,
  useHttpClient,
} from './api/useHttpClient';
export { HomeScreen } from './home/HomeScreen';
export { spaceBetweenTiles, Tile, tileWidth } from './home/Tile';
export { useAppConfig } from './home/useAppConfig';
export { HomeStack } from './navigators/HomeStack';
export { RootStack } from './navigators/RootStack';
export { SettingsStack } from './navigators/SettingsStack';
export { TabNavigator } from './navigators/TabNavigator';
export { ProfileScreen } from './settings/ProfileScreen';
export { SettingsScreen } from './settings/SettingsScreen';
export { useUser } from './settings/useUser';
export { shouldAttemptTokenRefresh } from './sign-in/authSession';
export { LoginScreen } from './sign-in/LoginScreen';
export { OAuthLoginButton, OAuthLogoutButton } from './sign-in/OAuthButtons';
export { AuthContextProvider, useAuth } from './sign-in/useAuth';
export { OAuthContextProvider, useOAuthFlow } from './sign-in/useOAuthFlow';
export { NoInternetToastContext, NoInternetToastProvider } from './ui/NoInternetToastProvider';
export { BrandConfigProvider, createStyles, useStyles } from './ui/styles';
export { ThemeProvider, useTheme } from './ui/ThemeProvider';
