export * from './appStateSelectors';
export * as appStateSelectors from './appStateSelectors';
export {
  type AppState,
  AuthState,
  type AuthStatus,
  authExpiredSession,
  authSignIn,
  authSignOut,
  localeStateChange,
  type NetworkState,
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
  type InjectedSlices,
  type RootState,
  rootReducer,
  type Store,
  setAuthUserId,
  store,
  useAppDispatch,
  useAppSelector,
} from './store';
export * from './streams';
