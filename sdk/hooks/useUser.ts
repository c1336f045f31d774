/*
 * Reads the signed-in user's profile, and sends no request before there is an access token.
 */
import { useAuth } from './useAuth';
import { useKitQuery } from './useKitQuery';

export type User = { id: string; profile?: { givenName?: string; familyName?: string; email?: string } };

export function useUser() {
  const { authResult } = useAuth();
  return useKitQuery({
    key: ['user'],
    enabled: !!authResult?.accessToken,
    read: async (httpClient) => (await httpClient.get<User>('/v1/user')).data,
  });
}
