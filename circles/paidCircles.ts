// biome-ignore-all format: made by codegen, do not edit
// biome-ignore-all lint: made by codegen, do not edit
// biome-ignore-all assist: made by codegen, do not edit
import { document } from '../graphql/document';
import { queryHook, lazyQueryHook, mutationHook } from '../graphql/hooks';
import type * as Types from '../graphql/schemaTypes';
export type ConnectWithStripe_StripeConnectAccountFragment = { __typename: 'StripeConnectAccount'; id: string; status: Types.StripeConnectAccountStatusEnum | null; lastFour: string | null };
export const ConnectWithStripe_StripeConnectAccountFragmentDoc = document<ConnectWithStripe_StripeConnectAccountFragment, unknown>(`
fragment ConnectWithStripe_StripeConnectAccount on StripeConnectAccount {
  id
  status
  lastFour
}`, () => []);
export type CreateCircleSubscriptionOptionFooter_StripeConnectAccountFragment = { __typename: 'StripeConnectAccount'; id: string; status: Types.StripeConnectAccountStatusEnum | null };
export const CreateCircleSubscriptionOptionFooter_StripeConnectAccountFragmentDoc = document<CreateCircleSubscriptionOptionFooter_StripeConnectAccountFragment, unknown>(`
fragment CreateCircleSubscriptionOptionFooter_StripeConnectAccount on StripeConnectAccount {
  id
  status
}`, () => []);
export type UsersConnectedAccountsQuery = { getStripeConnectAccounts: { __typename: 'StripeConnectAccountsConnection'; edges: Array<{ __typename: 'StripeConnectAccountsEdge'; node: { __typename: 'StripeConnectAccount'; id: string; status: Types.StripeConnectAccountStatusEnum | null; lastFour: string | null } }> } | null };
export type UsersConnectedAccountsQueryVariables = { userId: string };
export const UsersConnectedAccountsDocument = document<UsersConnectedAccountsQuery, UsersConnectedAccountsQueryVariables>(`
query UsersConnectedAccounts($userId: ID!) {
  getStripeConnectAccounts(userId: $userId) {
    edges {
      node {
        id
        ...ConnectWithStripe_StripeConnectAccount
        ...CreateCircleSubscriptionOptionFooter_StripeConnectAccount
      }
    }
  }
}`, () => [ConnectWithStripe_StripeConnectAccountFragmentDoc, CreateCircleSubscriptionOptionFooter_StripeConnectAccountFragmentDoc]);
export const useUsersConnectedAccountsQuery = queryHook(UsersConnectedAccountsDocument);
export const useUsersConnectedAccountsLazyQuery = lazyQueryHook(UsersConnectedAccountsDocument);
export type CreateCircleOwnerOnboardingLinkMutation = { createCircleOwnerOnboardingLink: { __typename: 'CircleOwnerOnboardingLink'; url: string | null } | null };
export type CreateCircleOwnerOnboardingLinkMutationVariables = Record<string, never>;
export const CreateCircleOwnerOnboardingLinkDocument = document<CreateCircleOwnerOnboardingLinkMutation, CreateCircleOwnerOnboardingLinkMutationVariables>(`
mutation CreateCircleOwnerOnboardingLink {
  createCircleOwnerOnboardingLink {
    url
  }
}`, () => []);
export const useCreateCircleOwnerOnboardingLinkMutation = mutationHook(CreateCircleOwnerOnboardingLinkDocument);
