/*
 * Builds the handlers behind a challenge's buttons: join, accept, decline and leave. Each piece of
 * work runs through `action`, which marks the item busy and routes a failure to its own handler.
 * Joining and answering also go through `changeOnce`, with a check that asks whether the change
 * has already happened, so that a lost response need not count as a failure. The lists are
 * refetched afterwards.
 */
import { useApolloClient } from '@apollo/client/react';
import { useBusy } from '@/common/helpers';
import { errorClient, errors, presentKWError } from '@/core/errors';
import { t } from '@/core/i18n';
import { requestOwner, whileSignedIn } from '@/core/session';
import { getAuthUserId } from '@/core/store';
import { accepted, changeOnce } from '@/graphql/writes';
import { showAlert } from '@/platform/views/dialogs';
import { addInvitedCircleToMyCircles } from '../invitations/addInvitedCircleToMyCircles';
import { acceptInvite, rejectInvite } from '../invitations/respondToInvite';
import { useJoinPublicCircleMutation } from '../membership/membership.generated';
import { isInMyCircles } from '../membership/myCircles';
import { useLeaveCircle } from '../membership/removeUserFromCircle';
import type { ChallengeListItem } from './challengeListItem';
import { challengeInvitations } from './useChallenges';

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
  const [isBusy, whileBusy] = useBusy();

  // The handler returns nothing and never rejects to its caller. A refetch awaited inside `work`
  // counts as part of it, so its failure reaches `onFailure` too.
  const action = (work: () => Promise<unknown>, onFailure: (failure: unknown) => unknown) => () =>
    void whileBusy(work).catch(onFailure);

  async function join() {
    await changeOnce(
      () => accepted(joinCircle({ variables: { circleId } })),
      () => isInMyCircles(client, getAuthUserId(), circleId),
    );
    await refetchChallenges();
  }

  // Answered means absent from the reloaded invitations, so an empty list gives true. If no data
  // comes back the result is false, because nothing is known.
  const isAnswered = async () => {
    const data = await challengeInvitations.reload(client);
    return data?.userInvitations?.edges.every(({ node }) => node.id !== invitation.id) ?? false;
  };

  async function accept() {
    // Taken before the first `await`, so that the delayed refetch below is tied to the user who
    // tapped.
    const user = requestOwner();
    const result = await changeOnce(() => acceptInvite(invitation), isAnswered);
    // The server has accepted, but the response got lost. `acceptInvite` takes the new circle from the response, so add
    // it here.
    if (result === undefined) void addInvitedCircleToMyCircles(client, circleId);
    else if (result && 'message' in result)
      showAlert(t('error-accepting-invite', { defaultValue: 'Error Accepting Invite' }), result.message ?? undefined);
    // Also runs after a refusal, so that a withdrawn invitation disappears from the list.
    await refetchInvitations?.();
    // Not awaited, so the item stops being busy before the delay is over. The `catch` in `action`
    // no longer covers this call, hence its own.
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
    decline: action(
      () => changeOnce(() => rejectInvite(invitation), isAnswered).then(() => refetchInvitations?.()),
      errorClient.notify,
    ),
    // Only asks. The item becomes busy, and the request is sent, once the destructive button runs
    // the inner `leave`.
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
