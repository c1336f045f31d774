/*
 * Reads the user's record from the server, but only while useAuth holds an access token.
 */
import { useRead } from '../api/useRead';
import { useAuth } from '../sign-in/useAuth';

type User = { id: string; profile?: { givenName?: string; familyName?: string; email?: string } };

/**
 * Checks nothing at run time, so ProfileScreen's Row tests the values it shows.
 */
const parse = (user: User) => user;

export function useUser() {
  const { authResult } = useAuth();
  return useRead({ key: ['user'], path: '/v1/user', enabled: !!authResult?.accessToken, parse });
}
