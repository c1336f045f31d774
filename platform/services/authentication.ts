import * as SecureStore from 'expo-secure-store';
import { createAuthManager, type Vault } from './authManager';

export type { AuthManager } from './authManager';
export { AuthenticationError } from './authRequests';

const key = 'session';

const secureStore: Vault = {
  read: () => SecureStore.getItem(key),
  // Write synchronously, so that a slower write of refreshed tokens can't land after a sign-out.
  write: (session) => SecureStore.setItem(key, session ? JSON.stringify(session) : ''),
};

export const authManager = createAuthManager(secureStore, {
  clientId: process.env.EXPO_PUBLIC_CLIENT_ID ?? 'quorid-app',
  clientSecret: process.env.EXPO_PUBLIC_CLIENT_SECRET,
});
