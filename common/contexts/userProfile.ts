import { createContext, useContext } from 'react';
import type { ProfileUserQueryQuery } from './profileUser';

export type UserProfileRecord = { loading: boolean; error?: unknown; data?: ProfileUserQueryQuery };

export const UserProfileContext = createContext<UserProfileRecord>({ loading: true });

export const useUserProfile = () => useContext(UserProfileContext);
