/*
 * Reads the user's accounts once there is an access token. A response without a list counts as a
 * failed read, not as no accounts.
 */
import { requireList, useRead } from '../api/useRead';
import { useAuth } from '../sign-in/useAuth';

export type Account = {
  id: string;
  name: string;
  products?: string[];
};

const parse = ({ accounts }: { accounts: Account[] }) => requireList(accounts);

export function useAccounts() {
  const { authResult } = useAuth();
  return useRead({ key: ['accounts'], path: '/v1/accounts', enabled: !!authResult?.accessToken, parse });
}
