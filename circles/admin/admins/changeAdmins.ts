/*
 * Invites and removes circle admins on the server, and then brings the cached query of the edit
 * form in line. Each change goes through a helper that gets the request together with a way to
 * reload the circle and look for the outcome there. The cache update comes after that helper has
 * resolved, and a rejection skips it.
 */
import type { ApolloClient } from '@apollo/client';
import { App, currentApp } from '@/core/config';
import { AppEnum } from '@/graphql/schemaTypes.generated';
import { accepted, changeOnce, entryCreator, safeCacheUpdate } from '@/graphql/writes';
import { circleToEdit } from '../form/circleToEdit';
import type { CircleToEditQuery } from '../form/circleToEdit.generated';
import {
  DeletePendingCircleAdminInvitationDocument,
  InviteCircleAdminDocument,
  RemoveCircleAdminDocument,
} from './circleAdmins.generated';

type Invitation = { id: string; email: string | null };

const roleName = 'admin';

const appEnums: Partial<Record<App, AppEnum>> = { [App.Quorid]: AppEnum.QD, [App.Solvane]: AppEnum.ZQ };
/**
 * An app without an entry in the table gets OVRA, so a new app needs an entry unless that value
 * fits it.
 */
const currentAppEnum = () => appEnums[currentApp()] ?? AppEnum.OVRA;

/**
 * Undefined means that the invitations aren't known, which differs from an empty list. The check
 * in `deleteInvitation` relies on this.
 */
const invitationsIn = (data: CircleToEditQuery | null | undefined) =>
  data?.managingGroupsInvitations?.edges.map(({ node }) => node);

const updateInvitations = safeCacheUpdate(
  ({ cache }: ApolloClient, circleId: string, change: (invitations: Invitation[]) => Invitation[]) =>
    circleToEdit.update(cache, circleId, (data) => {
      if (!data.managingGroupsInvitations) return undefined;
      // The edges are rebuilt from `id` and `email` alone. A field added to the invitations in the
      // query has to be added here too, or the written data would lack it.
      const edges = change(invitationsIn(data) ?? []).map(({ id, email }) => ({
        __typename: 'ManagingGroupsInvitationsEdge' as const,
        node: { __typename: 'ManagingGroupInvitation' as const, id, email },
      }));
      return { ...data, managingGroupsInvitations: { ...data.managingGroupsInvitations, edges } };
    }),
);

const createInvitation = entryCreator<Invitation>();

export async function inviteAdmin(client: ApolloClient, circleId: string, email: string) {
  const invitation = await createInvitation({
    draft: { circleId, email },
    known: invitationsIn(circleToEdit.read(client.cache, circleId)),
    reload: () => circleToEdit.reload(client, circleId).then(invitationsIn),
    // Letter case is ignored, so an invitation listed in lower case still matches an email typed
    // with capitals.
    isSame: (other) => other.email?.toLowerCase() === email.toLowerCase(),
    async send() {
      const input = { circleId, email, roleName, app: currentAppEnum() } as const;
      const { data } = await accepted(client.mutate({ mutation: InviteCircleAdminDocument, variables: { input } }));
      return { id: data.createManagingGroupInvitation.id, email };
    },
  });
  // Filtering by id first keeps the invitation from appearing twice if the cached list already
  // holds it.
  updateInvitations(client, circleId, (others) => [...others.filter(({ id }) => id !== invitation.id), invitation]);
}

export async function deleteInvitation(client: ApolloClient, circleId: string, email: string) {
  const isListed = (invitation: Invitation) => invitation.email === email;
  const variables = { input: { circleId, email, roleName } } as const;
  // The second function checks the outcome. `=== false` asks for a loaded list without this email:
  // a missing list gives undefined, which doesn't pass as deleted.
  await changeOnce(
    () => accepted(client.mutate({ mutation: DeletePendingCircleAdminInvitationDocument, variables })),
    async () => invitationsIn(await circleToEdit.reload(client, circleId))?.some(isListed) === false,
  );
  updateInvitations(client, circleId, (invitations) => invitations.filter((each) => !isListed(each)));
}

const removeCachedAdmin = safeCacheUpdate(({ cache }: ApolloClient, circleId: string, userId: string) =>
  circleToEdit.update(cache, circleId, (data) => {
    if (!data.circle?.managingGroups) return undefined;
    const { managingGroups: admins } = data.circle;
    const edges = admins.edges.filter(({ node }) => node.userId !== userId);
    return { ...data, circle: { ...data.circle, managingGroups: { ...admins, edges } } };
  }),
);

/** Resolves with false if the user is the circle's only admin, who has to stay. */
export async function removeAdmin(client: ApolloClient, circleId: string, userId: string) {
  const variables = { input: { circleId, userId, roleName } } as const;
  const result = await changeOnce(
    () => accepted(client.mutate({ mutation: RemoveCircleAdminDocument, variables })),
    async () => {
      const { circle } = (await circleToEdit.reload(client, circleId)) ?? {};
      return circle?.managingGroups?.edges.some(({ node }) => node.userId === userId) === false;
    },
  );
  // This refusal arrives as a normal result and not as an error. Returning here skips the cache
  // update, so the admin stays in the list. An empty `result` isn't a refusal and goes on to the
  // update.
  if (result?.data.removeFromManagingGroup.__typename === 'RemovingOnlyAdminNotAllowed') return false;
  removeCachedAdmin(client, circleId, userId);
  return true;
}
