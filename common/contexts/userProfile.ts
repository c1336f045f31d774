/*
 * Shares the signed-in user's profile query through a context, which reports loading until a
 * provider supplies a record.
 */
import { createContext, useContext } from 'react';
import type { ProfileUserQueryQuery } from './profileUser.generated';

export type UserProfileRecord = {
  loading: boolean;
  error?: unknown;
  /**
   * Even when present, its `user` can be null.
   */
  data?: ProfileUserQueryQuery;
  refetch: () => void;
};

export const UserProfileContext = createContext<UserProfileRecord>({ loading: true, refetch: () => undefined });

export const useUserProfile = () => useContext(UserProfileContext);
