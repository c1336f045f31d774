/*
 * Puts its children inside the account's context provider and adds nothing else.
 */
import type { PropsWithChildren } from 'react';
import { ActiveAccountContextProvider } from './useActiveAccount';

export const LoggedInProviders = ({ children }: PropsWithChildren) => (
  <ActiveAccountContextProvider>{children}</ActiveAccountContextProvider>
);
