import { createAuthManager, type Vault } from './authManager';

export { AuthenticationError } from './authManager';

const key = 'session';

/** Only what a reload of this window needs; the other tokens stay in memory. */
const windowStore: Vault = {
  read() {
    const { userId, refreshToken } = JSON.parse(sessionStorage.getItem(key) ?? '{}');
    return refreshToken ? { userId, refreshToken } : undefined;
  },
  write(session) {
    if (!session) return sessionStorage.removeItem(key);
    const { userId, refreshToken } = session;
    sessionStorage.setItem(key, JSON.stringify({ userId, refreshToken }));
  },
};

/** Whatever a browser knows, everybody can read: it has no client secret. */
export const authManager = createAuthManager(windowStore, {
  clientId: process.env.EXPO_PUBLIC_CLIENT_ID ?? 'quorid-app',
});
