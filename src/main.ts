import { LogBox } from 'react-native';
import { Analytics, Events } from '@/core/analytics';
import { store } from '@/core/store';
import { registerRoot } from '@/platform/startup/registerRoot';
import { AppRoot } from './AppRoot';
import { startApp } from './startApp';
import { subscribeStore } from './watchers';

subscribeStore(store);
// The web app's address /kit shows the components of the UI kit. Only a development build holds it.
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
void Analytics.track(Events.application.launched);
