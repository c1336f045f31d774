/*
 * Queries the profile of the given user and shares its state as a context. The memo spares
 * consumers a render when none of the three values changed.
 */
import { type ReactNode, useMemo } from 'react';
import { UserProfileContext } from '@/common/contexts';
import { useProfileUserQueryQuery } from '@/common/contexts/profileUser';

export function UserProfileContextProvider({ userId, children }: { userId: string; children?: ReactNode }) {
  const { loading, error, data } = useProfileUserQueryQuery({ variables: { userId } });
  const profile = useMemo(() => ({ loading, error, data }), [loading, error, data]);
  return <UserProfileContext.Provider value={profile}>{children}</UserProfileContext.Provider>;
}
