// biome-ignore-all format: made by codegen, do not edit
// biome-ignore-all lint: made by codegen, do not edit
// biome-ignore-all assist: made by codegen, do not edit
import { document } from './document';
import { queryHook, lazyQueryHook } from './hooks';
import { type ObservationsFragment, ObservationsFragmentDoc } from './healthProfileDocuments';
import { type ProfileUserProfileFragment, ProfileUserFragmentDoc, type BasicFastFragment, BasicFastFragmentDoc, type BasicAccountFragment, BasicAccountFragmentDoc, type FullObservationFragment, FullObservationFragmentDoc, type FullProcedureFragment, FullProcedureFragmentDoc } from './mainApiFragments';
import type * as Types from './schemaTypes';
export type CurrentFastQueryQuery = { currentFast: BasicFastFragment | null };
export type CurrentFastQueryQueryVariables = Record<string, never>;
export const CurrentFastQueryDocument = document<CurrentFastQueryQuery, CurrentFastQueryQueryVariables>(`
query CurrentFastQuery {
  currentFast {
    ...BasicFast
  }
}`, () => [BasicFastFragmentDoc]);
export const useCurrentFastQueryQuery = queryHook(CurrentFastQueryDocument);
export const useCurrentFastQueryLazyQuery = lazyQueryHook(CurrentFastQueryDocument);
export type UserFastsQueryQuery = { fastHistory: Array<{ __typename: 'FastWindow'; start: string | null; end: string | null; totalKetosisTime: number | null; totalFastingTime: number | null; maximumDurationCompleted: number | null; fasts: Array<BasicFastFragment> | null }> | null };
export type UserFastsQueryQueryVariables = { user: string; windowSize: number; from: string; until: string };
export const UserFastsQueryDocument = document<UserFastsQueryQuery, UserFastsQueryQueryVariables>(`
query UserFastsQuery($user: String!, $windowSize: Float!, $from: Date!, $until: Date!) {
  fastHistory(user: $user, windowSize: $windowSize, from: $from, until: $until) {
    start
    end
    totalKetosisTime
    totalFastingTime
    maximumDurationCompleted
    fasts {
      ...BasicFast
    }
  }
}`, () => [BasicFastFragmentDoc]);
export const useUserFastsQueryQuery = queryHook(UserFastsQueryDocument);
export const useUserFastsQueryLazyQuery = lazyQueryHook(UserFastsQueryDocument);
export type UserQueryQuery = { user: { __typename: 'User'; userId: string; userCreateDate: string | null; profile: ProfileUserProfileFragment | null; isBlocked: boolean | null; isBlocking: boolean | null; patient: { __typename: 'Patient'; id: string; address: Array<{ __typename: 'Address'; country: string | null; state: string | null; city: string | null }> | null; privacyPreferences: { __typename: 'PatientPrivacyPreferences'; DEMOGRAPHIC: Types.PrivacyPreferenceSetting | null } | null } | null; fast: BasicFastFragment | null } | null };
export type UserQueryQueryVariables = { userId: string };
export const UserQueryDocument = document<UserQueryQuery, UserQueryQueryVariables>(`
query UserQuery($userId: ID!) {
  user(userId: $userId) {
    ...ProfileUser
    fast {
      ...BasicFast
    }
  }
}`, () => [ProfileUserFragmentDoc, BasicFastFragmentDoc]);
export const useUserQueryQuery = queryHook(UserQueryDocument);
export const useUserQueryLazyQuery = lazyQueryHook(UserQueryDocument);
export type GetAccountsQueryQuery = { accounts: Array<BasicAccountFragment> | null };
export type GetAccountsQueryQueryVariables = Record<string, never>;
export const GetAccountsQueryDocument = document<GetAccountsQueryQuery, GetAccountsQueryQueryVariables>(`
query GetAccountsQuery {
  accounts {
    ...BasicAccount
  }
}`, () => [BasicAccountFragmentDoc]);
export const useGetAccountsQueryQuery = queryHook(GetAccountsQueryDocument);
export const useGetAccountsQueryLazyQuery = lazyQueryHook(GetAccountsQueryDocument);
export type GetAccountProductsQuery = { accounts: Array<{ __typename: 'Account'; id: string; name: string | null; products: Array<Types.Products> | null }> | null };
export type GetAccountProductsQueryVariables = Record<string, never>;
export const GetAccountProductsDocument = document<GetAccountProductsQuery, GetAccountProductsQueryVariables>(`
query GetAccountProducts {
  accounts {
    id
    name
    products
  }
}`, () => []);
export const useGetAccountProductsQuery = queryHook(GetAccountProductsDocument);
export const useGetAccountProductsLazyQuery = lazyQueryHook(GetAccountProductsDocument);
export type GetPatientIdQueryQuery = { getPatientId: string | null };
export type GetPatientIdQueryQueryVariables = { dataset: string };
export const GetPatientIdQueryDocument = document<GetPatientIdQueryQuery, GetPatientIdQueryQueryVariables>(`
query GetPatientIdQuery($dataset: String!) {
  getPatientId(dataset: $dataset)
}`, () => []);
export const useGetPatientIdQueryQuery = queryHook(GetPatientIdQueryDocument);
export const useGetPatientIdQueryLazyQuery = lazyQueryHook(GetPatientIdQueryDocument);
export type GetObservationConnectionsByTypeQueryQuery = { patient: { __typename: 'Patient'; id: string; observationsConnection: ObservationsFragment | null } | null };
export type GetObservationConnectionsByTypeQueryQueryVariables = { type: string; after?: string | null };
export const GetObservationConnectionsByTypeQueryDocument = document<GetObservationConnectionsByTypeQueryQuery, GetObservationConnectionsByTypeQueryQueryVariables>(`
query GetObservationConnectionsByTypeQuery($type: String!, $after: String) {
  patient {
    id
    observationsConnection(code: $type, after: $after) {
      ...Observations
    }
  }
}`, () => [ObservationsFragmentDoc]);
export const useGetObservationConnectionsByTypeQueryQuery = queryHook(GetObservationConnectionsByTypeQueryDocument);
export const useGetObservationConnectionsByTypeQueryLazyQuery = lazyQueryHook(GetObservationConnectionsByTypeQueryDocument);
export type GetSortedByDateObservationConnectionsByTypeQueryQuery = { patient: { __typename: 'Patient'; id: string; observationsConnection: ObservationsFragment | null } | null };
export type GetSortedByDateObservationConnectionsByTypeQueryQueryVariables = { type: string; date: string; after?: string | null };
export const GetSortedByDateObservationConnectionsByTypeQueryDocument = document<GetSortedByDateObservationConnectionsByTypeQueryQuery, GetSortedByDateObservationConnectionsByTypeQueryQueryVariables>(`
query GetSortedByDateObservationConnectionsByTypeQuery($type: String!, $date: String!, $after: String) {
  patient {
    id
    observationsConnection(code: $type, sort: "-date", date: $date, after: $after) {
      ...Observations
    }
  }
}`, () => [ObservationsFragmentDoc]);
export const useGetSortedByDateObservationConnectionsByTypeQueryQuery = queryHook(GetSortedByDateObservationConnectionsByTypeQueryDocument);
export const useGetSortedByDateObservationConnectionsByTypeQueryLazyQuery = lazyQueryHook(GetSortedByDateObservationConnectionsByTypeQueryDocument);
export type GetObservationsRangeQueryQuery = { patient: { __typename: 'Patient'; id: string; observationsConnection: { __typename: 'ObservationsConnection'; edges: Array<{ __typename: 'ObservationEdge'; node: FullObservationFragment }>; pageInfo: { __typename: 'PageInfo'; endCursor: string | null; hasNextPage: boolean } } | null } | null };
export type GetObservationsRangeQueryQueryVariables = { dates?: Array<string> | null; sort?: string | null; codeBelow?: string | null; after?: string | null };
export const GetObservationsRangeQueryDocument = document<GetObservationsRangeQueryQuery, GetObservationsRangeQueryQueryVariables>(`
query GetObservationsRangeQuery($dates: [String!], $sort: String, $codeBelow: String, $after: String) {
  patient {
    id
    observationsConnection(
      dates: $dates
      sort: $sort
      codeBelow: $codeBelow
      after: $after
      first: 100
    ) {
      edges {
        node {
          ...FullObservation
        }
      }
      pageInfo {
        endCursor
        hasNextPage
      }
    }
  }
}`, () => [FullObservationFragmentDoc]);
export const useGetObservationsRangeQueryQuery = queryHook(GetObservationsRangeQueryDocument);
export const useGetObservationsRangeQueryLazyQuery = lazyQueryHook(GetObservationsRangeQueryDocument);
export type GetProceduresQueryQuery = { patient: { __typename: 'Patient'; id: string; proceduresConnection: { __typename: 'ProceduresConnection'; edges: Array<{ __typename: 'ProcedureEdge'; node: FullProcedureFragment }>; pageInfo: { __typename: 'PageInfo'; endCursor: string | null; hasNextPage: boolean } } | null } | null };
export type GetProceduresQueryQueryVariables = { dates?: Array<string> | null; codeBelow?: string | null; sort?: string | null; after?: string | null };
export const GetProceduresQueryDocument = document<GetProceduresQueryQuery, GetProceduresQueryQueryVariables>(`
query GetProceduresQuery($dates: [String!], $codeBelow: String, $sort: String, $after: String) {
  patient {
    id
    proceduresConnection(
      dates: $dates
      sort: $sort
      codeBelow: $codeBelow
      after: $after
    ) {
      edges {
        node {
          ...FullProcedure
        }
      }
      pageInfo {
        endCursor
        hasNextPage
      }
    }
  }
}`, () => [FullProcedureFragmentDoc]);
export const useGetProceduresQueryQuery = queryHook(GetProceduresQueryDocument);
export const useGetProceduresQueryLazyQuery = lazyQueryHook(GetProceduresQueryDocument);
export type GetOvraPointsForUserQueryQuery = { ovrapointsForUser: { __typename: 'OvraPointsInfoConnection'; edges: Array<{ __typename: 'OvraPointsInfoEdge'; node: { __typename: 'OvraPointsInfo'; code: string | null; values: Array<{ __typename: 'OvraPointsValue'; value: number | null; target: number | null; unit: string | null; system: string | null; code: string | null }> | null } }>; pageInfo: { __typename: 'PageInfo'; endCursor: string | null; hasNextPage: boolean } } | null };
export type GetOvraPointsForUserQueryQueryVariables = { userId: string; date: string; includeResources?: Types.OvraAggregatesFHIRResources | null; excludeResources?: Types.ExcludeFHIRResources | null };
export const GetOvraPointsForUserQueryDocument = document<GetOvraPointsForUserQueryQuery, GetOvraPointsForUserQueryQueryVariables>(`
query GetOvraPointsForUserQuery($userId: String!, $date: String!, $includeResources: OvraAggregatesFHIRResources, $excludeResources: ExcludeFHIRResources) {
  ovrapointsForUser(
    userId: $userId
    date: $date
    includeResources: $includeResources
    excludeResources: $excludeResources
  ) {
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
export const useGetOvraPointsForUserQueryQuery = queryHook(GetOvraPointsForUserQueryDocument);
export const useGetOvraPointsForUserQueryLazyQuery = lazyQueryHook(GetOvraPointsForUserQueryDocument);
export type GetRollingAverageOvraPointsForUserQueryQuery = { rollingAverageOvrapointsForUser: { __typename: 'RollingAverageResponse'; average: number | null } | null };
export type GetRollingAverageOvraPointsForUserQueryQueryVariables = { userId: string; date: string };
export const GetRollingAverageOvraPointsForUserQueryDocument = document<GetRollingAverageOvraPointsForUserQueryQuery, GetRollingAverageOvraPointsForUserQueryQueryVariables>(`
query GetRollingAverageOvraPointsForUserQuery($userId: String!, $date: String!) {
  rollingAverageOvrapointsForUser(userId: $userId, date: $date, days: 30) {
    average
  }
}`, () => []);
export const useGetRollingAverageOvraPointsForUserQueryQuery = queryHook(GetRollingAverageOvraPointsForUserQueryDocument);
export const useGetRollingAverageOvraPointsForUserQueryLazyQuery = lazyQueryHook(GetRollingAverageOvraPointsForUserQueryDocument);
export type EducationContentQueryQuery = { recentEducationContent: Array<{ __typename: 'EducationContent'; id: string; title: string | null; url: string | null; thumbnail: string | null; type: Types.EducationContentType | null }> | null };
export type EducationContentQueryQueryVariables = { type?: Types.EducationContentFilterTypes | null; useLanguageHeader?: boolean | null };
export const EducationContentQueryDocument = document<EducationContentQueryQuery, EducationContentQueryQueryVariables>(`
query EducationContentQuery($type: EducationContentFilterTypes, $useLanguageHeader: Boolean) {
  recentEducationContent(type: $type, useLanguageHeader: $useLanguageHeader) {
    id
    title
    url
    thumbnail
    type
  }
}`, () => []);
export const useEducationContentQueryQuery = queryHook(EducationContentQueryDocument);
export const useEducationContentQueryLazyQuery = lazyQueryHook(EducationContentQueryDocument);
export type GetIncompleteActivitiesCountQuery = { getIncompleteActivitiesCount: number | null };
export type GetIncompleteActivitiesCountQueryVariables = Record<string, never>;
export const GetIncompleteActivitiesCountDocument = document<GetIncompleteActivitiesCountQuery, GetIncompleteActivitiesCountQueryVariables>(`
query GetIncompleteActivitiesCount {
  getIncompleteActivitiesCount
}`, () => []);
export const useGetIncompleteActivitiesCountQuery = queryHook(GetIncompleteActivitiesCountDocument);
export const useGetIncompleteActivitiesCountLazyQuery = lazyQueryHook(GetIncompleteActivitiesCountDocument);
export type GetProgramEnrollmentsQuery = { getProgramEnrollments: Array<{ __typename: 'UserProgramEnrollment'; account: string | null; patientId: string | null; programSlug: string | null; project: string | null; status: Types.ProgramEnrollmentStatus | null; userId: string | null; creationDate: string | null; enrollmentScheduledTime: string | null }> | null };
export type GetProgramEnrollmentsQueryVariables = Record<string, never>;
export const GetProgramEnrollmentsDocument = document<GetProgramEnrollmentsQuery, GetProgramEnrollmentsQueryVariables>(`
query GetProgramEnrollments {
  getProgramEnrollments {
    account
    patientId
    programSlug
    project
    status
    userId
    creationDate
    enrollmentScheduledTime
  }
}`, () => []);
export const useGetProgramEnrollmentsQuery = queryHook(GetProgramEnrollmentsDocument);
export const useGetProgramEnrollmentsLazyQuery = lazyQueryHook(GetProgramEnrollmentsDocument);
