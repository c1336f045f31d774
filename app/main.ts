import { LogBox } from 'react-native';
import { Analytics, Events } from '@/core/analytics';
import { errorClient } from '@/core/monitoring';
import { AuthState, store } from '@/core/store';
import { addFonts } from '@/platform/media/fonts';
import { authManager } from '@/platform/services/authentication';
import { registerRoot } from '@/platform/startup/registerRoot';
import { AppRoot } from './AppRoot';
import { SignedInApp } from './navigation/RootNavigator';
import { startApp } from './startApp';
import { subscribeStore } from './watchers';

addFonts();
subscribeStore(store);
// Pages for developers in the browser. The bundler drops them from a release.
if (__DEV__ && globalThis.location?.pathname.startsWith('/kit'))
  void import('./dev/startKit').then(({ startKit }) => startKit());
else if (__DEV__ && globalThis.location?.pathname.startsWith('/screens'))
  void import('./dev/startScreens').then(({ startScreens }) => startScreens());
else if (__DEV__ && globalThis.location?.pathname.startsWith('/sdk')) void import('@/sdk/example/main');
else registerRoot('quorid', AppRoot);
LogBox.ignoreLogs([
  'GraphQL Error: ProfileUserQuery',
  '[react-native-gesture-handler]',
  'Non-serializable values were found in the navigation state.',
  '`new NativeEventEmitter()` was called',
]);
startApp();
// Preload the signed-in bundle while a stored session's token is refreshed, or while a sign-in waits for the server.
authManager
  .authStatus()
  .then(({ state }) => (state === AuthState.SignedIn ? SignedInApp.preload() : undefined))
  .catch(errorClient.notify);
authManager.onSignInAttempt(() => void SignedInApp.preload());
void Analytics.track(Events.application.launched);
