import * as SecureStore from 'expo-secure-store';
import { createAuthManager, type Vault } from './authManager';

export { AuthenticationError, type AuthManager, type AuthStatus, type SessionRecord } from './authManager';

const key = 'session';

const secureStore: Vault = {
  read: () => SecureStore.getItem(key),
  // Written without waiting, so that signing out can't be overtaken by tokens that were just refreshed.
  write: (session) => SecureStore.setItem(key, session ? JSON.stringify(session) : ''),
};

export const authManager = createAuthManager(secureStore, {
  clientId: process.env.EXPO_PUBLIC_CLIENT_ID ?? 'quorid-app',
  clientSecret: process.env.EXPO_PUBLIC_CLIENT_SECRET,
});
