import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';
import { AuthenticationError, createAuthManager } from './authManager';

export { AuthenticationError };

const create = () => createAuthManager({ read: () => null, write() {} }, { clientId: 'quorid-app' });

/** The real one, with no storage behind it. To script it: `jest.spyOn(authManager, 'isSignedIn')`. */
export const authManager = create();

// Not by `signOut`, whose request the test would see.
resetBeforeTest(() => Object.assign(authManager, create()));

/** Puts a session with readable tokens on the device, for tests without a server. */
export function signInAs(userId: string, email = `${userId}@example.org`) {
  const exp = Math.floor(Date.now() / 1000) + 3600;
  const idToken = testToken({ 'cognito:username': userId, email, exp });
  void authManager.signInWithTokenServiceCredentials(userId, testToken({ username: userId, exp }), 'refresh', idToken);
}

export const testToken = (claims: Record<string, unknown>) => `e30.${btoa(JSON.stringify(claims))}.signature`;
