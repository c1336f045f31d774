import type { ApolloCache } from '@apollo/client';
import { App, currentApp } from '@/core/config';
import { errors, presentKWError } from '@/core/errors';
import { t } from '@/core/i18n';
import { reducedFailure } from '@/core/monitoring';
import { AppEnum } from '@/graphql/schemaTypes.generated';
import { safeCacheUpdate } from '@/graphql/writes';
import { showAlert } from '@/platform/views/dialogs';
import { throwIfRefused } from '../../membership/throwIfRefused';
import { removeCachedAdmin, updateInvitations } from './cachedAdmins';
import {
  useDeletePendingCircleAdminInvitationMutation,
  useInviteCircleAdminMutation,
  useRemoveCircleAdminMutation,
} from './circleAdmins.generated';

const roleName = 'admin';

const appEnums: Partial<Record<App, AppEnum>> = { [App.Quorid]: AppEnum.QD, [App.Solvane]: AppEnum.ZQ };
const currentAppEnum = () => appEnums[currentApp()] ?? AppEnum.OVRA;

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

/** Changes a circle's admins at once, independently of the form. Nothing rejects: the user sees each failure. */
export function useCircleAdmins(circleId: string) {
  const [sendInvitation, { loading: isInviting }] = useInviteCircleAdminMutation();
  const [sendDeletion, { loading: isDeleting }] = useDeletePendingCircleAdminInvitationMutation();
  const [sendRemoval, { loading: isRemoving }] = useRemoveCircleAdminMutation();

  /** Resolves with whether the invitation was sent. */
  async function invite(email: string) {
    try {
      const { data } = await sendInvitation({
        variables: { input: { circleId, email, roleName, app: currentAppEnum() } },
        update: safeCacheUpdate((cache: ApolloCache, { data }) => {
          if (!data?.createManagingGroupInvitation) return;
          // The invitation's own id comes with the next load.
          const node = { __typename: 'ManagingGroupInvitation', id: email, email } as const;
          updateInvitations(cache, circleId, (edges) => [
            ...edges,
            { __typename: 'ManagingGroupsInvitationsEdge', node },
          ]);
        }),
      });
      throwIfRefused(Boolean(data?.createManagingGroupInvitation));
      return true;
    } catch (failure) {
      presentInviteFailure(failure);
      return false;
    }
  }

  async function deleteInvitation(email: string) {
    try {
      const { data } = await sendDeletion({
        variables: { input: { circleId, email, roleName } },
        update: safeCacheUpdate((cache: ApolloCache, { data }) => {
          if (!data?.deleteManagingGroupInvitation) return;
          updateInvitations(cache, circleId, (edges) => edges.filter(({ node }) => node.email !== email));
        }),
      });
      throwIfRefused(data?.deleteManagingGroupInvitation);
    } catch (failure) {
      void presentKWError(errors.ERROR_DELETING_PENDING_CIRCLE_ADMIN_INVITATION(failure));
    }
  }

  async function removeAdmin(userId: string) {
    try {
      const { data } = await sendRemoval({
        variables: { input: { circleId, userId, roleName } },
        update: safeCacheUpdate((cache: ApolloCache, { data }) => {
          if (data?.removeFromManagingGroup?.__typename === 'RemoveFromManagingGroupResult')
            removeCachedAdmin(cache, circleId, userId);
        }),
      });
      throwIfRefused(Boolean(data?.removeFromManagingGroup));
      if (data?.removeFromManagingGroup?.__typename === 'RemovingOnlyAdminNotAllowed') presentOnlyAdmin();
    } catch (failure) {
      void presentKWError(errors.ERROR_REMOVING_CIRCLE_ADMIN(failure));
    }
  }

  return { invite, deleteInvitation, removeAdmin, isChanging: isInviting || isDeleting || isRemoving };
}
