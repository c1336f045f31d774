import { createContext, useContext } from 'react';

export type AuthContextRecord = {
  /** True until the stored session has been restored at launch. */
  loading: boolean;
  isLoggedIn: boolean;
  /** Empty when nobody is signed in. */
  userId: string;
  logOut: () => Promise<void>;
  /** Origins of this region's services, without a path. */
  coreBaseUri?: string;
  fhirBaseUri?: string;
  appsBaseUri?: string;
};

export const AuthContext = createContext<AuthContextRecord>({
  loading: true,
  isLoggedIn: false,
  userId: '',
  logOut: () => Promise.reject(new Error('Using auth outside of the provider')),
});

export const useAuth = () => useContext(AuthContext);
