export * from './appStateSelectors';
export * as appStateSelectors from './appStateSelectors';
export {
  AuthState,
  authExpiredSession,
  authSignIn,
  authSignOut,
  localeStateChange,
  networkStateChange,
  reset,
  setAuthStatus,
  setFailedNetworkCall,
  setNetworkConnected,
} from './appStateSlice';
export { syncEvent } from './extensionStateSlice';
export { initialLocaleState, type LocaleState, readLocaleState } from './initialLocaleState';
export {
  buildStore,
  getAuthUserId,
  rootReducer,
  type Store,
  setAuthUserId,
  store,
  useAppDispatch,
  useAppSelector,
} from './store';
export * from './streams';
