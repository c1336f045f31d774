import { useRead } from '../api/useRead';
import { useAuth } from '../sign-in/useAuth';

export type User = { id: string; profile?: { givenName?: string; familyName?: string; email?: string } };

export function useUser() {
  const { authResult } = useAuth();
  return useRead<User>({ key: ['user'], path: '/v1/user', enabled: !!authResult?.accessToken });
}
