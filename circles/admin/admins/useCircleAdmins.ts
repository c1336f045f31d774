import { useApolloClient } from '@apollo/client/react';
import { useBusy } from '@/common/helpers';
import { errors, presentKWError } from '@/core/errors';
import { t } from '@/core/i18n';
import { reducedFailure } from '@/core/monitoring';
import { showAlert } from '@/platform/views/dialogs';
import { deleteInvitation, inviteAdmin, removeAdmin } from './changeAdmins';

function presentInviteFailure(failure: unknown) {
  // The server has no codes for these refusals.
  const message = reducedFailure(failure).message.toLowerCase();
  const refusal = message.includes('not a valid email')
    ? errors.ERROR_INVALID_EMAIL(failure)
    : message.includes('invitation already exists') && errors.ERROR_INVITING_CIRCLE_ADMIN_ALREADY_INVITED(failure);
  if (refusal) showAlert(refusal.title, refusal.description);
  else void presentKWError(errors.ERROR_INVITING_CIRCLE_ADMIN(failure));
}

const presentOnlyAdmin = () =>
  showAlert(
    t('tried-to-remove-only-admin-alert-title', { defaultValue: 'Problem Removing Circle Admin' }),
    t('tried-to-remove-only-admin-alert-body', {
      defaultValue: 'Could not remove user as a Circle Admin because user was the last admin of the Circle',
    }),
  );

/**
 * Changes a circle's admins at once, independently of the form. The functions never reject: they alert the user to
 * failures.
 */
export function useCircleAdmins(circleId: string) {
  const client = useApolloClient();
  const [isChanging, whileChanging] = useBusy();

  return {
    isChanging,
    /** Resolves with whether the invitation was sent. */
    invite: (email: string) =>
      whileChanging(() => inviteAdmin(client, circleId, email)).then(
        () => true,
        (failure) => {
          presentInviteFailure(failure);
          return false;
        },
      ),
    deleteInvitation: (email: string) =>
      whileChanging(() => deleteInvitation(client, circleId, email)).catch((failure) =>
        presentKWError(errors.ERROR_DELETING_PENDING_CIRCLE_ADMIN_INVITATION(failure)),
      ),
    /** Resolves with whether the user is no longer an admin. */
    removeAdmin: (userId: string) =>
      whileChanging(() => removeAdmin(client, circleId, userId)).then(
        (isRemoved) => {
          if (!isRemoved) presentOnlyAdmin();
          return isRemoved;
        },
        (failure) => {
          void presentKWError(errors.ERROR_REMOVING_CIRCLE_ADMIN(failure));
          return false;
        },
      ),
  };
}
