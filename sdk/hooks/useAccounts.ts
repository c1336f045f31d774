/*
 * Reads the user's accounts as soon as there is an access token.
 */
import { useAuth } from './useAuth';
import { useKitQuery } from './useKitQuery';

export type Account = { id: string; name: string; products?: string[] };

export function useAccounts() {
  const { authResult } = useAuth();
  return useKitQuery({
    key: ['accounts'],
    enabled: !!authResult?.accessToken,
    // An answer without `accounts` fails the read, since the library rejects undefined.
    read: async (httpClient) => (await httpClient.get<{ accounts: Account[] }>('/v1/accounts')).data.accounts,
  });
}
