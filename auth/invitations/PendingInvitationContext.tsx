/*
 * Keeps the invitation that was opened last, from its link until it is cleared. receiveInvitations
 * delivers an id and a code, the server validates the pair, and the confirmed invitation is added
 * to the same state. A failed validation empties that state again. Consumers read it through
 * usePendingInvitation, which also gives them the call that signs up with the code.
 */
import axios from 'axios';
import { createContext, type ReactNode, useContext, useEffect, useMemo, useState } from 'react';
import { useAuth } from '@/common/contexts';
import { useLatestRequest, useStableCallback } from '@/common/helpers';
import { APIConfig, settings } from '@/core/config';
import { KWError, presentKWError } from '@/core/errors';
import { t } from '@/core/i18n';
import { reducedFailure } from '@/core/monitoring';
import { timeLimit } from '@/core/rest';
import { useAuthorizer } from '@/core/session';
import { showAlert } from '@/platform/views/dialogs';
import type { PendingInvitation } from './invitation';
import { receiveInvitations } from './invitationLinks';

/** The sign-up response. It has tokens if the user needs no further confirmation. */
export type EVCSignupResponse = {
  userConfirmed: boolean;
  accessToken?: string;
  refreshToken?: string;
  idToken?: string;
};

export type PendingInvitationValue = {
  /** The code with which the invited person signs up. */
  evc?: string;
  pendingInvitation?: PendingInvitation;
  /**
   * True from the arrival of a link until its invitation is confirmed or dropped.
   */
  validatingEVC: boolean;
  /**
   * Opening an invitation signs out any other user. This is true once that has happened, and if nobody was signed in:
   * whoever signs in afterwards stays signed in.
   */
  othersMayStay: boolean;
  letOthersStay: () => void;
  /** With an id, it clears only that invitation, and keeps one that was opened later. */
  clearPendingInvite: (invitationId?: string) => void;
  evcSignup: (
    invitation: PendingInvitation,
    evc: string,
    username: string,
    password: string,
  ) => Promise<EVCSignupResponse>;
};

const PendingInvitationContext = createContext<PendingInvitationValue>({
  validatingEVC: false,
  othersMayStay: false,
  letOthersStay() {},
  clearPendingInvite() {},
  evcSignup: () => Promise.reject(new Error('Using a pending invitation outside of the provider')),
});

export const usePendingInvitation = () => useContext(PendingInvitationContext);

/**
 * id and evc come from the link; invitation is missing until the server has confirmed them. With
 * all of it in one object, a new link replaces everything at once, othersMayStay included.
 */
type Pending = { id: string; evc: string; invitation?: PendingInvitation; othersMayStay?: boolean };

export function PendingInvitationContextProvider({ children }: { children: ReactNode }) {
  const authorizer = useAuthorizer();
  const { loading, isLoggedIn } = useAuth();
  const [pending, setPending] = useState<Pending>();
  // Each call makes the earlier requests outdated and returns a function that tells whether its
  // own request is still the latest.
  const startRequest = useLatestRequest();
  // Setting state during render makes React render again before it goes on to the children. The
  // check of othersMayStay ends the repetition, and the check of loading keeps an unsettled
  // session from counting as nobody signed in.
  if (pending && !pending.othersMayStay && !loading && !isLoggedIn) setPending({ ...pending, othersMayStay: true });

  useEffect(
    () =>
      receiveInvitations(async (inviteId, evc) => {
        // Comes before the await, so that a link opened during this validation makes this one
        // outdated.
        const isLatest = startRequest();
        // Drops the previous invitation at once, as its details must not stand next to the new
        // code.
        setPending({ id: inviteId, evc });
        try {
          const invitation = await validate(inviteId, evc);
          // Adds to the current state, which keeps an othersMayStay that was set during the
          // request.
          if (isLatest()) setPending((current) => current && { ...current, invitation });
        } catch (failure) {
          // The failure of an outdated link would otherwise wipe the newer invitation and show a
          // dialog about the wrong one.
          if (!isLatest()) return;
          setPending(undefined);
          await presentInvalidInvitation(failure);
        }
      }),
    [startRequest],
  );

  const clearPendingInvite = useStableCallback((invitationId?: string) => {
    // With invitation A pending, a call with the id of B does nothing, while a call without an id
    // clears A.
    if (invitationId && invitationId !== pending?.id) return;
    // A validation that is still running must not bring the invitation back.
    startRequest();
    setPending(undefined);
  });

  const value = useMemo<PendingInvitationValue>(
    () => ({
      evc: pending?.evc,
      pendingInvitation: pending?.evc ? pending.invitation : undefined,
      validatingEVC: Boolean(pending && !pending.invitation),
      othersMayStay: Boolean(pending?.othersMayStay),
      // The invitation stays pending, so the invited person still finds it after signing in.
      letOthersStay: () => setPending((current) => current && { ...current, othersMayStay: true }),
      clearPendingInvite,
      // Only creates the account and returns the response. It neither uses the tokens in it nor
      // clears the invitation; both are left to the caller.
      async evcSignup(invitation, evc, username, password) {
        try {
          const { clientId } = await authorizer.getAuthClientConfig();
          const { data } = await axios.post<EVCSignupResponse>(
            `${settings.signUpBaseURL}/auth/v1/api/signup`,
            {
              clientId,
              username,
              email: invitation.email,
              password,
              originalUrl: 'kw-qd://evc-signup',
              inviteId: invitation.id,
              evc,
            },
            timeLimit,
          );
          return data;
        } catch (failure) {
          // Logs the reduced failure rather than the error itself, because an axios error carries
          // its request, here with the password and the code.
          console.warn('Error signing up', reducedFailure(failure));
          throw failure;
        }
      },
    }),
    [authorizer, clearPendingInvite, pending],
  );
  return <PendingInvitationContext value={value}>{children}</PendingInvitationContext>;
}

async function validate(inviteId: string, evc: string) {
  const { data } = await axios.post<{ invitation?: PendingInvitation }>(
    `${APIConfig.appsBaseUrl}/auth/v1/api/invite-validations`,
    { inviteId, evc },
    timeLimit,
  );
  // Counts as a failed validation. If undefined were stored instead, validatingEVC would stay
  // true.
  if (!data.invitation) throw new Error('The response has no invitation');
  return data.invitation;
}

/**
 * Status 400 is taken for a wrong or expired code. Other failures, such as a timeout or a status
 * of 500, get the general error dialog.
 */
async function presentInvalidInvitation(failure: unknown) {
  console.warn('Error validating invitation EVC', reducedFailure(failure));
  if (axios.isAxiosError(failure) && failure.response?.status === 400)
    showAlert(t('Sorry, that invitation code is not valid or has expired.'));
  else await presentKWError(new KWError(failure));
}
