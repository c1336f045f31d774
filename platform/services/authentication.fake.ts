import type { AuthManager, AuthStatus, SessionRecord } from './authManager';
import { type AuthClient, AuthenticationError } from './authManager';

export { AuthenticationError };

/** Replace any of these to script the session: `jest.spyOn(authManager, 'isSignedIn').mockResolvedValue(…)`. */
export const authManager: AuthManager = {
  signIn: async (_username: string, _password: string): Promise<AuthStatus> => signInAs('user'),
  signInWithTokenServiceCredentials: async (
    userId: string,
    token: string,
    refreshToken: string,
    idToken: string,
  ): Promise<SessionRecord> => {
    status = { state: 'SignedIn', userId };
    session = { isSignedIn: true, token, refreshToken, idToken };
    return session;
  },
  isSignedIn: async (): Promise<SessionRecord> => session,
  dropToken(_accessToken: string) {},
  authStatus: async (): Promise<AuthStatus> => status,
  signOut: async (): Promise<AuthStatus> => {
    signOut();
    return status;
  },
  getAuthClientConfig: async (): Promise<AuthClient> => ({ clientId: 'test-client' }),
  resendConfirmation: async (_username: string, _options?: { acceptLanguage?: string }): Promise<string | null> => null,
  forgotPassword: async (_username: string, _options?: { acceptLanguage?: string }): Promise<void> => {},
  confirmPasswordReset: async (_username: string, _code: string, _password: string): Promise<void> => {},
};

let status: AuthStatus = { state: 'SignedOut' };
let session: SessionRecord = { isSignedIn: false };

function signOut() {
  status = { state: 'SignedOut' };
  session = { isSignedIn: false };
}

/** Puts a session with readable tokens on the device. */
export function signInAs(userId: string, email = `${userId}@example.org`) {
  const exp = Math.floor(Date.now() / 1000) + 3600;
  status = { state: 'SignedIn', userId };
  session = {
    isSignedIn: true,
    token: testToken({ username: userId, exp }),
    idToken: testToken({ 'cognito:username': userId, email, exp }),
    refreshToken: 'refresh',
  };
  return status;
}

export const testToken = (claims: Record<string, unknown>) => `e30.${btoa(JSON.stringify(claims))}.signature`;
