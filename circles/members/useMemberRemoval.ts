import { makeVar } from '@apollo/client';
import { useApolloClient, useReactiveVar } from '@apollo/client/react';
import { useCallback, useEffect } from 'react';
import { confirmDestructive, useStableCallback } from '@/common/helpers';
import { errors, presentKWError } from '@/core/errors';
import { t } from '@/core/i18n';
import type { LeaderboardMember } from '../leaderboards/leaderboardQuery';
import { removeUserFromCircle } from '../membership/removeUserFromCircle';

/**
 * The members whose rows are greyed out. A removed member stays here, because the leaderboards of earlier days still
 * list them.
 */
const removingIds = makeVar<readonly string[]>([]);

const confirmRemoval = (person?: string | null) =>
  confirmDestructive(
    t('remove-member-confirmation-title', { defaultValue: 'Remove Member Confirmation' }),
    t('remove-member-alert-description', {
      defaultValue: 'Are you sure you want to remove {{person}} from this circle?',
      person,
    }),
    t('remove-destructive-action-button', { defaultValue: 'Remove' }),
  );

/**
 * `reloadMembers` runs after a failure: the member may have become an admin, and then every further attempt would be
 * refused.
 */
export function useMemberRemoval(circleId: string, reloadMembers: () => void) {
  const client = useApolloClient();
  useEffect(() => void removingIds([]), []);

  const reload = useStableCallback(reloadMembers);
  const remove = useCallback(
    async ({ userId, profile }: LeaderboardMember) => {
      if (removingIds().includes(userId) || !(await confirmRemoval(profile?.displayName))) return;
      removingIds([...removingIds(), userId]);
      try {
        if (!(await removeUserFromCircle(client, { circleId, userId }))) reload();
      } catch (failure) {
        removingIds([]);
        reload();
        void presentKWError(errors.ERROR_REMOVING_USER(failure));
      }
    },
    [client, circleId, reload],
  );

  return { removingIds: useReactiveVar(removingIds), remove };
}
