import { useApolloClient } from '@apollo/client/react';
import { type ReactNode, useMemo } from 'react';
import { AuthContext } from '@/common/contexts';
import { settings } from '@/core/config';
import { useAuthorizer } from '@/core/shared';
import { AuthState, appStateSelectors, useAppSelector } from '@/core/store';
import { emptyClient } from './emptyClient';

export function AuthContextProvider({ children }: { children: ReactNode }) {
  const authorizer = useAuthorizer();
  const client = useApolloClient();
  const state = useAppSelector(appStateSelectors.selectIsAuthorized);
  const userId = useAppSelector(appStateSelectors.selectCurrentUserId) ?? '';

  const auth = useMemo(
    () => ({
      loading: state === AuthState.Unknown,
      isLoggedIn: state === AuthState.SignedIn,
      userId,
      logOut: async () => {
        await authorizer.signOut();
        emptyClient(client);
      },
      ...settings.regionalServices,
    }),
    [state, userId, authorizer, client],
  );
  return <AuthContext value={auth}>{children}</AuthContext>;
}
