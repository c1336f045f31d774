/*
 * Asks the server for an invitation, then either shares its link or returns it. Each call sends
 * the mutation again, so a caller that needs the same link twice should keep the first one.
 */
import type { ApolloClient } from '@apollo/client';
import { circleInviteLinks } from './circleInviteLinks';
import { CreateCircleInvitationDocument } from './invitations.generated';

type NewInvitation = {
  client: ApolloClient;
  circleId: string;
  /** For a private circle of an organisation: the invitation is created in that account. */
  owningAccountId?: string;
};

async function createInvitation({ client, circleId, owningAccountId }: NewInvitation) {
  const { data } = await client.mutate({
    mutation: CreateCircleInvitationDocument,
    variables: { circleId },
    context: { owningAccountId },
  });
  // Stops the chain here, so no link is made without an invitation id.
  if (!data?.createInvitation) throw new Error('The server created no invitation');
  return data.createInvitation.id;
}

export const shareCircleInvite = (invitation: NewInvitation) =>
  createInvitation(invitation).then(circleInviteLinks.showShareSheet);

export const getCircleInviteGeneratedLink = (invitation: NewInvitation) =>
  createInvitation(invitation).then(circleInviteLinks.getInviteUrl);
