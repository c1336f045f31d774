/*
 * Derives the auth context from the store's session state and adds the regional services. The memo
 * keeps the value's identity until the state, user or authorizer changes.
 */
import { type ReactNode, useMemo } from 'react';
import { AuthContext } from '@/common/contexts';
import { saveBeforeLogOut } from '@/core/async';
import { settings } from '@/core/config';
import { useAuthorizer } from '@/core/session';
import { AuthState, appStateSelectors, useAppSelector } from '@/core/store';

export function AuthContextProvider({ children }: { children: ReactNode }) {
  const authorizer = useAuthorizer();
  const state = useAppSelector(appStateSelectors.selectIsAuthorized);
  const userId = useAppSelector(appStateSelectors.selectCurrentUserId) ?? '';

  const auth = useMemo(
    () => ({
      loading: state === AuthState.Unknown,
      isLoggedIn: state === AuthState.SignedIn,
      userId,
      logOut: async () => {
        // Awaited first, so that saving still happens within the session. If it rejects, `signOut`
        // isn't called and the caller gets the error.
        await saveBeforeLogOut();
        await authorizer.signOut();
      },
      ...settings.regionalServices,
    }),
    [state, userId, authorizer],
  );
  return <AuthContext value={auth}>{children}</AuthContext>;
}
