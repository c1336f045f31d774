import { isAxiosError } from 'axios';
import { tokenClaims } from '@/platform/device/crypto';
import { createListeners } from '@/platform/listeners';
import { type AuthClient, accountHelp, post, postForm } from './authRequests';
import { SessionEndedError } from './sessionEndedError';

export type AuthStatus = { state: 'Unknown' | 'SignedOut' | 'SignedIn' | 'ExpiredSession'; userId?: string };

export type SessionRecord = {
  isSignedIn: boolean;
  /** The access token. */
  token?: string;
  idToken?: string;
  refreshToken?: string;
  /** The user whose session has just ended because it can no longer be refreshed. */
  expiredSessionUserId?: string;
  /** Why this refresh failed. The session is still valid. */
  errorType?: string;
  errorMessage?: string;
};

type Tokens = { accessToken: string; idToken: string; refreshAt: number };

/** After a restart there may be only the refresh token. */
export type StoredSession = { userId: string; refreshToken: string; tokens?: Tokens };

/** Persists the session across restarts. `read` returns it as JSON. */
export type Vault = {
  read(): string | null;
  write(session: StoredSession | undefined, previous: StoredSession | undefined): void;
};

const longestMargin = 4 * 60_000;

export type AuthManager = ReturnType<typeof createAuthManager>;

/** Manages the device's single session. */
export function createAuthManager(vault: Vault, client: AuthClient) {
  let session = readSession(vault);
  let refresh: { of: StoredSession; result: Promise<SessionRecord> } | undefined;
  /** Incremented each time that a user signs in, cancels a sign-in or signs out. */
  let decisions = 0;
  const attempts = createListeners();

  function keep(next: StoredSession | undefined) {
    const previous = session;
    session = next;
    vault.write(next, previous);
  }

  function start(accessToken: string, idToken: string, refreshToken: string) {
    const userId = String(tokenClaims(accessToken).username);
    const started = { userId, refreshToken, tokens: { accessToken, idToken, refreshAt: refreshTime(accessToken) } };
    keep(started);
    return started;
  }

  async function isSignedIn(): Promise<SessionRecord> {
    if (!session) return { isSignedIn: false };
    if (session.tokens && Date.now() < session.tokens.refreshAt) return signedIn(session);
    // Concurrent callers share one refresh request.
    if (refresh?.of !== session) refresh = { of: session, result: refreshed(session) };
    return refresh.result;
  }

  /** Signing out must work offline, and the token isn't saved for a retry, so a failure is ignored. */
  const revoke = (token: string) => postForm(client, '/hosted/oauth2/revoke', { token }).catch(() => undefined);

  /**
   * Every way into a session requests its tokens in here. Only the latest decision counts: after another sign-in, a
   * cancellation or a sign-out, a late response is dropped and its tokens are revoked. Otherwise it would open one
   * person's account for whoever uses the device by then.
   */
  async function attemptSignIn<Response>(request: () => Promise<Response>): Promise<Response> {
    decisions += 1;
    const decision = decisions;
    try {
      const pending = request();
      attempts.notify();
      const response = await pending;
      if (decision === decisions) return response;
      const { refreshToken } = Object(response);
      if (isText(refreshToken)) void revoke(refreshToken);
    } catch (failure) {
      if (decision === decisions) throw failure;
    }
    throw new SessionEndedError();
  }

  async function refreshed(old: StoredSession): Promise<SessionRecord> {
    try {
      const { data } = await postForm(client, '/v1/oauth/token', {
        grant_type: 'refresh_token',
        refresh_token: old.refreshToken,
      });
      // The session changed while the request was in flight.
      if (session !== old) return isSignedIn();
      return signedIn(start(data.access_token, data.id_token, data.refresh_token ?? old.refreshToken));
    } catch (failure) {
      if (session !== old) return isSignedIn();
      refresh = undefined;
      if (isAxiosError(failure) && failure.response?.data?.error === 'invalid_grant') {
        keep(undefined);
        return { isSignedIn: false, expiredSessionUserId: old.userId };
      }
      const { name, message } = failure instanceof Error ? failure : new Error(String(failure));
      return { isSignedIn: false, errorType: name, errorMessage: message };
    }
  }

  return {
    async signIn(username: string, password: string): Promise<AuthStatus> {
      const tokens = await attemptSignIn(() => post('sign-in', { username, password, clientId: client.clientId }));
      return { state: 'SignedIn', userId: start(tokens.accessToken, tokens.idToken, tokens.refreshToken).userId };
    },

    attemptSignIn,

    /** Calls back while a sign-in waits for the server's response. */
    onSignInAttempt: attempts.subscribe,

    /** Ends a session on the server that this device doesn't keep. */
    revoke,

    /** Call this when the user leaves the form from which a sign-in has been started. */
    cancelSignIn() {
      decisions += 1;
    },

    /** Starts a session with tokens that were requested within `attemptSignIn`. */
    async signInWithTokenServiceCredentials(
      _userId: string,
      accessToken: string,
      refreshToken: string,
      idToken: string,
    ): Promise<SessionRecord> {
      start(accessToken, idToken, refreshToken);
      return isSignedIn();
    },

    /** Returns tokens that are valid for at least a few minutes, refreshing them if needed. */
    isSignedIn,

    /** Call this when the server rejects an unexpired access token, so that the next `isSignedIn` refreshes it. */
    dropToken(accessToken: string) {
      if (session?.tokens?.accessToken === accessToken) session.tokens = undefined;
    },

    /** The local status, without a request to the server. */
    authStatus: async (): Promise<AuthStatus> =>
      session ? { state: 'SignedIn', userId: session.userId } : { state: 'SignedOut' },

    async signOut(): Promise<AuthStatus> {
      decisions += 1;
      if (session) void revoke(session.refreshToken);
      keep(undefined);
      return { state: 'SignedOut' };
    },

    getAuthClientConfig: async (): Promise<AuthClient> => client,

    ...accountHelp,
  };
}

/** This runs while the app loads and must never throw: with a damaged session the user simply signs in again. */
function readSession(vault: Vault): StoredSession | undefined {
  try {
    const { userId, refreshToken, tokens } = JSON.parse(vault.read() || '{}');
    if (!isText(userId) || !isText(refreshToken)) return undefined;
    const hasTokens = isText(tokens?.accessToken) && isText(tokens.idToken) && typeof tokens.refreshAt === 'number';
    return { userId, refreshToken, tokens: hasTokens ? tokens : undefined };
  } catch {
    return undefined;
  }
}

const isText = (value: unknown): value is string => typeof value === 'string' && value !== '';

const signedIn = ({ tokens, refreshToken }: StoredSession): SessionRecord => ({
  isSignedIn: true,
  token: tokens?.accessToken,
  idToken: tokens?.idToken,
  refreshToken,
});

/** A few minutes before the token expires. It uses the token's lifetime, because the device clock may be wrong. */
function refreshTime(accessToken: string) {
  const { exp, iat } = tokenClaims(accessToken);
  const lifetime = Number(exp) * 1000 - (iat ? Number(iat) * 1000 : Date.now());
  return Date.now() + lifetime - Math.min(longestMargin, lifetime / 2);
}
