import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { errorClient, errors, presentKWError } from '@/core/errors';
import { t } from '@/core/i18n';
import { requestOwner, whileSignedIn } from '@/core/session';
import { getAuthUserId } from '@/core/store';
import { showAlert } from '@/platform/views/dialogs';
import { acceptInvite, rejectInvite } from '../invitations/respondToInvite';
import { useJoinPublicCircleMutation } from '../membership/membership.generated';
import { useLeaveCircle } from '../membership/removeUserFromCircle';
import { throwIfRefused } from '../membership/throwIfRefused';
import type { ChallengeListItem } from './challengeListItem';

export type Refetches = {
  refetchChallenges: () => Promise<unknown>;
  refetchInvitations?: () => Promise<unknown>;
};

/** The server enrols the user a moment after it has accepted their invitation. */
const enrolmentDelay = 2000;

/** Joining or leaving a challenge means joining or leaving its circle. */
export function useChallengeActions(item: ChallengeListItem, { refetchChallenges, refetchInvitations }: Refetches) {
  const client = useApolloClient();
  const circleId = item.challengeCircle?.id ?? '';
  const invitation = { client, id: item.invitationId ?? '' };
  const [joinCircle] = useJoinPublicCircleMutation();
  const [leaveCircle] = useLeaveCircle(circleId, getAuthUserId());
  const [isBusy, setIsBusy] = useState(false);

  const action = (work: () => Promise<unknown>, onFailure: (failure: unknown) => unknown) => () => {
    setIsBusy(true);
    void work()
      .catch(onFailure)
      .finally(() => setIsBusy(false));
  };

  async function join() {
    const { data } = await joinCircle({ variables: { circleId } });
    throwIfRefused(data?.joinPublicCircle);
    await refetchChallenges();
  }

  async function accept() {
    const user = requestOwner();
    const result = await acceptInvite(invitation);
    if (result && 'message' in result)
      showAlert(t('error-accepting-invite', { defaultValue: 'Error Accepting Invite' }), result.message ?? undefined);
    await refetchInvitations?.();
    setTimeout(() => whileSignedIn(refetchChallenges, user).catch(errorClient.notify), enrolmentDelay);
  }

  const leave = action(
    () => leaveCircle().then(() => refetchChallenges()),
    (failure) => presentKWError(errors.ERROR_REMOVING_USER(failure)),
  );

  return {
    isBusy,
    join: action(join, (failure) => presentKWError(errors.ERROR_JOINING_CIRCLE(failure))),
    accept: action(accept, errorClient.notify),
    decline: action(() => rejectInvite(invitation).then(() => refetchInvitations?.()), errorClient.notify),
    leave: () =>
      showAlert(
        t('leave-challenge-confirmation-button-title', { defaultValue: 'Confirm Leave Challenge' }),
        t('leave-challenge-confirmation-button-description', {
          defaultValue: 'Are you sure you want to leave this challenge?',
        }),
        [
          { text: t('cancel-destructive-action-button', { defaultValue: 'Cancel' }), style: 'cancel' },
          { text: t('Leave', { defaultValue: 'Leave' }), style: 'destructive', onPress: leave },
        ],
      ),
  };
}
