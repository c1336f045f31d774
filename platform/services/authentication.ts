import * as SecureStore from 'expo-secure-store';
import { createAuthManager, type Vault } from './authManager';

export type { AuthManager } from './authManager';
export { AuthenticationError } from './authRequests';

const key = 'session';

const secureStore: Vault = {
  read: () => SecureStore.getItem(key),
  write(session, previous) {
    try {
      // Write synchronously, so that a slower write of refreshed tokens can't land after a sign-out.
      SecureStore.setItem(key, session ? JSON.stringify(session) : '');
    } catch {
      // On some phones the key that encrypts secrets can't be read any more. The session then lasts until the app closes.
      // But the key can also fail for a moment only, so keep the same user's older tokens, which can still be refreshed.
      if (session?.userId !== previous?.userId) void SecureStore.deleteItemAsync(key);
    }
  },
};

export const authManager = createAuthManager(secureStore, {
  clientId: process.env.EXPO_PUBLIC_CLIENT_ID ?? 'quorid-app',
  clientSecret: process.env.EXPO_PUBLIC_CLIENT_SECRET,
});
