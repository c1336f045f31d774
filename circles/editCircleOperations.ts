// biome-ignore-all format: made by codegen, do not edit
// biome-ignore-all lint: made by codegen, do not edit
// biome-ignore-all assist: made by codegen, do not edit
import { document } from '../graphql/document';
import { queryHook, lazyQueryHook, mutationHook } from '../graphql/hooks';
import { type Conditions_CircleRestrictionsFragment, Conditions_CircleRestrictionsFragmentDoc } from './aboutCircle';
import { BasicCircleFragmentDoc } from './leaderboards';
import { type BasicUserFragment, type BasicAccountFragment } from '../graphql/mainApiFragments';
import type * as Types from '../graphql/schemaTypes';
export type VerifiedCircleAdmin_CircleManagingGroupsEdgeFragment = { __typename: 'CircleManagingGroupsEdge'; role: Types.CircleManagingGroupsUserRole | null; node: { __typename: 'User'; userId: string; profile: { __typename: 'UserProfile'; displayName: string | null; givenName: string | null; familyName: string | null; picture: string | null } | null; fast: { __typename: 'Fast'; id: string; start: string | null; goalDuration: number | null; end: string | null; isStale: boolean | null; deleted: boolean | null } | null } };
export const VerifiedCircleAdmin_CircleManagingGroupsEdgeFragmentDoc = document<VerifiedCircleAdmin_CircleManagingGroupsEdgeFragment, unknown>(`
fragment VerifiedCircleAdmin_CircleManagingGroupsEdge on CircleManagingGroupsEdge {
  role
  node {
    userId
    profile {
      displayName
      givenName
      familyName
      picture
    }
    fast {
      id
      start
      goalDuration
      end
      isStale
      deleted
    }
  }
}`, () => []);
export type CircleAdmins_CircleFragment = { __typename: 'Circle'; managingGroups: { __typename: 'CircleManagingGroupsConnection'; edges: Array<{ __typename: 'CircleManagingGroupsEdge'; node: { __typename: 'User'; userId: string } }> } | null };
export const CircleAdmins_CircleFragmentDoc = document<CircleAdmins_CircleFragment, unknown>(`
fragment CircleAdmins_Circle on Circle {
  managingGroups {
    edges {
      node {
        userId
      }
    }
  }
}`, () => []);
export type CircleAdminsInvitations_QueryFragment = { managingGroupsInvitations: { __typename: 'ManagingGroupsInvitationsConnection'; edges: Array<{ __typename: 'ManagingGroupsInvitationsEdge'; node: { __typename: 'ManagingGroupInvitation'; id: string; email: string | null } }> } | null };
export const CircleAdminsInvitations_QueryFragmentDoc = document<CircleAdminsInvitations_QueryFragment, unknown>(`
fragment CircleAdminsInvitations_Query on Query {
  managingGroupsInvitations(filterBy: {circleId: $id, roleName: admin}) {
    edges {
      node {
        id
        email
      }
    }
  }
}`, () => []);
export type CircleToEditQuery = { circle: { __typename: 'Circle'; id: string; preferredLanguage: string | null; topicFocus: Array<Types.CircleTopicFocus> | null; geographicalArea: string | null; forumSettings: { __typename: 'ForumSettings'; userSettings: { __typename: 'UserSettings'; topLevelPost: boolean | null; comment: boolean | null; includeImages: boolean | null; includeLinks: boolean | null } | null; notificationSettings: { __typename: 'NotificationSettings'; ovra: { __typename: 'OvraNotificationSettings'; moodUpdates: boolean | null; joinCircle: boolean | null; weeklyTopOvraPointUsers: boolean | null; fastDuration: { __typename: 'FastDurationRange'; minimum: number | null; maximum: number | null } | null } | null } | null } | null; restrictions: Conditions_CircleRestrictionsFragment | null; subscription: { __typename: 'CircleSubscription'; fee: number | null; currency: Types.Currency | null } | null; managingGroups: { __typename: 'CircleManagingGroupsConnection'; edges: Array<{ __typename: 'CircleManagingGroupsEdge'; role: Types.CircleManagingGroupsUserRole | null; node: { __typename: 'User'; userId: string; profile: { __typename: 'UserProfile'; displayName: string | null; givenName: string | null; familyName: string | null; picture: string | null } | null; fast: { __typename: 'Fast'; id: string; start: string | null; goalDuration: number | null; end: string | null; isStale: boolean | null; deleted: boolean | null } | null } }> } | null; name: string | null; type: Types.CircleType | null; description: string | null; owner: BasicUserFragment | null; owningAccount: BasicAccountFragment | null; image: string | null; isMember: boolean | null; circleStats: { __typename: 'CircleStats'; memberCount: number | null; activelyFastingCount: number | null; activeUserCount: number | null } | null } | null; managingGroupsInvitations: { __typename: 'ManagingGroupsInvitationsConnection'; edges: Array<{ __typename: 'ManagingGroupsInvitationsEdge'; node: { __typename: 'ManagingGroupInvitation'; id: string; email: string | null } }> } | null };
export type CircleToEditQueryVariables = { id: string };
export const CircleToEditDocument = document<CircleToEditQuery, CircleToEditQueryVariables>(`
query CircleToEdit($id: ID!) {
  circle(id: $id) {
    id
    preferredLanguage
    topicFocus
    geographicalArea
    forumSettings {
      userSettings {
        topLevelPost
        comment
        includeImages
        includeLinks
      }
      notificationSettings {
        ovra {
          moodUpdates
          joinCircle
          weeklyTopOvraPointUsers
          fastDuration {
            minimum
            maximum
          }
        }
      }
    }
    restrictions {
      ...Conditions_CircleRestrictions
    }
    subscription {
      fee
      currency
    }
    managingGroups {
      edges {
        ...VerifiedCircleAdmin_CircleManagingGroupsEdge
      }
    }
    ...BasicCircle
  }
  managingGroupsInvitations(filterBy: {circleId: $id, roleName: admin}) {
    edges {
      node {
        id
        email
      }
    }
  }
}`, () => [Conditions_CircleRestrictionsFragmentDoc, VerifiedCircleAdmin_CircleManagingGroupsEdgeFragmentDoc, BasicCircleFragmentDoc]);
export const useCircleToEditQuery = queryHook(CircleToEditDocument);
export const useCircleToEditLazyQuery = lazyQueryHook(CircleToEditDocument);
export type EditCircleMutation = { editCircle: { __typename: 'CirclePayload'; circle: { __typename: 'Circle'; id: string; preferredLanguage: string | null; topicFocus: Array<Types.CircleTopicFocus> | null; geographicalArea: string | null; forumSettings: { __typename: 'ForumSettings'; userSettings: { __typename: 'UserSettings'; topLevelPost: boolean | null; comment: boolean | null; includeImages: boolean | null; includeLinks: boolean | null } | null; notificationSettings: { __typename: 'NotificationSettings'; ovra: { __typename: 'OvraNotificationSettings'; moodUpdates: boolean | null; joinCircle: boolean | null; weeklyTopOvraPointUsers: boolean | null; fastDuration: { __typename: 'FastDurationRange'; minimum: number | null; maximum: number | null } | null } | null } | null } | null; name: string | null; type: Types.CircleType | null; description: string | null; owner: BasicUserFragment | null; managingGroups: { __typename: 'CircleManagingGroupsConnection'; edges: Array<{ __typename: 'CircleManagingGroupsEdge'; role: Types.CircleManagingGroupsUserRole | null; node: { __typename: 'User'; userId: string } }> } | null; owningAccount: BasicAccountFragment | null; image: string | null; isMember: boolean | null; circleStats: { __typename: 'CircleStats'; memberCount: number | null; activelyFastingCount: number | null; activeUserCount: number | null } | null; subscription: { __typename: 'CircleSubscription'; fee: number | null; currency: Types.Currency | null } | null } | null } | null };
export type EditCircleMutationVariables = { input: Types.EditCircleInput };
export const EditCircleDocument = document<EditCircleMutation, EditCircleMutationVariables>(`
mutation EditCircle($input: EditCircleInput!) {
  editCircle(input: $input) {
    circle {
      id
      preferredLanguage
      topicFocus
      geographicalArea
      forumSettings {
        userSettings {
          topLevelPost
          comment
          includeImages
          includeLinks
        }
        notificationSettings {
          ovra {
            moodUpdates
            joinCircle
            weeklyTopOvraPointUsers
            fastDuration {
              minimum
              maximum
            }
          }
        }
      }
      ...BasicCircle
    }
  }
}`, () => [BasicCircleFragmentDoc]);
export const useEditCircleMutation = mutationHook(EditCircleDocument);
export type DeleteCircleMutation = { deleteCircle: { __typename: 'CirclePayload'; circle: { __typename: 'Circle'; id: string } | null } | null };
export type DeleteCircleMutationVariables = { input: Types.DeleteCircleInput };
export const DeleteCircleDocument = document<DeleteCircleMutation, DeleteCircleMutationVariables>(`
mutation DeleteCircle($input: DeleteCircleInput!) {
  deleteCircle(input: $input) {
    circle {
      id
    }
  }
}`, () => []);
export const useDeleteCircleMutation = mutationHook(DeleteCircleDocument);
export type InviteCircleAdminMutation = { createManagingGroupInvitation: { __typename: 'ManagingGroupInvitation'; id: string; signupOrLoginLink: string | null } | null };
export type InviteCircleAdminMutationVariables = { input: Types.CreateManagingGroupInvitationInput };
export const InviteCircleAdminDocument = document<InviteCircleAdminMutation, InviteCircleAdminMutationVariables>(`
mutation InviteCircleAdmin($input: CreateManagingGroupInvitationInput!) {
  createManagingGroupInvitation(input: $input) {
    id
    signupOrLoginLink
  }
}`, () => []);
export const useInviteCircleAdminMutation = mutationHook(InviteCircleAdminDocument);
export type DeletePendingCircleAdminInvitationMutation = { deleteManagingGroupInvitation: boolean | null };
export type DeletePendingCircleAdminInvitationMutationVariables = { input: Types.DeleteManagingGroupInvitationInput };
export const DeletePendingCircleAdminInvitationDocument = document<DeletePendingCircleAdminInvitationMutation, DeletePendingCircleAdminInvitationMutationVariables>(`
mutation DeletePendingCircleAdminInvitation($input: DeleteManagingGroupInvitationInput!) {
  deleteManagingGroupInvitation(input: $input)
}`, () => []);
export const useDeletePendingCircleAdminInvitationMutation = mutationHook(DeletePendingCircleAdminInvitationDocument);
export type RemoveCircleAdminMutation = { removeFromManagingGroup: { __typename: 'RemoveFromManagingGroupResult'; _: boolean | null } | { __typename: 'RemovingOnlyAdminNotAllowed'; message: string | null } | null };
export type RemoveCircleAdminMutationVariables = { input: Types.RemoveFromManagingGroupInput };
export const RemoveCircleAdminDocument = document<RemoveCircleAdminMutation, RemoveCircleAdminMutationVariables>(`
mutation RemoveCircleAdmin($input: RemoveFromManagingGroupInput!) {
  removeFromManagingGroup(input: $input) {
    ... on RemoveFromManagingGroupResult {
      _
    }
    ... on RemovingOnlyAdminNotAllowed {
      message
    }
  }
}`, () => []);
export const useRemoveCircleAdminMutation = mutationHook(RemoveCircleAdminDocument);
