/*
 * Sends the user's answer to an invitation to the server and brings the local state in line.
 * Accepting an organisation's invitation writes its account to the cache as part of the mutation
 * and then announces it, while accepting a circle's starts loading that circle in the background.
 * Rejecting only returns the server's answer.
 */
import type { ApolloCache, ApolloClient } from '@apollo/client';
import { CircleType } from '@/graphql/schemaTypes.generated';
import { safeCacheUpdate } from '@/graphql/writes';
import { getTimeZone } from '@/platform/device/locale';
import { addAccountToCache } from './addAccountToCache';
import { addInvitedCircleToMyCircles } from './addInvitedCircleToMyCircles';
import {
  AcceptInvitationDocument,
  type AcceptInvitationMutation,
  type CircleInvite_CircleInviteResultFragment,
  RejectInvitationDocument,
} from './invitations.generated';
import { announceOrganizationInviteAccepted } from './organizationInviteAccepted';

type Invitation = { client: ApolloClient; id: string };

const addInvitedAccount = safeCacheUpdate(
  (cache: ApolloCache, { data }: { data?: AcceptInvitationMutation | null }) => {
    const result = data?.acceptInvitation;
    if (result?.__typename === 'OrgInviteResult' && result.account) addAccountToCache(cache, result.account);
  },
);

/** Also resolves if the invitation is gone, was accepted before or needs another sign-in: check `__typename`. */
export async function acceptInvite({ client, id }: Invitation) {
  const { data } = await client.mutate({
    mutation: AcceptInvitationDocument,
    variables: { id, localTimezone: getTimeZone() },
    update: addInvitedAccount,
  });
  const result = data?.acceptInvitation ?? null;
  // Announced even if the account was already cached or is missing from the result.
  if (result?.__typename === 'OrgInviteResult') announceOrganizationInviteAccepted();
  // The `in` check narrows the union to the circle and admin results. The call is not awaited, so
  // the caller has its result before the circle is in the list, as the tries can take seconds.
  if (result && 'circle' in result && result.circle) void addInvitedCircleToMyCircles(client, result.circle.id);
  return result;
}

export async function rejectInvite({ client, id }: Invitation) {
  const { data } = await client.mutate({
    mutation: RejectInvitationDocument,
    variables: { id, localTimezone: getTimeZone() },
  });
  return data?.rejectInvitation ?? null;
}

/**
 * A version 2 link names the circle itself, and the server has no invitation for it. This returns what accepting one
 * would.
 */
export const viewInvitedPublicCircle = (id: string, name: string): CircleInvite_CircleInviteResultFragment => ({
  __typename: 'CircleInviteResult',
  circle: { __typename: 'Circle', id, name, type: CircleType.public },
});
