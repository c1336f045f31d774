/*
 * Publishes the sign-in state, the user's id and the regional service settings through
 * AuthContext, and offers a way to sign out that first saves pending work.
 */
import { type ReactNode, useMemo } from 'react';
import { AuthContext } from '@/common/contexts';
import { createSharedRequests, saveBeforeLogOut } from '@/core/async';
import { settings } from '@/core/config';
import { useAuthorizer, whileSignedIn } from '@/core/session';
import { AuthState, appStateSelectors, useAppSelector } from '@/core/store';

/** A second call joins the first. Otherwise it could end later, and sign out the next user. */
const logOutOnce = createSharedRequests<void>();

export function AuthContextProvider({ children }: { children: ReactNode }) {
  const authorizer = useAuthorizer();
  const state = useAppSelector(appStateSelectors.selectIsAuthorized);
  const userId = useAppSelector(appStateSelectors.selectCurrentUserId) ?? '';

  const auth = useMemo(
    () => ({
      loading: state === AuthState.Unknown,
      isLoggedIn: state === AuthState.SignedIn,
      userId,
      // Calls are shared by user id, so one user's sign-out isn't joined to another's.
      logOut: () =>
        logOutOnce(userId, async () => {
          // Saving has to finish before the session ends. If it rejects, signOut doesn't run.
          await whileSignedIn(saveBeforeLogOut);
          await authorizer.signOut();
        }),
      ...settings.regionalServices,
    }),
    [state, userId, authorizer],
  );
  return <AuthContext value={auth}>{children}</AuthContext>;
}
