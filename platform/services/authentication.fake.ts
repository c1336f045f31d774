import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';
import { createAuthManager } from './authManager';
import { AuthenticationError } from './authRequests';

export { AuthenticationError };

const create = () => createAuthManager({ read: () => null, write() {} }, { clientId: 'quorid-app' });

/** The real auth manager without persistence. To stub it, use `jest.spyOn(authManager, 'isSignedIn')`. */
export const authManager = create();

// Don't reset with `signOut`: the next test would see its request.
resetBeforeTest(() => Object.assign(authManager, create()));

/** Starts a session with decodable tokens, for tests without a server. */
export function signInAs(userId: string, email = `${userId}@example.org`) {
  const exp = Math.floor(Date.now() / 1000) + 3600;
  const idToken = testToken({ 'cognito:username': userId, email, exp });
  void authManager.signInWithTokenServiceCredentials(userId, testToken({ username: userId, exp }), 'refresh', idToken);
}

export const testToken = (claims: Record<string, unknown>) => `e30.${btoa(JSON.stringify(claims))}.signature`;
