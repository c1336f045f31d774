import { createListeners, createTaskQueue } from '@/core/async';
import { isRecord } from '@/core/validation/untrustedData';
import { secureStorage } from '@/platform/device/secureStorage';
import type { TokenResult } from '@/platform/services/oauthClient';
import { queryClient } from '../queryClient';

/** The tokens of the signed-in user, as the OAuth client returns them. */
export type AuthResult = TokenResult;

export type Refresher = (record: AuthResult) => Promise<AuthResult>;

export type AuthState = {
  /** While the stored record is being read, and during a refresh. */
  loading: boolean;
  authResult?: AuthResult;
};

const storageKey = 'auth-hook';
const refreshMargin = 15 * 60_000;

/** Whether a token with this expiry date has less than 15 minutes left. */
export const shouldAttemptTokenRefresh = (expiry?: string): boolean =>
  !!expiry && new Date(expiry).getTime() < Date.now() + refreshMargin;

const isDue = ({ accessTokenExpirationDate }: AuthResult) => shouldAttemptTokenRefresh(accessTokenExpirationDate);

/** Holds the signed-in user's tokens, keeps them in the device's secure storage and refreshes them. */
export function createAuthSession() {
  let state: AuthState = { loading: true };
  let refresher: Refresher | undefined;
  /**
   * Some tokens are due for a refresh as soon as they are stored: their lifetime is shorter than the margin, or the
   * device's clock is ahead. Refreshing them would never end, so they are used until the server rejects them.
   */
  let wasDueWhenStored = false;
  /** Increases whenever a record is stored or cleared. */
  let revision = 0;
  let lastRefresh: Promise<void> = Promise.resolve();
  /** Runs one change of the stored record at a time, so that a refresh can't undo a sign-out. */
  const inTurn = createTaskQueue();
  const { subscribe, notify } = createListeners();

  function update(next: AuthState) {
    state = next;
    notify();
  }

  /** Returns a function that checks that nobody has signed in or out since. */
  function startLoading() {
    const start = revision;
    update({ ...state, loading: true });
    return () => revision === start;
  }

  async function store(record: AuthResult) {
    await secureStorage.setItem(storageKey, JSON.stringify(record));
    revision += 1;
    wasDueWhenStored = isDue(record);
    update({ loading: false, authResult: record });
  }

  async function clear() {
    await secureStorage.removeItem(storageKey);
    forget();
  }

  function forget() {
    revision += 1;
    // The next user must not see this one's data.
    queryClient.clear();
    update({ loading: false });
  }

  async function refresh(getTokens: Refresher, record: AuthResult) {
    const isUnchanged = startLoading();
    const ifUnchanged = (change: () => Promise<void>) =>
      inTurn(async () => {
        if (isUnchanged()) await change();
      });
    try {
      const result = await getTokens(record);
      await ifUnchanged(() => store({ ...result, refreshToken: result.refreshToken || record.refreshToken }));
    } catch (error) {
      await ifUnchanged(async () => {
        console.warn('Error occurred refreshing access token', error);
        try {
          await clear();
        } catch (failure) {
          // Sign out in memory at least. The next start reads the record again.
          console.warn('Unable to delete the auth record', failure);
          forget();
        }
      });
    }
  }

  async function refreshIfDue(isRejected = false) {
    const { authResult } = state;
    if (state.loading || !refresher || !authResult) return;
    if (!isRejected && (wasDueWhenStored || !isDue(authResult))) return;
    lastRefresh = refresh(refresher, authResult);
    return lastRefresh;
  }

  async function load(getTokens: Refresher) {
    const isUnchanged = startLoading();
    try {
      const stored = await secureStorage.getItem(storageKey);
      if (!isUnchanged() || !stored) return;
      const record = parseRecord(stored);
      if (isDue(record)) return await refresh(getTokens, record);
      wasDueWhenStored = false;
      update({ loading: false, authResult: record });
    } catch (error) {
      console.warn(error, 'Error occurred loading or refreshing auth token');
    } finally {
      if (isUnchanged() && state.loading) update({ ...state, loading: false });
    }
  }

  return {
    getState: () => state,
    subscribe,

    storeAuthResult: (record: AuthResult) => inTurn(() => store(record)),
    clearAuthResult: () => inTurn(clear),

    /** Reads the stored record. If its token is due for a refresh, it isn't used before that. */
    initialize(given: Refresher): Promise<void> {
      refresher = given;
      // Wait for a refresh that is still running, because it uses up the stored refresh token.
      lastRefresh = lastRefresh.then(() => load(given));
      return lastRefresh;
    },

    refreshIfDue: () => refreshIfDue(),
    /** For a token that the server has rejected. */
    refreshForAuthFailure: () => refreshIfDue(true),
  };
}

function parseRecord(stored: string): AuthResult {
  const record: unknown = JSON.parse(stored);
  if (!isRecord(record) || typeof record.accessToken !== 'string') throw new Error('The auth record is damaged');
  return { ...record, accessToken: record.accessToken };
}
