/*
 * Creates invitations to circles and lets people accept or reject them. An invitation made here is
 * shared: it names no user or email, and anybody who has its id can use it. A personal one names
 * its recipient and is used up by the answer. Accepting and rejecting both start at invitationFor,
 * and report a missing or used invitation as a typed result, not as an error.
 */
import { randomUUID } from 'node:crypto';
import { GraphQLError } from 'graphql';
import type { Context, Resolvers } from '../graphql';
import type { CircleInvitation } from '../rows';
import { checkAdmission, join } from './circles';
import { membership } from './membership';

const missing = { __typename: 'InviteDoesNotExist', message: 'This invitation no longer exists.' };
const alreadyAccepted = {
  __typename: 'InvitationAlreadyAccepted',
  message: 'You have already accepted this invitation.',
};

const isPersonal = ({ userId, email }: CircleInvitation) => Boolean(userId ?? email);

/** Responds to somebody else's invitation as if it didn't exist. */
function invitationFor({ cloud, person }: Context, id: string) {
  const invitation = cloud.store.circleInvitations.get(id);
  // Where the invitation names no user or email, the caller's own values stand in, so that part of
  // the comparison passes. A shared invitation therefore fits anybody, and one that names both
  // must match in both.
  const { userId = person.id, email = person.email } = invitation ?? {};
  return userId === person.id && email.toLowerCase() === person.email.toLowerCase() ? invitation : undefined;
}

export const resolvers: Resolvers = {
  Mutation: {
    createInvitation: (_: unknown, { circleId }: { circleId: string }, { cloud, person }: Context) => {
      const member = membership(cloud, circleId, person.id);
      // In a public circle any member may invite, in other circles only an admin.
      const mayInvite = cloud.store.circles.get(circleId)?.type === 'public' ? member : member?.isAdmin;
      if (!mayInvite) throw new GraphQLError('Not allowed to invite to this circle');
      return cloud.store.circleInvitations.put({ id: randomUUID(), circleId });
    },
    acceptInvitation: (_: unknown, { id }: { id: string }, context: Context) => {
      const { cloud, person } = context;
      const invitation = invitationFor(context, id);
      // The circle can be gone although the invitation was found, and the next line treats both
      // cases alike.
      const circle = cloud.store.circles.get(invitation?.circleId);
      if (!invitation || !circle) return missing;
      if (invitation.accepted) return alreadyAccepted;
      // Any member of a public circle can invite, so an invitation must not be a way around its requirements or fee.
      if (!invitation.asAdmin) checkAdmission(cloud, circle, person.id);
      const member = join(cloud, circle.id, person.id);
      // Has to follow join, which returns an existing membership unchanged. This way a person who
      // already is a member becomes an admin as well.
      if (invitation.asAdmin) cloud.store.circleMembers.put({ ...member, isAdmin: true });
      // A shared invitation isn't marked, or the next person would be told that it had already
      // been accepted.
      if (isPersonal(invitation)) cloud.store.circleInvitations.put({ ...invitation, accepted: true });
      return { __typename: invitation.asAdmin ? 'AdminInviteResult' : 'CircleInviteResult', circle };
    },
    rejectInvitation: (_: unknown, { id }: { id: string }, context: Context) => {
      const invitation = invitationFor(context, id);
      // Once accepted, an invitation can't be rejected any more, and the membership stays.
      if (!invitation || invitation.accepted) return missing;
      // A shared link stays valid for everybody else.
      if (isPersonal(invitation)) context.cloud.store.circleInvitations.remove(id);
      return { __typename: 'RejectResult', result: true };
    },
  },
};
