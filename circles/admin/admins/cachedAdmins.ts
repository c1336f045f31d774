/*
 * Edits the admins and invitations of one circle inside the cached result of
 * `CircleToEditDocument`, without a request. Both functions copy the query's data and replace one
 * list of edges, so the rest of the data is written back as it was.
 */
import type { ApolloCache } from '@apollo/client';
import { CircleToEditDocument, type CircleToEditQuery } from '../form/circleToEdit.generated';

type Invitations = NonNullable<CircleToEditQuery['managingGroupsInvitations']>['edges'];

// Both go through the screen's whole query. Its edges aren't normalised, and would lose what a smaller one leaves out.
const toEdit = (circleId: string) => ({ query: CircleToEditDocument, variables: { id: circleId } });

export const updateInvitations = (
  cache: ApolloCache,
  circleId: string,
  change: (invitations: Invitations) => Invitations,
) =>
  cache.updateQuery(toEdit(circleId), (data) => {
    // Returning undefined makes Apollo skip the write, so a query that isn't cached, or has no
    // invitations, stays untouched.
    if (!data?.managingGroupsInvitations) return undefined;
    const { managingGroupsInvitations: invitations } = data;
    return { ...data, managingGroupsInvitations: { ...invitations, edges: change(invitations.edges) } };
  });

export const removeCachedAdmin = (cache: ApolloCache, circleId: string, userId: string) =>
  cache.updateQuery(toEdit(circleId), (data) => {
    if (!data?.circle?.managingGroups) return undefined;
    const { managingGroups: admins } = data.circle;
    const edges = admins.edges.filter(({ node }) => node.userId !== userId);
    return { ...data, circle: { ...data.circle, managingGroups: { ...admins, edges } } };
  });
