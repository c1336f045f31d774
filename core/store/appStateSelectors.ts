/*
 * Reads locale, network and session values out of the app state. Plain selectors return what is
 * stored, while the memoised ones keep their last result until an input changes, so an unrelated
 * dispatch doesn't rebuild a formatter.
 */
import { createSelector } from '@reduxjs/toolkit';
import { dateFormatter, numberFormatter } from '@/core/format';
import { type AppState, AuthState } from './appStateSlice';

type State = { appState: AppState };

export const preferredLocales = (state: State) => state.appState.localeState.preferredLocales;
export const is12HourClock = (state: State) => state.appState.localeState.is12HourClock;
export const preferredTimeZone = (state: State) => state.appState.localeState.preferredTimeZone;

export const selectDateFormatter = createSelector([preferredLocales, is12HourClock, preferredTimeZone], dateFormatter);
export const selectNumberFormatter = createSelector([preferredLocales], numberFormatter);

export const isConnected = (state: State) => state.appState.networkState.isConnected;
export const isReachable = (state: State) => state.appState.networkState.isInternetReachable;
export const hasFailedNetworkCall = (state: State) => state.appState.failedNetworkCall;

/** Null while unknown. False only if the device reports no internet and a request has also failed. */
export const selectIsOnline = createSelector([isReachable, hasFailedNetworkCall], (reachable, hasFailed) =>
  reachable == null ? reachable : reachable || !hasFailed,
);

const authStatus = (state: State) => state.appState.authStatus;

/**
 * Returns an AuthState string, not a boolean: even "SignedOut" is truthy, so compare the result
 * with a member of AuthState.
 */
export const selectIsAuthorized = (state: State) => authStatus(state).state;

/**
 * An expired session still yields its user id; the unknown and signed-out states have none and
 * give null.
 */
export const selectCurrentUserId = createSelector([authStatus], (status) =>
  'userId' in status ? status.userId : null,
);

/**
 * Null for an expired session too, as that state carries no address.
 */
export const selectCurrentUserEmail = createSelector([authStatus], (status) =>
  status.state === AuthState.SignedIn ? (status.email ?? null) : null,
);
