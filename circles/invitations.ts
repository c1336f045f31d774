// biome-ignore-all format: made by codegen, do not edit
// biome-ignore-all lint: made by codegen, do not edit
// biome-ignore-all assist: made by codegen, do not edit
import { document } from '../graphql/document';
import { queryHook, lazyQueryHook, mutationHook } from '../graphql/hooks';
import { type BasicCircleFragment, BasicCircleFragmentDoc } from './leaderboards';
import { BasicAccountFragmentDoc } from '../graphql/mainApiFragments';
import type * as Types from '../graphql/schemaTypes';
export type CircleInvite_CircleInviteResultFragment = { __typename: 'CircleInviteResult'; circle: { __typename: 'Circle'; id: string; name: string | null; type: Types.CircleType | null } | null };
export const CircleInvite_CircleInviteResultFragmentDoc = document<CircleInvite_CircleInviteResultFragment, unknown>(`
fragment CircleInvite_CircleInviteResult on CircleInviteResult {
  circle {
    id
    name
    type
  }
}`, () => []);
export type AdminCircleInvite_AdminInviteResultFragment = { __typename: 'AdminInviteResult'; circle: { __typename: 'Circle'; id: string; name: string | null; type: Types.CircleType | null } | null };
export const AdminCircleInvite_AdminInviteResultFragmentDoc = document<AdminCircleInvite_AdminInviteResultFragment, unknown>(`
fragment AdminCircleInvite_AdminInviteResult on AdminInviteResult {
  circle {
    id
    name
    type
  }
}`, () => []);
export type OrgDetailsFragment = { __typename: 'Account'; id: string; name: string | null; owner: string | null; logo: string | null; description: string | null; features: Array<Types.Features> | null; patientMappings: Array<{ __typename: 'PatientMapping'; sourceAccountId: string | null }> | null; products: Array<Types.Products> | null; primaryCircle: { __typename: 'Circle'; id: string; name: string | null } | null; accountSettings: { __typename: 'AccountSettings'; subsidies: Array<{ __typename: 'Subsidy'; title: string | null; status: { __typename: 'SubsidyStatus'; maxSpend: number | null; totalSpent: number | null } | null }> | null } | null };
export const OrgDetailsFragmentDoc = document<OrgDetailsFragment, unknown>(`
fragment OrgDetails on Account {
  id
  name
  owner
  logo
  description
  features
  patientMappings {
    sourceAccountId
  }
  products
  primaryCircle {
    id
    name
  }
  accountSettings {
    subsidies {
      title
      status {
        maxSpend
        totalSpent
      }
    }
  }
}`, () => []);
export type OrgTileAccountFragment = OrgDetailsFragment;
export const OrgTileAccountFragmentDoc = document<OrgTileAccountFragment, unknown>(`
fragment OrgTileAccount on Account {
  ...OrgDetails
}`, () => [OrgDetailsFragmentDoc]);
export type OrgInvite_OrgInviteResultFragment = { __typename: 'OrgInviteResult'; account: { __typename: 'Account'; id: string; name: string | null; owner: string | null; logo: string | null; description: string | null; patientMappings: Array<{ __typename: 'PatientMapping'; patientId: string | null; datasetId: string | null; sourceAccountId: string | null }> | null; features: Array<Types.Features> | null; products: Array<Types.Products> | null; primaryCircle: { __typename: 'Circle'; id: string; name: string | null } | null; accountSettings: { __typename: 'AccountSettings'; subsidies: Array<{ __typename: 'Subsidy'; title: string | null; status: { __typename: 'SubsidyStatus'; maxSpend: number | null; totalSpent: number | null } | null }> | null } | null } | null };
export const OrgInvite_OrgInviteResultFragmentDoc = document<OrgInvite_OrgInviteResultFragment, unknown>(`
fragment OrgInvite_OrgInviteResult on OrgInviteResult {
  account {
    id
    name
    ...BasicAccount
    ...OrgTileAccount
  }
}`, () => [BasicAccountFragmentDoc, OrgTileAccountFragmentDoc]);
export type AccountAuthInvite_InviteRequiresAccountCustomAuthenticationFragment = { __typename: 'InviteRequiresAccountCustomAuthentication'; accountId: string | null; message: string | null; accountName: string | null; allowLinkedIdentities: boolean | null };
export const AccountAuthInvite_InviteRequiresAccountCustomAuthenticationFragmentDoc = document<AccountAuthInvite_InviteRequiresAccountCustomAuthenticationFragment, unknown>(`
fragment AccountAuthInvite_InviteRequiresAccountCustomAuthentication on InviteRequiresAccountCustomAuthentication {
  accountId
  message
  accountName
  allowLinkedIdentities
}`, () => []);
export type MissingInvite_InviteDoesNotExistFragment = { __typename: 'InviteDoesNotExist'; message: string | null };
export const MissingInvite_InviteDoesNotExistFragmentDoc = document<MissingInvite_InviteDoesNotExistFragment, unknown>(`
fragment MissingInvite_InviteDoesNotExist on InviteDoesNotExist {
  message
}`, () => []);
export type AlreadyAccepted_InvitationAlreadyAcceptedFragment = { __typename: 'InvitationAlreadyAccepted'; message: string | null };
export const AlreadyAccepted_InvitationAlreadyAcceptedFragmentDoc = document<AlreadyAccepted_InvitationAlreadyAcceptedFragment, unknown>(`
fragment AlreadyAccepted_InvitationAlreadyAccepted on InvitationAlreadyAccepted {
  message
}`, () => []);
export type AcceptInvitationMutation = { acceptInvitation: { __typename: 'CircleInviteResult' | 'AdminInviteResult'; circle: { __typename: 'Circle'; id: string; name: string | null; type: Types.CircleType | null } | null } | { __typename: 'OrgInviteResult'; account: { __typename: 'Account'; id: string; name: string | null; owner: string | null; logo: string | null; description: string | null; patientMappings: Array<{ __typename: 'PatientMapping'; patientId: string | null; datasetId: string | null; sourceAccountId: string | null }> | null; features: Array<Types.Features> | null; products: Array<Types.Products> | null; primaryCircle: { __typename: 'Circle'; id: string; name: string | null } | null; accountSettings: { __typename: 'AccountSettings'; subsidies: Array<{ __typename: 'Subsidy'; title: string | null; status: { __typename: 'SubsidyStatus'; maxSpend: number | null; totalSpent: number | null } | null }> | null } | null } | null } | { __typename: 'InviteRequiresAccountCustomAuthentication'; accountId: string | null; message: string | null; accountName: string | null; allowLinkedIdentities: boolean | null } | { __typename: 'InviteDoesNotExist' | 'InvitationAlreadyAccepted'; message: string | null } | null };
export type AcceptInvitationMutationVariables = { id: string; localTimezone?: string | null };
export const AcceptInvitationDocument = document<AcceptInvitationMutation, AcceptInvitationMutationVariables>(`
mutation AcceptInvitation($id: ID!, $localTimezone: String) {
  acceptInvitation(id: $id, localTimezone: $localTimezone) {
    __typename
    ...CircleInvite_CircleInviteResult
    ...AdminCircleInvite_AdminInviteResult
    ...OrgInvite_OrgInviteResult
    ...AccountAuthInvite_InviteRequiresAccountCustomAuthentication
    ...MissingInvite_InviteDoesNotExist
    ...AlreadyAccepted_InvitationAlreadyAccepted
  }
}`, () => [CircleInvite_CircleInviteResultFragmentDoc, AdminCircleInvite_AdminInviteResultFragmentDoc, OrgInvite_OrgInviteResultFragmentDoc, AccountAuthInvite_InviteRequiresAccountCustomAuthenticationFragmentDoc, MissingInvite_InviteDoesNotExistFragmentDoc, AlreadyAccepted_InvitationAlreadyAcceptedFragmentDoc]);
export const useAcceptInvitationMutation = mutationHook(AcceptInvitationDocument);
export type RejectInvitationMutation = { rejectInvitation: { __typename: 'RejectResult'; result: boolean | null } | { __typename: 'InviteDoesNotExist'; message: string | null } | null };
export type RejectInvitationMutationVariables = { id: string; localTimezone?: string | null };
export const RejectInvitationDocument = document<RejectInvitationMutation, RejectInvitationMutationVariables>(`
mutation RejectInvitation($id: ID!, $localTimezone: String) {
  rejectInvitation(id: $id, localTimezone: $localTimezone) {
    ... on RejectInvitationResult {
      ... on RejectResult {
        result
      }
      ... on InviteDoesNotExist {
        message
      }
    }
  }
}`, () => []);
export const useRejectInvitationMutation = mutationHook(RejectInvitationDocument);
export type CreateCircleInvitationMutation = { createInvitation: { __typename: 'CircleInvitation'; id: string } | null };
export type CreateCircleInvitationMutationVariables = { circleId: string };
export const CreateCircleInvitationDocument = document<CreateCircleInvitationMutation, CreateCircleInvitationMutationVariables>(`
mutation CreateCircleInvitation($circleId: ID!) {
  createInvitation(circleId: $circleId) {
    id
  }
}`, () => []);
export const useCreateCircleInvitationMutation = mutationHook(CreateCircleInvitationDocument);
export type GetPrivateCircleQueryQuery = { circle: BasicCircleFragment | null };
export type GetPrivateCircleQueryQueryVariables = { id: string };
export const GetPrivateCircleQueryDocument = document<GetPrivateCircleQueryQuery, GetPrivateCircleQueryQueryVariables>(`
query GetPrivateCircleQuery($id: ID!) {
  circle(id: $id) {
    ...BasicCircle
  }
}`, () => [BasicCircleFragmentDoc]);
export const useGetPrivateCircleQueryQuery = queryHook(GetPrivateCircleQueryDocument);
export const useGetPrivateCircleQueryLazyQuery = lazyQueryHook(GetPrivateCircleQueryDocument);
export type GetOrgTilesQuery = { accounts: Array<OrgTileAccountFragment> | null };
export type GetOrgTilesQueryVariables = Record<string, never>;
export const GetOrgTilesDocument = document<GetOrgTilesQuery, GetOrgTilesQueryVariables>(`
query GetOrgTiles {
  accounts {
    ...OrgTileAccount
  }
}`, () => [OrgTileAccountFragmentDoc]);
export const useGetOrgTilesQuery = queryHook(GetOrgTilesDocument);
export const useGetOrgTilesLazyQuery = lazyQueryHook(GetOrgTilesDocument);
