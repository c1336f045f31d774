// biome-ignore-all format: made by codegen, do not edit
// biome-ignore-all lint: made by codegen, do not edit
// biome-ignore-all assist: made by codegen, do not edit
import { document } from '../graphql/document';
import { queryHook, lazyQueryHook } from '../graphql/hooks';
import { type BasicUserProfileFragment, BasicUserProfileFragmentDoc, type BasicUserFragment, BasicUserFragmentDoc, type UserWithFast_MoodV2Fragment, UserWithFast_MoodV2FragmentDoc, type BasicUserWithOvraPointsFragment, BasicUserWithOvraPointsFragmentDoc, type BasicUserWithTotalPointsFragment, BasicUserWithTotalPointsFragmentDoc, type BasicUserWithWeeklyPointsFragment, BasicUserWithWeeklyPointsFragmentDoc, PatientResidenceFragmentDoc, type BasicFastFragment, BasicFastFragmentDoc, type BasicAccountFragment, BasicAccountFragmentDoc } from '../graphql/mainApiFragments';
import type * as Types from '../graphql/schemaTypes';
export type BasicCircleFragment = { __typename: 'Circle'; id: string; name: string | null; type: Types.CircleType | null; description: string | null; owner: BasicUserFragment | null; managingGroups: { __typename: 'CircleManagingGroupsConnection'; edges: Array<{ __typename: 'CircleManagingGroupsEdge'; role: Types.CircleManagingGroupsUserRole | null; node: { __typename: 'User'; userId: string } }> } | null; owningAccount: BasicAccountFragment | null; image: string | null; isMember: boolean | null; circleStats: { __typename: 'CircleStats'; memberCount: number | null; activelyFastingCount: number | null; activeUserCount: number | null } | null; subscription: { __typename: 'CircleSubscription'; fee: number | null; currency: Types.Currency | null } | null };
export const BasicCircleFragmentDoc = document<BasicCircleFragment, unknown>(`
fragment BasicCircle on Circle {
  id
  name
  type
  description
  owner {
    ...BasicUser
  }
  managingGroups {
    edges {
      role
      node {
        userId
      }
    }
  }
  owningAccount {
    ...BasicAccount
  }
  image
  isMember
  circleStats {
    memberCount
    activelyFastingCount
    activeUserCount
  }
  subscription {
    fee
    currency
  }
}`, () => [BasicUserFragmentDoc, BasicAccountFragmentDoc]);
export type ActiveCircleDetails_MemberFragment = { __typename: 'User'; userId: string; profile: BasicUserProfileFragment | null; fast: BasicFastFragment | null; patient: { __typename: 'Patient'; id: string; privacyPreferences: { __typename: 'PatientPrivacyPreferences'; DEMOGRAPHIC: Types.PrivacyPreferenceSetting | null } | null; address: Array<{ __typename: 'Address'; country: string | null; state: string | null; city: string | null }> | null } | null; ovrapoints: { __typename: 'OvraPointsInfoConnection'; edges: Array<{ __typename: 'OvraPointsInfoEdge'; node: { __typename: 'OvraPointsInfo'; code: string | null; values: Array<{ __typename: 'OvraPointsValue'; value: number | null; target: number | null; unit: string | null; system: string | null; code: string | null }> | null } }> } | null };
export const ActiveCircleDetails_MemberFragmentDoc = document<ActiveCircleDetails_MemberFragment, unknown>(`
fragment ActiveCircleDetails_Member on User {
  userId
  profile {
    ...BasicUserProfile
  }
  fast {
    ...BasicFast
  }
  patient {
    id
    privacyPreferences {
      DEMOGRAPHIC
    }
    ...PatientResidence
  }
  ovrapoints(date: $date, pillarCodes: [ALL]) {
    edges {
      node {
        code
        values {
          value
          target
          unit
          system
          code
        }
      }
    }
  }
}`, () => [BasicUserProfileFragmentDoc, BasicFastFragmentDoc, PatientResidenceFragmentDoc]);
export type OvraPointsCircleQueryQuery = { circle: { __typename: 'Circle'; membersConnection: { __typename: 'CircleMembersConnection'; edges: Array<{ __typename: 'CircleMembersEdge'; node: BasicUserWithOvraPointsFragment }>; pageInfo: { __typename: 'PageInfo'; endCursor: string | null } } | null; id: string; name: string | null; type: Types.CircleType | null; description: string | null; owner: BasicUserFragment | null; managingGroups: { __typename: 'CircleManagingGroupsConnection'; edges: Array<{ __typename: 'CircleManagingGroupsEdge'; role: Types.CircleManagingGroupsUserRole | null; node: { __typename: 'User'; userId: string } }> } | null; owningAccount: BasicAccountFragment | null; image: string | null; isMember: boolean | null; circleStats: { __typename: 'CircleStats'; memberCount: number | null; activeUserCount: number | null } | null } | null };
export type OvraPointsCircleQueryQueryVariables = { circleId: string; after?: string | null; activeUsersOnly?: boolean | null; date: string; sort: string };
export const OvraPointsCircleQueryDocument = document<OvraPointsCircleQueryQuery, OvraPointsCircleQueryQueryVariables>(`
query OvraPointsCircleQuery($circleId: ID!, $after: String, $activeUsersOnly: Boolean, $date: String!, $sort: String!) {
  circle(id: $circleId) {
    membersConnection(
      sort: $sort
      first: 10
      after: $after
      activeUsersOnly: $activeUsersOnly
      date: $date
    ) {
      edges {
        node {
          ...BasicUserWithOvraPoints
        }
      }
      pageInfo {
        endCursor
      }
    }
    id
    name
    type
    description
    owner {
      ...BasicUser
    }
    managingGroups {
      edges {
        role
        node {
          userId
        }
      }
    }
    owningAccount {
      ...BasicAccount
    }
    image
    isMember
    circleStats {
      memberCount
      activeUserCount(date: $date)
    }
  }
}`, () => [BasicUserWithOvraPointsFragmentDoc, BasicUserFragmentDoc, BasicAccountFragmentDoc]);
export const useOvraPointsCircleQueryQuery = queryHook(OvraPointsCircleQueryDocument);
export const useOvraPointsCircleQueryLazyQuery = lazyQueryHook(OvraPointsCircleQueryDocument);
export type WeeklyOvraPointsCircleQueryQuery = { circle: { __typename: 'Circle'; membersConnection: { __typename: 'CircleMembersConnection'; edges: Array<{ __typename: 'CircleMembersEdge'; node: BasicUserWithWeeklyPointsFragment }>; pageInfo: { __typename: 'PageInfo'; endCursor: string | null } } | null; id: string; name: string | null; type: Types.CircleType | null; description: string | null; owner: BasicUserFragment | null; managingGroups: { __typename: 'CircleManagingGroupsConnection'; edges: Array<{ __typename: 'CircleManagingGroupsEdge'; role: Types.CircleManagingGroupsUserRole | null; node: { __typename: 'User'; userId: string } }> } | null; owningAccount: BasicAccountFragment | null; image: string | null; isMember: boolean | null; circleStats: { __typename: 'CircleStats'; memberCount: number | null } | null } | null };
export type WeeklyOvraPointsCircleQueryQueryVariables = { circleId: string; after?: string | null; date: string; currentDate: string };
export const WeeklyOvraPointsCircleQueryDocument = document<WeeklyOvraPointsCircleQueryQuery, WeeklyOvraPointsCircleQueryQueryVariables>(`
query WeeklyOvraPointsCircleQuery($circleId: ID!, $after: String, $date: String!, $currentDate: String!) {
  circle(id: $circleId) {
    membersConnection(sort: "zqpWeekly", first: 10, after: $after, date: $date) {
      edges {
        node {
          ...BasicUserWithWeeklyPoints
        }
      }
      pageInfo {
        endCursor
      }
    }
    id
    name
    type
    description
    owner {
      ...BasicUser
    }
    managingGroups {
      edges {
        role
        node {
          userId
        }
      }
    }
    owningAccount {
      ...BasicAccount
    }
    image
    isMember
    circleStats {
      memberCount
    }
  }
}`, () => [BasicUserWithWeeklyPointsFragmentDoc, BasicUserFragmentDoc, BasicAccountFragmentDoc]);
export const useWeeklyOvraPointsCircleQueryQuery = queryHook(WeeklyOvraPointsCircleQueryDocument);
export const useWeeklyOvraPointsCircleQueryLazyQuery = lazyQueryHook(WeeklyOvraPointsCircleQueryDocument);
export type TotalOvraPointsCircleQueryQuery = { circle: { __typename: 'Circle'; membersConnection: { __typename: 'CircleMembersConnection'; edges: Array<{ __typename: 'CircleMembersEdge'; node: BasicUserWithTotalPointsFragment }>; pageInfo: { __typename: 'PageInfo'; endCursor: string | null } } | null; id: string; name: string | null; type: Types.CircleType | null; description: string | null; owner: BasicUserFragment | null; managingGroups: { __typename: 'CircleManagingGroupsConnection'; edges: Array<{ __typename: 'CircleManagingGroupsEdge'; role: Types.CircleManagingGroupsUserRole | null; node: { __typename: 'User'; userId: string } }> } | null; owningAccount: BasicAccountFragment | null; image: string | null; isMember: boolean | null; circleStats: { __typename: 'CircleStats'; memberCount: number | null } | null } | null };
export type TotalOvraPointsCircleQueryQueryVariables = { circleId: string; after?: string | null; date?: string | null };
export const TotalOvraPointsCircleQueryDocument = document<TotalOvraPointsCircleQueryQuery, TotalOvraPointsCircleQueryQueryVariables>(`
query TotalOvraPointsCircleQuery($circleId: ID!, $after: String, $date: String) {
  circle(id: $circleId) {
    membersConnection(sort: "totalScore", first: 10, after: $after) {
      edges {
        node {
          ...BasicUserWithTotalPoints
        }
      }
      pageInfo {
        endCursor
      }
    }
    id
    name
    type
    description
    owner {
      ...BasicUser
    }
    managingGroups {
      edges {
        role
        node {
          userId
        }
      }
    }
    owningAccount {
      ...BasicAccount
    }
    image
    isMember
    circleStats {
      memberCount
    }
  }
}`, () => [BasicUserWithTotalPointsFragmentDoc, BasicUserFragmentDoc, BasicAccountFragmentDoc]);
export const useTotalOvraPointsCircleQueryQuery = queryHook(TotalOvraPointsCircleQueryDocument);
export const useTotalOvraPointsCircleQueryLazyQuery = lazyQueryHook(TotalOvraPointsCircleQueryDocument);
export type FastingCircleQueryQuery = { circle: { __typename: 'Circle'; id: string; name: string | null; type: Types.CircleType | null; description: string | null; owner: BasicUserFragment | null; managingGroups: { __typename: 'CircleManagingGroupsConnection'; edges: Array<{ __typename: 'CircleManagingGroupsEdge'; role: Types.CircleManagingGroupsUserRole | null; node: { __typename: 'User'; userId: string } }> } | null; owningAccount: BasicAccountFragment | null; image: string | null; isMember: boolean | null; circleStats: { __typename: 'CircleStats'; memberCount: number | null; activelyFastingCount: number | null; activeUserCount: number | null } | null; subscription: { __typename: 'CircleSubscription'; fee: number | null; currency: Types.Currency | null } | null; membersConnection: { __typename: 'CircleMembersConnection'; edges: Array<{ __typename: 'CircleMembersEdge'; node: UserWithFast_MoodV2Fragment }>; pageInfo: { __typename: 'PageInfo'; endCursor: string | null } } | null } | null };
export type FastingCircleQueryQueryVariables = { circleId: string; after?: string | null; activeFastersOnly?: boolean | null };
export const FastingCircleQueryDocument = document<FastingCircleQueryQuery, FastingCircleQueryQueryVariables>(`
query FastingCircleQuery($circleId: ID!, $after: String, $activeFastersOnly: Boolean) {
  circle(id: $circleId) {
    ...BasicCircle
    membersConnection(
      first: 10
      after: $after
      activeFastersOnly: $activeFastersOnly
    ) {
      edges {
        node {
          ...UserWithFast_MoodV2
        }
      }
      pageInfo {
        endCursor
      }
    }
  }
}`, () => [BasicCircleFragmentDoc, UserWithFast_MoodV2FragmentDoc]);
export const useFastingCircleQueryQuery = queryHook(FastingCircleQueryDocument);
export const useFastingCircleQueryLazyQuery = lazyQueryHook(FastingCircleQueryDocument);
export type ActiveCircleDetailsQuery = { circle: { __typename: 'Circle'; membersConnection: { __typename: 'CircleMembersConnection'; edges: Array<{ __typename: 'CircleMembersEdge'; node: ActiveCircleDetails_MemberFragment }>; pageInfo: { __typename: 'PageInfo'; endCursor: string | null } } | null; id: string; name: string | null; type: Types.CircleType | null; description: string | null; owner: BasicUserFragment | null; owningAccount: BasicAccountFragment | null; image: string | null; isMember: boolean | null; circleStats: { __typename: 'CircleStats'; memberCount: number | null; activeUserCount: number | null } | null } | null };
export type ActiveCircleDetailsQueryVariables = { circleId: string; after?: string | null; date: string; sort: string; activeUsersOnly?: boolean | null };
export const ActiveCircleDetailsDocument = document<ActiveCircleDetailsQuery, ActiveCircleDetailsQueryVariables>(`
query ActiveCircleDetails($circleId: ID!, $after: String, $date: String!, $sort: String!, $activeUsersOnly: Boolean) {
  circle(id: $circleId) {
    membersConnection(
      sort: $sort
      first: 10
      after: $after
      activeUsersOnly: $activeUsersOnly
      date: $date
    ) {
      edges {
        node {
          ...ActiveCircleDetails_Member
        }
      }
      pageInfo {
        endCursor
      }
    }
    id
    name
    type
    description
    owner {
      ...BasicUser
    }
    owningAccount {
      ...BasicAccount
    }
    image
    isMember
    circleStats {
      memberCount
      activeUserCount(date: $date)
    }
  }
}`, () => [ActiveCircleDetails_MemberFragmentDoc, BasicUserFragmentDoc, BasicAccountFragmentDoc]);
export const useActiveCircleDetailsQuery = queryHook(ActiveCircleDetailsDocument);
export const useActiveCircleDetailsLazyQuery = lazyQueryHook(ActiveCircleDetailsDocument);
export type GetWeeklyOvraPointsForUserQueryQuery = { weeklyOvrapointsForUser: { __typename: 'OvraPointsInfoConnection'; edges: Array<{ __typename: 'OvraPointsInfoEdge'; node: { __typename: 'OvraPointsInfo'; code: string | null; values: Array<{ __typename: 'OvraPointsValue'; value: number | null; target: number | null; unit: string | null; system: string | null; code: string | null }> | null } }>; pageInfo: { __typename: 'PageInfo'; endCursor: string | null; hasNextPage: boolean } } | null };
export type GetWeeklyOvraPointsForUserQueryQueryVariables = { userId: string; date: string };
export const GetWeeklyOvraPointsForUserQueryDocument = document<GetWeeklyOvraPointsForUserQueryQuery, GetWeeklyOvraPointsForUserQueryQueryVariables>(`
query GetWeeklyOvraPointsForUserQuery($userId: String!, $date: String!) {
  weeklyOvrapointsForUser(userId: $userId, date: $date) {
    edges {
      node {
        code
        values {
          value
          target
          unit
          system
          code
        }
      }
    }
    pageInfo {
      endCursor
      hasNextPage
    }
  }
}`, () => []);
export const useGetWeeklyOvraPointsForUserQueryQuery = queryHook(GetWeeklyOvraPointsForUserQueryDocument);
export const useGetWeeklyOvraPointsForUserQueryLazyQuery = lazyQueryHook(GetWeeklyOvraPointsForUserQueryDocument);
export type GetTotalOvraPointsForUserQueryQuery = { totalOvrapointsForUser: { __typename: 'TotalOvrapointsResponse'; total: number | null } | null };
export type GetTotalOvraPointsForUserQueryQueryVariables = { userId: string; date: string };
export const GetTotalOvraPointsForUserQueryDocument = document<GetTotalOvraPointsForUserQueryQuery, GetTotalOvraPointsForUserQueryQueryVariables>(`
query GetTotalOvraPointsForUserQuery($userId: String!, $date: String!) {
  totalOvrapointsForUser(userId: $userId, date: $date) {
    total
  }
}`, () => []);
export const useGetTotalOvraPointsForUserQueryQuery = queryHook(GetTotalOvraPointsForUserQueryDocument);
export const useGetTotalOvraPointsForUserQueryLazyQuery = lazyQueryHook(GetTotalOvraPointsForUserQueryDocument);
export type UserResidenceQueryQuery = { user: { __typename: 'User'; userId: string; patient: { __typename: 'Patient'; id: string; address: Array<{ __typename: 'Address'; country: string | null; state: string | null; city: string | null }> | null } | null } | null };
export type UserResidenceQueryQueryVariables = { userId: string };
export const UserResidenceQueryDocument = document<UserResidenceQueryQuery, UserResidenceQueryQueryVariables>(`
query UserResidenceQuery($userId: ID!) {
  user(userId: $userId) {
    userId
    patient {
      id
      ...PatientResidence
    }
  }
}`, () => [PatientResidenceFragmentDoc]);
export const useUserResidenceQueryQuery = queryHook(UserResidenceQueryDocument);
export const useUserResidenceQueryLazyQuery = lazyQueryHook(UserResidenceQueryDocument);
export type UserCirclesFragmentFragment = { __typename: 'User'; circlesConnection: { __typename: 'UserCirclesConnection'; edges: Array<{ __typename: 'UserCirclesEdge'; node: { __typename: 'Circle'; id: string } }> } | null };
export const UserCirclesFragmentFragmentDoc = document<UserCirclesFragmentFragment, unknown>(`
fragment UserCirclesFragment on User {
  circlesConnection {
    edges {
      node {
        id
      }
    }
  }
}`, () => []);
