// The import rules between layers. `npm run check` enforces them through tools/checkImports.ts.

type Layer = { folder: string; isFeature?: boolean; entries?: string[]; standsAlone?: boolean; openedBy?: string };

/**
 * The app's top-level folders, lowest first: each may import those listed before it.
 *
 * Outsiders import a feature only through its `index`, `routes` or `routeMaps`. `entries` names further files, for
 * light code that the start needs without the rest of the feature. `routes` may also be imported against the order.
 */
export const layers: Layer[] = [
  { folder: 'assets' },
  { folder: 'platform' },
  { folder: 'translations' },
  { folder: 'core' },
  { folder: 'graphql' },
  { folder: 'common' },
  { folder: 'auth', isFeature: true },
  { folder: 'wearables', isFeature: true },
  { folder: 'track-tile', isFeature: true },
  { folder: 'experts', isFeature: true, entries: ['widget/client/environment', 'host/useCurrentUser'] },
  { folder: 'circles', isFeature: true },
  { folder: 'social', isFeature: true },
  {
    folder: 'health',
    isFeature: true,
    entries: [
      'local-cache/initializeCachedQuery',
      'local-cache/useLocalCache',
      'pending/MutationResponseCacheContainer',
    ],
  },
  { folder: 'marketplace', isFeature: true },
  { folder: 'pillars', isFeature: true, entries: ['catalogues'] },
  // The starter kit imports no feature, and this app only opens its example, in development.
  { folder: 'sdk', standsAlone: true, openedBy: 'app/main.ts' },
  { folder: 'app' },
];

/** Not part of the app: these may import anything, and only tests import them. */
export const tooling = ['cloud', 'e2e', 'scripts', 'testing', 'tools'];

/** Packages with native code, which only `platform/` imports. The exceptions work alike on every platform. */
export const nativePackages = /^(@?expo|@react-native|@stripe|react-native-(?!paper$|svg$|safe-area-context$))/;

/** Exports of React Native that work differently in a browser or not at all, and what to use instead. */
export const platformExports: Record<string, string> = {
  Alert: '@/platform/views/dialogs',
  AppState: '@/platform/device/appState',
  BackHandler: '@/platform/device/backButton',
  Clipboard: '@/platform/device/clipboard',
  I18nManager: '@/platform/views/layoutDirection',
  Linking: '@/platform/device/links',
  NativeEventEmitter: 'a module in platform/',
  NativeModules: 'a module in platform/',
  PermissionsAndroid: 'a module in platform/',
  Pressable: '@/platform/views/touchable',
  RefreshControl: '@/platform/views/refreshControl',
  Share: '@/platform/device/share',
  ToastAndroid: '@/common/toast',
  TouchableOpacity: '@/platform/views/touchable',
  Vibration: '@/platform/device/haptics',
};

/** Exports that only `common/navigation/` imports, and what all other code uses instead. */
export const navigationExports: Record<string, string> = {
  lazy: 'lazyScreen or lazyPart',
  createStackNavigator: 'Stack and stackScreens',
  StackActions: 'pushAction or closeScreen',
  TabActions: 'jumpToAction',
};

/** Packages whose index would put the whole package into the bundle, with an example of the right import. */
export const importedBySubpath: Record<string, string> = {
  'date-fns': 'date-fns/addDays',
  'lucide-react-native': 'lucide-react-native/icons/heart',
};
