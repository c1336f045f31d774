// biome-ignore-all format: made by codegen, do not edit
// biome-ignore-all lint: made by codegen, do not edit
// biome-ignore-all assist: made by codegen, do not edit
import { document } from '../graphql/document';
import { queryHook, lazyQueryHook, mutationHook } from '../graphql/hooks';
export type RemoveUserFromCircleMutation = { removeFromCircle: boolean | null };
export type RemoveUserFromCircleMutationVariables = { circleId: string; userId: string };
export const RemoveUserFromCircleDocument = document<RemoveUserFromCircleMutation, RemoveUserFromCircleMutationVariables>(`
mutation RemoveUserFromCircle($circleId: ID!, $userId: String!) {
  removeFromCircle(id: $circleId, userId: $userId)
}`, () => []);
export const useRemoveUserFromCircleMutation = mutationHook(RemoveUserFromCircleDocument);
export type UpdatePublicCircles_CircleFragment = { __typename: 'Circle'; id: string; isMember: boolean | null; circleStats: { __typename: 'CircleStats'; memberCount: number | null; activelyFastingCount?: number | null; activeUserCount?: number | null } | null };
export const UpdatePublicCircles_CircleFragmentDoc = document<UpdatePublicCircles_CircleFragment, unknown>(`
fragment UpdatePublicCircles_Circle on Circle {
  id
  isMember
  circleStats {
    memberCount
    activelyFastingCount @include(if: $isOvra)
    activeUserCount(date: $date) @skip(if: $isOvra)
  }
}`, () => []);
export type UpdatePublicCircles_Circle_NoDateVarFragment = { __typename: 'Circle'; id: string; isMember: boolean | null; circleStats: { __typename: 'CircleStats'; memberCount: number | null; activeUserCount: number | null } | null };
export const UpdatePublicCircles_Circle_NoDateVarFragmentDoc = document<UpdatePublicCircles_Circle_NoDateVarFragment, unknown>(`
fragment UpdatePublicCircles_Circle_NoDateVar on Circle {
  id
  isMember
  circleStats {
    memberCount
    activeUserCount
  }
}`, () => []);
export type NamedCircleFragment = { __typename: 'Circle'; id: string; name: string | null };
export const NamedCircleFragmentDoc = document<NamedCircleFragment, unknown>(`
fragment NamedCircle on Circle {
  id
  name
}`, () => []);
export type MyCirclesQueryQuery = { user: { __typename: 'User'; userId: string; circlesConnection: { __typename: 'UserCirclesConnection'; edges: Array<{ __typename: 'UserCirclesEdge'; node: NamedCircleFragment }> } | null } | null };
export type MyCirclesQueryQueryVariables = { userId: string };
export const MyCirclesQueryDocument = document<MyCirclesQueryQuery, MyCirclesQueryQueryVariables>(`
query MyCirclesQuery($userId: ID!) {
  user(userId: $userId) {
    userId
    circlesConnection {
      edges {
        node {
          ...NamedCircle
        }
      }
    }
  }
}`, () => [NamedCircleFragmentDoc]);
export const useMyCirclesQueryQuery = queryHook(MyCirclesQueryDocument);
export const useMyCirclesQueryLazyQuery = lazyQueryHook(MyCirclesQueryDocument);
export type FastingUserFragment = { __typename: 'User'; fast: { __typename: 'Fast'; id: string } | null };
export const FastingUserFragmentDoc = document<FastingUserFragment, unknown>(`
fragment FastingUser on User {
  fast {
    id
  }
}`, () => []);
export type JoinPublicCircleMutation = { joinPublicCircle: boolean | null };
export type JoinPublicCircleMutationVariables = { circleId: string };
export const JoinPublicCircleDocument = document<JoinPublicCircleMutation, JoinPublicCircleMutationVariables>(`
mutation JoinPublicCircle($circleId: ID!) {
  joinPublicCircle(circleId: $circleId)
}`, () => []);
export const useJoinPublicCircleMutation = mutationHook(JoinPublicCircleDocument);
export type MaybeJoinPublicCircleUserFragment = { __typename: 'User'; profile: { __typename: 'UserProfile'; picture: string | null; userSummary: string | null } | null };
export const MaybeJoinPublicCircleUserFragmentDoc = document<MaybeJoinPublicCircleUserFragment, unknown>(`
fragment MaybeJoinPublicCircleUser on User {
  profile {
    picture
    userSummary
  }
}`, () => []);
export type AddUserToCircleCircleFragment = { __typename: 'Circle'; isMember: boolean | null; circleStats: { __typename: 'CircleStats'; memberCount: number | null } | null };
export const AddUserToCircleCircleFragmentDoc = document<AddUserToCircleCircleFragment, unknown>(`
fragment AddUserToCircleCircle on Circle {
  isMember
  circleStats {
    memberCount
  }
}`, () => []);
export type ChangeCircleUserMembershipCircleFragment = { __typename: 'Circle'; isMember: boolean | null; circleStats: { __typename: 'CircleStats'; memberCount: number | null } | null };
export const ChangeCircleUserMembershipCircleFragmentDoc = document<ChangeCircleUserMembershipCircleFragment, unknown>(`
fragment ChangeCircleUserMembershipCircle on Circle {
  isMember
  circleStats {
    memberCount
  }
}`, () => []);
