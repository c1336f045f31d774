import type { PropsWithChildren } from 'react';
import { ActiveAccountContextProvider } from './useActiveAccount';

/** What the signed-in screens need. A host that shows tiles adds `ActiveProjectContextProvider` around them. */
export const LoggedInProviders = ({ children }: PropsWithChildren) => (
  <ActiveAccountContextProvider>{children}</ActiveAccountContextProvider>
);
