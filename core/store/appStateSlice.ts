/*
 * Holds the locale, the network and the session that the whole app shares. The session is a union
 * tagged by its state, so a user id can be read only where there is one. The flag for failed
 * requests works together with the network reports: a request sets it, and a report of reachable
 * internet clears it.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { NetworkReport } from '@/platform/device/network';
import { initialLocaleState, type LocaleState } from './initialLocaleState';

export const AuthState = {
  Unknown: 'Unknown',
  SignedOut: 'SignedOut',
  SignedIn: 'SignedIn',
  /** The session has expired, but its user id is still known. */
  ExpiredSession: 'ExpiredSession',
} as const;
export type AuthState = (typeof AuthState)[keyof typeof AuthState];

export type AuthStatus =
  | { state: typeof AuthState.Unknown | typeof AuthState.SignedOut }
  | { state: typeof AuthState.SignedIn; userId: string; email?: string }
  | { state: typeof AuthState.ExpiredSession; userId: string };

/**
 * Just the two flags are required, which lets the initial state do without a full report from the
 * device.
 */
export type NetworkState = Pick<NetworkReport, 'isConnected' | 'isInternetReachable'> & Partial<NetworkReport>;

export type AppState = {
  localeState: LocaleState;
  networkState: NetworkState;
  authStatus: AuthStatus;
  /** A request got no response since the internet was last reported reachable. */
  failedNetworkCall: boolean;
};

/**
 * Serves both as the initial state and as the reset reducer, whose returned object replaces the
 * whole state. The locale goes back to the one read when the module loaded.
 */
const initialState = (): AppState => ({
  localeState: initialLocaleState,
  networkState: { isConnected: false, isInternetReachable: null },
  authStatus: { state: AuthState.Unknown },
  failedNetworkCall: false,
});

export const appStateSlice = createSlice({
  name: 'appState',
  initialState,
  reducers: {
    localeStateChange(state, { payload }: PayloadAction<LocaleState>) {
      state.localeState = payload;
    },
    networkStateChange(state, { payload }: PayloadAction<NetworkState>) {
      state.networkState = payload;
      // An unknown or false value leaves the flag alone, so an earlier failure still counts when
      // the device then reports no internet.
      if (payload.isInternetReachable) state.failedNetworkCall = false;
    },
    // Marks the network as working without a new device report; other fields of the last report
    // stay as they were.
    setNetworkConnected(state) {
      state.networkState.isConnected = true;
      state.networkState.isInternetReachable = true;
      state.failedNetworkCall = false;
    },
    authSignIn(state, { payload }: PayloadAction<{ userId: string; email?: string }>) {
      // Replaces the whole status, so signing in without an e-mail address drops the previous one.
      state.authStatus = { state: AuthState.SignedIn, userId: payload.userId, email: payload.email };
    },
    authSignOut(state) {
      state.authStatus = { state: AuthState.SignedOut };
    },
    authExpiredSession(state, { payload }: PayloadAction<{ userId: string }>) {
      state.authStatus = { state: AuthState.ExpiredSession, userId: payload.userId };
    },
    setAuthStatus(state, { payload }: PayloadAction<AuthStatus>) {
      state.authStatus = payload;
    },
    setFailedNetworkCall(state) {
      state.failedNetworkCall = true;
    },
    reset: initialState,
  },
});

export const {
  localeStateChange,
  networkStateChange,
  setNetworkConnected,
  authSignIn,
  authSignOut,
  authExpiredSession,
  setAuthStatus,
  setFailedNetworkCall,
  reset,
} = appStateSlice.actions;
