import { filter, startWith } from 'rxjs';
import { checkForExpiredIdentities } from '@/auth';
import { errorClient } from '@/core/monitoring';
import { loadPreferences } from '@/core/preferences';
import {
  isAuthorizedObservable$,
  localeStateChange,
  readLocaleState,
  type Store,
  sessionEndedObservable$,
} from '@/core/store';
import { onLocaleChange } from '@/platform/device/locale';
import { clearCookies, clearPageData } from '@/platform/views/pageData';
import { toastHost } from '@/platform/views/toastHost';
import { subscribeClientValueCache } from './clientSettingsWatcher';
import { subscribeNetworkState } from './networkWatcher';

export { onNetworkStateChange } from './networkWatcher';

/** Connects the store with the device and the server, for as long as the app runs. */
export function subscribeStore(store: Store) {
  subscribeLocaleChanges(store);
  subscribeNetworkState(store);
  loadStoredPreferences(store);
  subscribeClientValueCache();
  subscribeExpiredIdentityCheck();
  subscribePageDataCleanup();
  subscribeToastCleanup();
}

function subscribeLocaleChanges(store: Store) {
  onLocaleChange(() => store.dispatch(localeStateChange(readLocaleState())));
}

function loadStoredPreferences(store: Store) {
  store.dispatch(loadPreferences()).unwrap().catch(errorClient.notify);
}

function subscribeExpiredIdentityCheck() {
  isAuthorizedObservable$.pipe(filter(Boolean)).subscribe(() => void checkForExpiredIdentities());
}

/** Also runs at start: a reload leaves behind the token of a page that was open. */
function subscribePageDataCleanup() {
  sessionEndedObservable$.pipe(startWith(undefined)).subscribe(clearPageData);
  sessionEndedObservable$.subscribe(clearCookies);
}

/**
 * Removes all toasts at sign-out. They can contain names and texts of the last user's circles, and that of an upload
 * would cover the sign-in button for minutes.
 */
function subscribeToastCleanup() {
  sessionEndedObservable$.subscribe(toastHost.clear);
}
