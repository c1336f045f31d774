/*
 * Compares the email address of the pending invitation with that of the signed-in user and acts on
 * the result. A match leads to enrollment; a mismatch signs the user out, unless others may stay.
 * The invitation itself lives in PendingInvitationContext, whose provider must therefore be
 * further up. This provider reads it, marks that others may stay and clears it after acceptance.
 */
import { createContext, type ReactNode, useCallback, useContext, useEffect, useEffectEvent, useMemo } from 'react';
import { useAuth, useUserProfile } from '@/common/contexts';
import { useCurrentAppState } from '@/common/helpers';
import { useScreenNavigation } from '@/common/navigation';
import { presentCustomKWError } from '@/core/errors';
import { t } from '@/core/i18n';
import { errorClient, reducedFailure } from '@/core/monitoring';
import { restApiClient } from '@/core/rest';
import { showAlert } from '@/platform/views/dialogs';
import { enrollmentRoute } from '../routes';
import { usePendingInvitation } from './PendingInvitationContext';

type InvitationsValue = {
  /** The pending invitation is for someone other than the signed-in user. */
  newUserInviteDetected: boolean;
  sameUserInviteDetected: boolean;
  acceptInvitation: (invitationId: string) => Promise<unknown>;
};

const InvitationsContext = createContext<InvitationsValue>({
  newUserInviteDetected: false,
  sameUserInviteDetected: false,
  // Outside the provider the flags just read as false, while an attempt to accept fails visibly.
  acceptInvitation: () => Promise.reject(new Error('Using invitations outside of the provider')),
});

export const useInvitations = () => useContext(InvitationsContext);

/**
 * Navigates the invited user to enrollment. Any other user who is signed in when the link is opened is signed out, so
 * that the invitee can sign in.
 */
export function InvitationsContextProvider({ children }: { children: ReactNode }) {
  const { pendingInvitation, othersMayStay, letOthersStay, clearPendingInvite } = usePendingInvitation();
  const { data: profile, error: profileError, refetch: refetchProfile } = useUserProfile();
  const { loading, logOut, coreBaseUri } = useAuth();
  const navigation = useScreenNavigation();
  const { currentAppState } = useCurrentAppState();

  // The server compares e-mail addresses without regard to case, too.
  const email = profile?.user?.profile?.email?.toLowerCase();
  const invitedEmail = pendingInvitation?.email.toLowerCase();
  // Both flags stay false until both addresses are known. Otherwise a profile that is still
  // loading would look like another user and cause a sign-out.
  const isComparable = Boolean(email && invitedEmail);
  const sameUserInviteDetected = isComparable && email === invitedEmail;
  // With user A signed in and an invitation for B, this is true until letOthersStay runs, and
  // false from then on.
  const newUserInviteDetected = isComparable && email !== invitedEmail && !othersMayStay;

  // Opening the same link again brings a new invitation object and so navigates again. Setting
  // othersMayStay keeps the object and doesn't.
  useEffect(() => {
    if (pendingInvitation && sameUserInviteDetected) navigation.navigate(...enrollmentRoute({ pendingInvitation }));
  }, [navigation, pendingInvitation, sameUserInviteDetected]);

  // A profile error matters here only while it prevents the comparison, so it is left alone when
  // no invitation is pending or an address is already loaded.
  const invitationError = pendingInvitation && !email && profileError;
  // An effect event reads the current refetchProfile without depending on it. The dialog thus
  // appears when the error changes, for instance after a failed retry, and not when only the
  // function does.
  const presentInvitationError = useEffectEvent((error: unknown) =>
    presentCustomKWError(error, t('Try Again'), refetchProfile),
  );
  useEffect(() => {
    if (invitationError) void presentInvitationError(invitationError);
  }, [invitationError]);

  useEffect(() => {
    // In the background the sign-out waits. The effect runs again when the app becomes active, so
    // the user sees the dialog that explains it.
    if (!newUserInviteDetected || currentAppState !== 'active') return;
    // Makes newUserInviteDetected false, so that one opened invitation signs out one user. Without
    // it, the next person to sign in with another address would be signed out as well.
    letOthersStay();
    showAlert(t('New user invite detected'), t('Signing out.'));
    logOut().catch(errorClient.notify);
  }, [newUserInviteDetected, currentAppState, letOthersStay, logOut]);

  const acceptInvitation = useCallback(
    async (invitationId: string) => {
      // While useAuth is loading, no request is sent and the promise resolves to undefined.
      if (loading) return;
      try {
        const { data } = await restApiClient.client.patch<unknown>(
          `${coreBaseUri}/v1/invitations/${encodeURIComponent(invitationId)}`,
          { status: 'ACCEPTED' },
        );
        // Reached only after the server has accepted. After a failure the invitation stays pending
        // and can be accepted again.
        clearPendingInvite(invitationId);
        return data;
      } catch (failure) {
        console.warn('Error accepting invitation', reducedFailure(failure));
        throw failure;
      }
    },
    [loading, coreBaseUri, clearPendingInvite],
  );

  const value = useMemo(
    () => ({ newUserInviteDetected, sameUserInviteDetected, acceptInvitation }),
    [newUserInviteDetected, sameUserInviteDetected, acceptInvitation],
  );
  return <InvitationsContext value={value}>{children}</InvitationsContext>;
}
