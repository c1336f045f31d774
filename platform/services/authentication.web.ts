import { SESSION_KEY, safeSessionStorage } from '@/platform/device/browserStorage';
import { createAuthManager, type Vault } from './authManager';

export { AuthenticationError } from './authRequests';

/** Stores only what a reload of this window needs; the other tokens stay in memory. */
const windowStore: Vault = {
  read: () => safeSessionStorage.getItem(SESSION_KEY),
  write(session) {
    // If the storage is too full for the new session, a reload must not bring back the previous one.
    safeSessionStorage.removeItem(SESSION_KEY);
    if (!session) return;
    const { userId, refreshToken } = session;
    safeSessionStorage.setItem(SESSION_KEY, JSON.stringify({ userId, refreshToken }));
  },
};

/** Anybody can read the web bundle, so it has no client secret. */
export const authManager = createAuthManager(windowStore, {
  clientId: process.env.EXPO_PUBLIC_CLIENT_ID ?? 'quorid-app',
});
