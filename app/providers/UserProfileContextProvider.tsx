import { type ReactNode, useMemo } from 'react';
import { UserProfileContext, useRetryAfterFailure } from '@/common/contexts';
import { useProfileUserQueryQuery } from '@/common/contexts/profileUser.generated';

export function UserProfileContextProvider({ userId, children }: { userId: string; children?: ReactNode }) {
  const { loading, error, data, refetch } = useProfileUserQueryQuery({
    variables: { userId },
    // Without this, a retry that fails with the same error wouldn't re-render the component, and wouldn't be retried
    // again.
    notifyOnNetworkStatusChange: true,
  });
  const profile = useMemo(
    // A failed refetch shows up in `error`.
    () => ({ loading, error, data, refetch: () => void refetch().catch(() => undefined) }),
    [loading, error, data, refetch],
  );
  useRetryAfterFailure(profile.error, profile.refetch);
  return <UserProfileContext value={profile}>{children}</UserProfileContext>;
}
