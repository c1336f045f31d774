import * as SecureStore from 'expo-secure-store';
import { createAuthManager, type StoredSession, type Vault } from './authManager';

export { AuthenticationError, type AuthStatus, type SessionRecord } from './authManager';

const key = 'session';

const secureStore: Vault = {
  read(): StoredSession | undefined {
    try {
      return JSON.parse(SecureStore.getItem(key) || 'null') ?? undefined;
    } catch {
      // This runs while the app loads, which must not fail at every start: the user signs in again.
      return undefined;
    }
  },
  // Written without waiting, so that signing out can't be overtaken by tokens that were just refreshed.
  write: (session) => SecureStore.setItem(key, session ? JSON.stringify(session) : ''),
};

export const authManager = createAuthManager(secureStore, {
  clientId: process.env.EXPO_PUBLIC_CLIENT_ID ?? 'quorid-app',
  clientSecret: process.env.EXPO_PUBLIC_CLIENT_SECRET,
});
