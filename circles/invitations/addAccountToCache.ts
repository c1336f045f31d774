import type { ApolloCache } from '@apollo/client';
import { CONSUMER_ACCOUNT_ID } from '@/core/config/identifiers';
import { Products } from '@/graphql/schemaTypes.generated';
import { GetAccountsQuery } from '@/graphql/sharedQueries';
import { GetOrgTilesDocument, type OrgInvite_OrgInviteResultFragment } from './invitations.generated';

type Account = NonNullable<OrgInvite_OrgInviteResultFragment['account']>;

const consumerMapping = {
  __typename: 'PatientMapping',
  sourceAccountId: CONSUMER_ACCOUNT_ID,
  patientId: null,
  datasetId: null,
} as const;

/** Adds what an organisation needs to be listed among the tiles. */
function withTileDefaults(account: Account): Account {
  const mappings = account.patientMappings ?? [];
  const hasConsumerMapping = mappings.some(({ sourceAccountId }) => sourceAccountId === CONSUMER_ACCOUNT_ID);
  return {
    ...account,
    products: [...new Set([Products.ZQ, Products.ZRT, ...(account.products ?? [])])],
    patientMappings: hasConsumerMapping ? mappings : [...mappings, consumerMapping],
  };
}

export function addAccountToCache(cache: ApolloCache, account: Account) {
  if (cache.readQuery({ query: GetAccountsQuery })?.accounts?.some(({ id }) => id === account.id)) return;
  // Both queries read the same cached list, and its field policy appends the written account.
  const data = { accounts: [withTileDefaults(account)] };
  cache.writeQuery({ query: GetOrgTilesDocument, data });
  // Last, because only this query writes the patient ids of the mappings.
  cache.writeQuery({ query: GetAccountsQuery, data });
}
