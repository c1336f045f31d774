/*
 * Validates invitations to an account and accepts them. Validation needs no session but the
 * invitation's code, whereas acceptance needs a signed-in user whose email is the invited one.
 * Accepting adds a membership and, if necessary, a patient record, and then marks the invitation
 * as accepted.
 */
import { randomUUID } from 'node:crypto';
import type { Cloud } from '../cloud';
import { open, Refusal, type Route, signedIn, text } from '../routes';
import type { Invitation } from '../rows';

const hasExpired = ({ expiresAt }: Invitation) => Date.parse(expiresAt) < Date.now();

export function openInvitation({ store }: Cloud, id: string, code: string): Invitation {
  const invitation = store.invitations.get(id);
  // An unknown ID gives an undefined code, which never equals the given string. All causes share
  // one answer, so it doesn't reveal which one applied.
  if (invitation?.code !== code || invitation.accepted || hasExpired(invitation)) {
    throw new Refusal(400, 'InvalidInvitation', 'The invitation is not valid or has expired');
  }
  return invitation;
}

const shown = ({ store }: Cloud, { id, email, accountId }: Invitation) => ({
  id,
  email,
  account: accountId,
  accountName: store.accounts.get(accountId)?.name,
});

export const routes: Route[] = [
  open('POST /auth/v1/api/invite-validations', ({ cloud, fields }) => ({
    invitation: shown(cloud, openInvitation(cloud, text(fields, 'inviteId'), String(fields.evc ?? ''))),
  })),

  signedIn('PATCH /v1/invitations/:id', ({ cloud, person, params, fields }) => {
    const invitation = cloud.store.invitations.get(params.id);
    if (!invitation || invitation.email.toLowerCase() !== person.email.toLowerCase() || hasExpired(invitation))
      throw new Refusal(404, 'NotFound', 'There is no such invitation');
    if (fields.status !== 'ACCEPTED') throw new Refusal(400, 'InvalidParameterException', 'status must be ACCEPTED');
    const { accountId, projectId } = invitation;
    // The ID is built from user and account, so accepting again addresses the same membership.
    cloud.store.memberships.put({ id: `${person.id} ${accountId}`, userId: person.id, accountId });
    const patient = { userId: person.id, accountId, projectId };
    // An existing patient of this project is kept, along with the records that refer to it.
    if (!cloud.store.patients.where(patient).length) cloud.store.patients.put({ id: randomUUID(), ...patient });
    cloud.store.invitations.put({ ...invitation, accepted: true });
    return { ...shown(cloud, invitation), status: 'ACCEPTED' };
  }),
];
