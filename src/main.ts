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
// On the web, /kit shows the UI kit's components. Only development builds include it.
if (__DEV__ && globalThis.location?.pathname.startsWith('/kit'))
  void import('./kit').then(({ startKit }) => startKit());
else registerRoot('quorid', AppRoot);
LogBox.ignoreLogs([
  'GraphQL Error: ProfileUserQuery',
  '[react-native-gesture-handler]',
  'Non-serializable values were found in the navigation state.',
  '`new NativeEventEmitter()` was called',
]);
startApp();
// With a stored session, preload the signed-in bundle while the token is refreshed.
authManager
  .authStatus()
  .then(({ state }) => (state === AuthState.SignedIn ? SignedInApp.preload() : undefined))
  .catch(errorClient.notify);
void Analytics.track(Events.application.launched);
