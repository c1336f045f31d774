import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { AppTile } from './home/useAppConfig';

export type AppTileParams = { appTile: AppTile };

/** The kit's own routes. A host that mounts its navigators needn't declare them. */
export type KitRoutes = {
  app: undefined;
  'screens/LoginScreen': undefined;
  HomeTab: undefined;
  Home: undefined;
  'tiles/AppTile': AppTileParams;
  SettingsTab: undefined;
  Settings: undefined;
  Profile: undefined;
  AccountSelection: undefined;
};

export const useKitNavigation = () => useNavigation<StackNavigationProp<KitRoutes>>();
