/**
 * How apps built from the starter kit sign in on the local server: its client there, and the server's pages. The last
 * page is the one that the user returns to.
 */
export const starterKit = {
  clientId: 'starter-kit',
  paths: {
    authorize: '/hosted/starter-kit/authorize',
    token: '/hosted/starter-kit/token',
    revoke: '/hosted/oauth2/revoke',
    signedIn: '/hosted/starter-kit/signed-in',
  },
};
